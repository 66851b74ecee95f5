/*
 * Checks when two cart lines count as the same and what is kept when a line is stored or moved to
 * the basket. Equal choices must give equal keys, whatever their order or form, since a line is
 * otherwise taken for another one.
 */
import {
  getMenuComboSelectionKey,
  getMenuOptionSelectionKey,
} from '@/catalogue/options/selections';

import { normalizeBasketLine } from './basketLine';
import { createMenuCartIdentity, lineMatches } from './cartLine';
import { readCartLine } from './readCartLine';

// Ids become numbers, are sorted as such and appear once: '7', 3 and ' 3 ' give [3,7], and 9 comes
// before 10. A group without a valid id goes, but one whose options are all invalid stays, with an
// empty list.
test.each([
  ['nothing', null, '[]'],
  ['a record', { option_group_id: 1 }, '[]'],
  [
    'choices in any order and form',
    [
      { option_group_id: '12', option_ids: ['7', 3, ' 3 '] },
      { option_group_id: 2, option_ids: [10, 9] },
    ],
    '[{"option_group_id":2,"option_ids":[9,10]},{"option_group_id":12,"option_ids":[3,7]}]',
  ],
  [
    'groups and options that are none',
    [null, { option_group_id: 'x', option_ids: [1] }, { option_group_id: 4, option_ids: ['0'] }],
    '[{"option_group_id":4,"option_ids":[]}]',
  ],
])('writes options one way: %s', (_, selections, key) =>
  expect(getMenuOptionSelectionKey(selections)).toBe(key),
);

// Unlike options, a repeated choice is a second portion of the key: 8 stays twice in slot 2. The
// entry without an item is dropped.
test('writes the choices of a combo one way, and keeps one made twice', () =>
  expect(
    getMenuComboSelectionKey([
      { slot_id: 2, choice_item_id: '8' },
      { slot_id: '1', choice_item_id: 9 },
      { slot_id: 1 },
      { slot_id: 2, choice_item_id: 8 },
    ]),
  ).toBe(
    '[{"slot_id":1,"choice_item_id":9},{"slot_id":2,"choice_item_id":8},{"slot_id":2,"choice_item_id":8}]',
  ));

test('keeps its texts in each language, on the device and in the basket', () => {
  const texts = { en: 'Tea', ar: 'شاي', ku: 'چا' };
  const line = { item_id: 5, businessId: 7, names: texts, labels: texts, businessNames: texts };
  // The detour through JSON stands for the device's storage.
  const restored = readCartLine(JSON.parse(JSON.stringify(line)));
  expect(restored).toMatchObject(line);
  expect(normalizeBasketLine(restored)).toMatchObject({ ...line, businessId: '7' });
});

const plain = { item_id: 5 };

// Each is compared with item 5 without choices. Null and empty text mean no choice, but variant 0
// and a group without options do count as one.
test.each([
  ['ids as texts', { item_id: ' 5 ' }, true],
  ['an id under another name', readCartLine({ itemId: 5 }), true],
  ['empty choices', { ...plain, variant_id: null, color: '', size: null }, true],
  ['another price, name and business', { ...plain, price: 9, name: 'x', businessId: 2 }, true],
  ['a wrong stored key', { ...plain, option_selection_key: '[1]' }, true],
  ['variant 0', { ...plain, variant_id: 0 }, false],
  ['a colour', { ...plain, color: 'red' }, false],
  ['a group without options', { ...plain, option_selections: [group(1, [])] }, false],
  ['an identity', createMenuCartIdentity({ itemId: '5', businessId: 2, color: '' }), true],
  ['an identity with a choice', createMenuCartIdentity({ itemId: 5, variantId: 1 }), false],
])('knows the same line: %s', (_, other, same) => expect(lineMatches(plain, other)).toBe(same));

/**
 * Has to stay a function declaration: the table above calls it before this line is reached.
 */
function group(option_group_id: number, option_ids: number[]) {
  return { option_group_id, option_ids };
}
