/*
 * Checks that fresh availability is merged into a menu without touching what stayed the same, and
 * which items count as unavailable for recommending. Many expectations use toBe, since keeping the
 * very same object is part of what the merge promises, not just equal content.
 */
import {
  applyItemAvailabilityById,
  isUnavailableMenuItem,
  mergeMenuAvailabilityOverview,
} from './availability';

const falafel = { id: 7, name: 'Falafel', is_available_now: true, available_again_at: null };
/**
 * The category ids 7 and 9 repeat item ids on purpose: without is_available_now they are not items
 * and must stay as they are. The same holds for the last entry, with id '7'.
 */
const held = {
  settings: { currency: 'IQD', is_open_now: true, working_hours: { friday: { open: '09:00' } } },
  business: { id: 1, name: 'Bakery' },
  categories: [
    { id: 7, items: [falafel, { id: 9, sides: [{ ...falafel }] }] },
    { id: 9, items: [{ id: 8, is_available_now: true }, { id: '7' }] },
  ],
};

test('changes only what became unavailable', () => {
  const again = { is_available_now: false, available_again_at: '2026-01-03T07:00:00Z' };
  // The reply has another shape than the menu and gives the id as text, yet it must reach falafel
  // both in its category and among the sides of item 9.
  const merged = mergeMenuAvailabilityOverview(held, {
    settings: { is_open_now: false },
    list: [{ id: '7', ...again }],
  });
  expect(merged.categories[0]!.items).toEqual([
    { ...falafel, ...again },
    { id: 9, sides: [{ ...falafel, ...again }] },
  ]);
  expect(merged.categories[1]).toBe(held.categories[1]);
  expect(merged.settings).toEqual({ ...held.settings, is_open_now: false });
  expect(merged.business).toBe(held.business);
  // The merge copies what it changes, so the original item keeps its state.
  expect(falafel.is_available_now).toBe(true);
});

test('learns what delivery costs by now', () => {
  // Builds a new array at each call, so the last expectation proves that rules are compared by
  // content.
  const rules = (delivery_price: number) => [{ min_order: 0, delivery_price }];
  const menu = { ...held, delivery_rules: rules(1000) };
  expect(mergeMenuAvailabilityOverview(menu, { delivery_rules: rules(2000) })).toEqual({
    ...menu,
    delivery_rules: rules(2000),
  });
  expect(mergeMenuAvailabilityOverview(menu, { delivery_rules: rules(1000) })).toBe(menu);
});

test('hands back the very same menu when nothing changed', () => {
  // The copy through JSON shares no object with the held menu, so getting that menu back can't
  // come from equal references.
  const fresh = JSON.parse(JSON.stringify({ ...held, categories: [falafel] }));
  expect(mergeMenuAvailabilityOverview(held, fresh)).toBe(held);
  expect(mergeMenuAvailabilityOverview(held, null)).toBe(held);
  expect(mergeMenuAvailabilityOverview(null, fresh)).toBe(fresh);
});

test('brings a list of items up to date', () => {
  const items = [falafel, { id: 8, is_available_now: true }];
  const fresh = new Map([['8', { is_available_now: false, available_again_at: null }]]);
  const updated = applyItemAvailabilityById(items, fresh);
  expect(updated[0]).toBe(falafel);
  expect(updated[1]).toMatchObject({ is_available_now: false });
});

// Being closed at this hour doesn't keep an item out. A blank status is passed over for the next
// field, and the case of its letters is ignored.
test.each([
  [{ is_available_now: false }, false],
  [{ is_available: 'false', is_available_now: true }, true],
  [{ status: '', availability_status: 'SOLD_OUT' }, true],
  [{ deletedAt: '2026-01-01' }, true],
  [{ hidden: true }, true],
  [null, true],
])('keeps %j out of recommendations: %s', (item, expected) => {
  expect(isUnavailableMenuItem(item)).toBe(expected);
});
