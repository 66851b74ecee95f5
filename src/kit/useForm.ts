import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { useKeptState } from './keptState';

/** The errors that a form just shows move the fields below them. */
const ERRORS_SHOWN_MS = 80;

/**
 * What a form holds, and what is wrong with it. Nothing is called wrong before the first try to
 * send it, nor while somebody mends it.
 *
 * The form stands in a scroll view that gets `scroller` as its `ref`. What stands directly in there
 * and has a field that can be wrong gets `{...part(field)}`, so that a failed try leads to the first.
 */
export function useForm<Values extends object, Field extends string>(
  start: Values | (() => Values),
  /** The text of each error, by the name of its field. */
  check: (values: Values) => { [field in Field]?: string },
) {
  const [values, setValues] = useKeptState('form', start);
  const hold = (changes: Partial<Values>) => setValues((earlier) => ({ ...earlier, ...changes }));
  return useHeldForm(values, hold, check);
}

/** A form whose values something else holds, such as a draft that outlives the screen. */
export function useHeldForm<Values extends object, Field extends string>(
  values: Values,
  hold: (changes: Partial<Values>) => void,
  check: (values: Values) => { [field in Field]?: string },
) {
  const [told, setTold] = useState<string[]>([]);
  const [refused, setRefused] = useState<Record<string, string>>({});
  const [tops] = useState(() => new Map<string, number>());
  const scroller = useRef<ScrollView>(null);
  const errors: { [field in Field]?: string } = check(values);

  function change(changes: Partial<Values>) {
    hold(changes);
    setTold((earlier) => earlier.filter((field) => !(field in changes)));
  }

  /** Sends the form if nothing is wrong with it. */
  function submit(send: (values: Values) => void) {
    const wrong = Object.keys(errors).filter((field) => errors[field as Field]);
    tell(wrong);
    if (!wrong.length) send(values);
  }

  /** Shows what the server has found wrong, by the names of the fields. */
  function refuse(reasons: Record<string, string>) {
    setRefused(reasons);
    tell(Object.keys(reasons));
  }

  function tell(wrong: string[]) {
    setTold(wrong);
    const top = Math.min(...wrong.map(findTop));
    if (top === Infinity) return;
    setTimeout(() => scroller.current?.scrollTo({ y: Math.max(0, top - 18) }), ERRORS_SHOWN_MS);
  }

  /** What is called "days.friday" stands in the part called "days". */
  function findTop(field: string) {
    const names = field.split('.');
    const around = names.flatMap((_, i) => tops.get(names.slice(0, i + 1).join('.')) ?? []);
    return around.length ? around.reduce((sum, top) => sum + top) : Infinity;
  }

  return {
    values,
    change,
    submit,
    refuse,
    scroller,
    errorOf: (field: Field) => (told.includes(field) ? errors[field] || refused[field] : undefined),
    part: (...fields: Field[]) => ({
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        for (const field of fields) tops.set(field, nativeEvent.layout.y);
      },
    }),
  };
}
