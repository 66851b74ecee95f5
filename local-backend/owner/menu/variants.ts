/*
 * Adds, changes and deletes the variants of an owner's menu item, and deletes single options of a
 * variant. Work on an existing variant goes through one wrapper, which finds it in either of the
 * item's two lists, asks its handler what becomes of it, and keeps the item with the result in the
 * same position. The handler's answer steers this: a variant replaces the old one, undefined
 * deletes it, and a reply ends the request before the item is kept.
 */
import { COLOURS } from '../../data/menus/fashion';
import type { MenuItem, Variant, VariantOption } from '../../menus/menu';
import {
  isRecord,
  ok,
  refuse,
  refuseFields,
  type Reply,
  type SignedInHandler,
  type SignedInRequest,
  wholeNumber,
} from '../../protocol';
import type { Texts } from '../../records';
import type { State } from '../../state';
import { forOwnItem, keepItem } from './ownMenu';
import { amountOf } from './readValues';

type Form = Record<string, unknown>;

export const addVariant = forOwnItem((item, { body }, state, menu) => {
  // A new variant is read as a change to an empty one, so these are the values of whatever the
  // form leaves out: a price of 0, and a stock of null, which means that it isn't counted.
  const empty = {
    id: state.nextId++,
    size: '',
    color: '',
    hex: '',
    price: 0,
    stock: null,
    picture: '',
  };
  const variant = readVariant(empty, body, state);
  // A reply is told from a variant by its status alone, so a variant must not get a field of that
  // name.
  if ('status' in variant) return variant;
  keepItem(state, menu, { ...item, variants: [...item.variants, variant] });
  return { status: 201, body: { message: 'Saved.' } };
});

export const changeVariant = forOwnVariant((variant, { body }, state) =>
  readVariant(variant, body, state),
);

export const deleteVariant = forOwnVariant(() => undefined);

export const deleteOption = forOwnVariant((variant, { params }) => {
  const { options = [] } = variant;
  // Ids are numbers while the path holds text, hence the conversion. An unknown id removes
  // nothing, and the unchanged length then leads to the 404.
  const left = options.filter(({ id }) => String(id) !== params.optionId);
  return left.length < options.length
    ? { ...variant, options: left }
    : refuse(404, 'This variant has no such option.');
});

/** Puts in a variant's place what becomes of it. */
function forOwnVariant(
  change: (variant: Variant, request: SignedInRequest, state: State) => Variant | Reply | undefined,
): SignedInHandler {
  return forOwnItem((item, request, state, menu) => {
    const variant = allOf(item).find(({ id }) => String(id) === request.params.variantId);
    if (!variant) return refuse(404, 'This item has no such variant.');
    const changed = change(variant, request, state);
    if (changed && 'status' in changed) return changed;
    // With flatMap an entry can become none: a deleted variant turns into an empty list and
    // vanishes. The comparison is by identity, which works because the variant was found in these
    // same lists; the list without it keeps its entries.
    const put = (list: Variant[] = []) =>
      list.flatMap((one) => (one === variant ? (changed ?? []) : one));
    keepItem(state, menu, {
      ...item,
      variants: put(item.variants),
      idleVariants: put(item.idleVariants),
    });
    return ok({ message: changed ? 'Saved.' : 'Deleted.' });
  });
}

const allOf = ({ variants, idleVariants = [] }: MenuItem) => [...variants, ...idleVariants];

/** What is left out stays as it was; only the options are replaced whole. */
function readVariant(before: Variant, form: Form, state: State): Variant | Reply {
  const price = 'price' in form ? amountOf(form.price) : before.price;
  // Null and an empty text are proper answers that switch counting off. Undefined is left to mean
  // an amount that can't be read, which is refused below.
  const isCounted = form.stock !== null && form.stock !== '';
  const stock = 'stock' in form ? (isCounted ? amountOf(form.stock) : null) : before.stock;
  if (price === undefined) return refuseFields({ price: 'The price is a number from 0 on.' });
  if (stock === undefined) return refuseFields({ stock: 'The stock is a number from 0 on.' });
  const options = Array.isArray(form.options)
    ? form.options.filter(isRecord).map((option) => readOption(option, state))
    : before.options;
  // A sent value wins. Otherwise, if an option of this type existed before, the old plain value is
  // dropped and the new options decide: replacing a colour option Red by Blue gives Blue, and
  // sending options without a colour gives an empty text. If there was no such option, the old
  // value stays, and the options only fill it when it is empty.
  const valueOf = (type: 'size' | 'color') => {
    if (type in form) return textOf(form[type]);
    const find = (list: VariantOption[] = []) => list.find((option) => option.type === type);
    // What an option said before follows it.
    return (find(before.options) ? '' : before[type]) || (find(options)?.value ?? '');
  };
  const [size, color] = [valueOf('size'), valueOf('color')];
  // The hex value is always looked up from the colour and never taken from the form; a colour that
  // isn't in the table gets an empty one.
  return {
    ...before,
    price,
    stock,
    size,
    color,
    hex: COLOURS[color]?.hex ?? '',
    options,
    label: readLabel(before, form),
    turkishLabel: 'label_tr' in form ? textOf(form.label_tr) : before.turkishLabel,
  };
}

/** An empty name is one, too: then apps go by the options. */
function readLabel({ label }: Variant, form: Form): Texts | undefined {
  // What counts is whether the field is there, not what it holds, so a name sent empty is cleared
  // and a language that is left out keeps its name.
  const read = (field: string, before = '') => (field in form ? textOf(form[field]) : before);
  const isSent = ['label', 'label_ar', 'label_ku'].some((field) => field in form);
  // One sent language is enough to build all three: a first label with just Arabic gets empty
  // English and Kurdish names.
  return isSent
    ? {
        en: read('label', label?.en),
        ar: read('label_ar', label?.ar),
        ckb: read('label_ku', label?.ckb),
      }
    : label;
}

/**
 * A sent id is kept, so the option can still be deleted by it later. A new option draws from the
 * same counter as the variants.
 */
const readOption = ({ id, type, value, unit }: Form, state: State): VariantOption => ({
  id: wholeNumber(id) ?? state.nextId++,
  type: textOf(type) || 'custom',
  value: textOf(value),
  unit: textOf(unit),
});

/**
 * Null and undefined become an empty text here; String alone would write them out as words.
 */
const textOf = (value: unknown) => String(value ?? '').trim();
