/*
 * Turns a short description of a sample order into a full record, with lines priced by `priceLine`
 * against the sample menu. Times count back from the given `now`.
 */
import type { MenuItem } from '../menus/menu';
import { sampleMenu } from '../menus/sampleMenus';
import { priceLine } from '../orders/priceLine';
import { DELIVERED } from '../orders/progress';
import type { Order, OrderLine } from '../records';

const MINUTE = 60_000;

export type Wanted = [item: string, quantity: number];
/**
 * Whatever is given here replaces the computed value, even the subtotal, because it is spread
 * last.
 */
export type Details = Partial<Order> & Pick<Order, 'customerId' | 'deliverTo'>;

/**
 * A delivered order got its stage 40 minutes after it was placed: placed 90 minutes ago, it
 * arrived 50 minutes ago.
 */
export const createOrder =
  (now: number) =>
  (
    id: number,
    businessId: number,
    minutesAgo: number,
    stage: number,
    wanted: Wanted[],
    details: Details,
  ): Order => {
    const lines = wanted.map(([name, quantity]) => lineOf(businessId, name, quantity, now));
    const placedAt = now - minutesAgo * MINUTE;
    return {
      id,
      businessId,
      placedAt,
      stage,
      stageSince: stage === DELIVERED ? placedAt + 40 * MINUTE : now,
      lines,
      currency: sampleMenu(businessId)?.currency ?? 'IQD',
      subtotal: sumOf(lines),
      deliveryPrice: 2000,
      pointsUsed: 0,
      ...details,
    };
  };

export const sumOf = (lines: OrderLine[]) =>
  lines.reduce((total, { price, quantity }) => total + price * quantity, 0);

/** A line with the first of everything that has to be chosen. */
function lineOf(businessId: number, name: string, quantity: number, now: number): OrderLine {
  const menu = sampleMenu(businessId);
  const item = menu?.items.find((one) => one.name.en === name);
  const line =
    menu &&
    item &&
    priceLine(
      menu,
      { item_id: item.id, qty: quantity, ...firstChoices(item) },
      { startedAt: now, soldOutItems: new Map() },
    );
  // A misspelt English name ends here, and so does a string from `priceLine`, which is an answer
  // without a line.
  if (!line || typeof line === 'string') throw new Error(`Nobody can order ${name}: ${line}`);
  return line;
}

/**
 * Takes the first variant in stock and the first option of each required group; optional groups
 * are left out.
 */
export function firstChoices({ variants, optionGroups }: MenuItem) {
  return {
    variant_id: variants.find(({ stock }) => stock > 0)?.id,
    option_selections: optionGroups
      .filter(({ required }) => required)
      .map(({ id, options }) => ({ option_group_id: id, option_ids: [options[0]?.id] })),
  };
}
