/*
 * Follows typed changes from the form to a save: they are collected over a stored record, turned
 * into three versions and joined with what the server has by then. Each case builds its unsaved
 * state first and then states what is sent and which fields the user is asked about.
 */
import { joinForm } from './joinChanges';
import { NOTHING_UNSAVED, typeOver, versionsOf, withoutSaved, type Unsaved } from './unsaved';

const opened = { price: '9000', stock: '5', days: ['mon', 'tue'] };
type Form = typeof opened;
/**
 * `stored` is passed only where the record has changed between two keystrokes.
 */
const type = (before: Unsaved<Form>, changes: Partial<Form>, stored = opened) =>
  typeOver(before, stored, changes);

/** What a save sends when the server has `now`, and whether it asks first. */
function save(unsaved: Unsaved<Form>, now: Partial<Form>) {
  const { mine, clashes } = joinForm(versionsOf(unsaved, { ...opened, ...now }));
  return { sent: mine, asksOf: clashes.map(({ path }) => path[0]) };
}

// In the second case the opened price stays 9000 although 7000 is stored by the second change, so
// 8000 against 7000 clashes. In the last, stock 4 was sent and is forgotten, while 8500 now stands
// over the sent 8000.
test.each<[string, Unsaved<Form>, Partial<Form>, Partial<Form>, string[]]>([
  [
    'what was typed goes out, and what others have saved stays',
    type(NOTHING_UNSAVED, { price: '8000' }),
    { stock: '3', days: ['tue'] },
    { price: '8000', stock: '3', days: ['tue'] },
    [],
  ],
  [
    'what others had saved before the last letter is still theirs',
    type(type(NOTHING_UNSAVED, { price: '800' }), { price: '8000' }, { ...opened, price: '7000' }),
    { price: '7000' },
    { price: '8000' },
    ['price'],
  ],
  [
    'what was typed and taken back undoes nothing',
    type(type(NOTHING_UNSAVED, { days: ['tue'] }), { days: ['mon', 'tue'] }),
    { days: ['mon'] },
    { days: ['mon'] },
    [],
  ],
  [
    'what was typed during a save stands over what it sent',
    withoutSaved(type(NOTHING_UNSAVED, { price: '8500', stock: '4' }), {
      price: '8000',
      stock: '4',
    }),
    { price: '8000', stock: '2' },
    { price: '8500', stock: '2' },
    [],
  ],
])('%s', (_what, unsaved, now, sent, asksOf) => {
  expect(save(unsaved, now)).toEqual({ sent: { ...opened, ...sent }, asksOf });
});
