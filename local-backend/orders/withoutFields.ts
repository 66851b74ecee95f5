/** A record without all that has one of these names, however deep it stands. */
export const withoutFields = (record: object, names: readonly string[]) =>
  JSON.parse(
    JSON.stringify(record, (name, value) => (names.includes(name) ? undefined : value)),
  ) as Record<string, unknown>;

/** What owners and drivers aren't told of an order: they know the business, and the goods have names. */
export const IDS = [
  'business_id',
  'item_id',
  'menu_item',
  'choice_item_id',
  'option_group_id',
  'replacement_for_item_id',
];

/** An order as its customer is told of it. */
export function forCustomer({ business, ...order }: { business: object }) {
  const names = ['business_id', 'item_id', 'customer_name', 'payment_method'];
  return { ...withoutFields(order, names), business: { ...business, id: undefined } };
}
