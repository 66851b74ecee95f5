/*
 * Checks whether chosen items complete a combo, what the cart receives for them, and how choices
 * are grouped under category headings. The slots and choices pass through the real readers, so
 * their rules for ids and names are covered too.
 */
import { loadDictionary } from '@/i18n/i18n';

import {
  buildMenuComboSelections,
  groupMenuComboChoices,
  menuComboSelectionsAreValid,
} from './comboChoices';
import { readComboChoice, readComboSlot } from './readComboSlot';

/**
 * The first choice goes by 7, as choice_item_id holds over id. The second has only an id and goes
 * by 8.
 */
const drink = readComboSlot({
  id: 1,
  required: true,
  choices: [{ id: 90, choice_item_id: 7 }, { id: 8 }],
});
const dessert = readComboSlot({ id: 2, choices: [{ id: 9 }] });

// A 0 counts as nothing chosen, which fails the required drink but would pass for the optional
// dessert. Item 7 is no choice of the dessert, so choosing it there fails.
test.each([
  ['complete', [drink, dessert], { 1: 7 }, true],
  ['with a choice that has no item id', [drink], { 1: 8 }, true],
  ['without a required choice', [drink], { 1: 0 }, false],
  ['with a choice of another slot', [drink, dessert], { 1: 7, 2: 7 }, false],
  ['without slots', [], {}, false],
])('judges a combo %s', (_case, slots, chosen, valid) => {
  expect(menuComboSelectionsAreValid(slots, chosen)).toBe(valid);
});

test('hands the cart the chosen items', () => {
  expect(buildMenuComboSelections([dessert, drink], { 1: 7 })).toEqual([
    { slot_id: 1, choice_item_id: 7 },
  ]);
});

// "Drinks" and "drinks " give one key, and the first choice met provides the label. Sauce has no
// category and doesn't count towards "several", so cola, sauce and water stay in one unlabelled
// section.
test('groups choices by category once there are several', async () => {
  await loadDictionary('ar');
  const cola = readComboChoice({
    id: 1,
    global_category: { name: 'Drinks', name_ar: 'مشروبات' },
  });
  const water = readComboChoice({ id: 2, global_category: { name: 'drinks ' } });
  const fries = readComboChoice({ id: 3, global_category: { name_ku: 'پەتاتە' } });
  const sauce = readComboChoice({ id: 4 });
  expect(groupMenuComboChoices([cola, sauce, water], 'ar')).toEqual([
    { key: 'all', label: '', choices: [cola, sauce, water] },
  ]);
  expect(groupMenuComboChoices([cola, sauce, fries, water], 'ar')).toEqual([
    { key: 'drinks', label: 'مشروبات', choices: [cola, water] },
    { key: 'پەتاتە', label: 'پەتاتە', choices: [fries] },
    { key: 'uncategorized', label: 'المزيد', choices: [sauce] },
  ]);
});
