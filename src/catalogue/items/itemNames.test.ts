/*
 * Checks the order in which names, descriptions and option texts are looked up, and which emoji a
 * drawn name loses.
 */
import { getItemDescription } from './itemDescription';
import { getLocalizedItemOptionText, getName, stripEmoji } from './itemNames';
import { readMenuItem } from './readMenuItem';

test('names a record in the language, else plainly, else in English', () => {
  const falafel = {
    name: 'Falafel plate',
    name_en: 'Falafel',
    name_ar: ' ',
    name_translations: { ckb: { name: ' فەلافل ' } },
  };
  // Both codes lead to the same Kurdish names, and the translation is trimmed.
  expect(getName(falafel, 'ku')).toBe('فەلافل');
  expect(getName(falafel, 'ckb')).toBe('فەلافل');
  // The blank name_ar counts as missing, and the plain name comes before name_en.
  expect(getName(falafel, 'ar')).toBe('Falafel plate');
  expect(getName(falafel, 'en')).toBe('Falafel');
  expect(getName({ name_en: 'Falafel' }, 'ar')).toBe('Falafel');
  expect(getName(null, 'ar')).toBe('');
});

test('finds a description in the first record of translations that has the language', () => {
  const sent = {
    description: 'Plain',
    description_ar: 'حقل',
    description_translations: { ar: { text: 'نص' } },
  };
  expect(getItemDescription(readMenuItem(sent), 'ar')).toBe('نص');
  const card = readMenuItem({ ...sent, card_description_translations: { arabic: 'بطاقة' } });
  // The card's map is searched first, even though it spells the language "arabic".
  expect(getItemDescription(card, 'ar')).toBe('بطاقة');
  expect(getItemDescription(card, 'ku')).toBe('Plain');
});

test('reads the text of an option', () => {
  const option = { label: 'Large', label_ar: null, name_ar: 'كبير', label_ku: ' ' };
  // label_ar is null, so name_ar is asked next.
  expect(getLocalizedItemOptionText(option, 'ar')).toBe('كبير');
  // A blank label_ku isn't null: it is taken as it is and trimmed to nothing, and "Large" doesn't
  // replace it.
  expect(getLocalizedItemOptionText(option, 'ckb')).toBe('');
  expect(getLocalizedItemOptionText(option, 'tr')).toBe('Large');
  expect(getLocalizedItemOptionText({ label: {}, name: 42 }, 'en')).toBe('42');
  expect(getLocalizedItemOptionText(null, 'en')).toBe('');
});

// Only the emoji in front go. A digit isn't among them, so "7UP" keeps its 7.
test.each([
  ['🍕 Pizza 🍕', 'Pizza 🍕'],
  [' ☕️👨‍🍳 Chef', 'Chef'],
  ['7UP', '7UP'],
  [null, ''],
])('draws %s as %s', (name, expected) => {
  expect(stripEmoji(name)).toBe(expected);
});
