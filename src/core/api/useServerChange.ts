import {
  useIsMutating,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { useHolder } from '../session/holder';
import { Sender } from './sender';

interface Options<Values, Answer> {
  /** What it changes, such as `['address', 12]`. Whatever names the same takes turns. */
  of: readonly unknown[];
  /** Which part of that, where several can change at once, such as the rows of a list. */
  part?: (values: Values) => unknown;
  /** Whatever goes out is sent by `by`, so that nobody else's session carries it. */
  send: (by: Sender, values: Values) => Promise<Answer>;
  onDone?: (answer: Answer, values: Values) => unknown;
  onFailed?: (error: Error, values: Values) => unknown;
  /** After either: for data that may have changed all the same. The change is busy until it ends. */
  onSettled?: (values: Values) => unknown;
  /** Changes of one queue are sent one after the other, in the order of their taps. */
  queue?: string;
}

interface Sent<Values> {
  by: Sender;
  holder: number;
  values: Values;
}

/**
 * What a tap changes on the server. Once it is on its way, a second tap does nothing, also when the
 * screen was left and opened again. What became of it is told to whoever has pressed, wherever they
 * are in the app by then, and to nobody else.
 */
export function useServerChange<Values = void, Answer = unknown>(options: Options<Values, Answer>) {
  const { of, part, send, onDone, onFailed, onSettled, queue } = options;
  const client = useQueryClient();
  const holder = useHolder();
  const filters = {
    mutationKey: ['server change', ...of],
    exact: true,
    status: 'pending',
  } as const;

  const { mutate } = useMutation({
    mutationKey: filters.mutationKey,
    scope: queue ? { id: queue } : undefined,
    // It can hold a password. At 0, it is looked at all the time while it has no screen.
    gcTime: 1000,
    mutationFn: ({ by, values }: Sent<Values>) => send(by, values),
    onSuccess: (answer, { by, values }) => tell(by, () => onDone?.(answer, values)),
    onError: (error, { by, values }) => tell(by, () => onFailed?.(error, values)),
    onSettled: (_answer, _error, { by, values }) => tell(by, () => onSettled?.(values)),
  });

  const isMine = (sent: Sent<Values>) => sent.holder === holder;
  const running = useMutationState({ filters, select: variablesOf<Values> })
    .filter(isMine)
    .map(({ values }) => values);

  // A slow phone takes a second tap before the next drawing, which shows a button as busy or a form
  // as done.
  const pressed = useRef<unknown[]>([]);
  useEffect(() => {
    pressed.current = running.map((values) => part?.(values));
  });

  /** `onDone` is for what stands here, and left out when that has gone meanwhile. */
  function run(values: Values, onDoneHere?: (answer: Answer) => void) {
    const its = part?.(values);
    // Another screen may have begun it.
    const all = client
      .getMutationCache()
      .findAll(filters)
      .map(variablesOf<Values>);
    const isRunning = all.some((sent) => isMine(sent) && part?.(sent.values) === its);
    if (isRunning || pressed.current.includes(its)) return;
    pressed.current.push(its);
    const sent = { by: new Sender(), holder, values };
    mutate(sent, { onSuccess: (answer) => tell(sent.by, () => onDoneHere?.(answer)) });
  }

  return {
    run,
    /** What is on its way. */
    running,
    busy: running.length > 0,
  };
}

/** Whether anything is on its way of what `of` begins with, from whichever screen. */
export const useIsChanging = (...of: readonly unknown[]) =>
  useIsMutating({ mutationKey: ['server change', ...of] }) > 0;

/** What goes wrong in the telling is no failure of the change itself. */
async function tell(by: Sender, news: () => unknown) {
  try {
    if (!by.hasLeft()) await news();
  } catch (error) {
    console.warn('Error after a change:', String(error));
  }
}

const variablesOf = <Values>({ state }: { state: { variables?: unknown } }) =>
  state.variables as Sent<Values>;
