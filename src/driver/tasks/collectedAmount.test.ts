/*
 * Checks which typed amounts are taken as money, and that an amount due survives being turned into
 * text and parsed again.
 */
import { parseCollectedAmount, toAmountText } from './collectedAmount';

test.each([
  ['0', 0],
  [' 25000 ', 25000],
  ['9007199254740991', Number.MAX_SAFE_INTEGER],
  ['', null],
  [undefined, null],
  ['007', null],
  ['-5', null],
  ['12.5', null],
  ['12,500', null],
  ['1e3', null],
  ['٢٥٠٠٠', null],
  ['9007199254740993', null],
])('%j is %j dinars', (text, amount) => expect(parseCollectedAmount(text)).toBe(amount));

test('what is due can be confirmed as it stands, also with half a dinar in it', () => {
  // 17387.5 becomes the text "17388" first; as "17387.5" the parser would refuse it.
  expect([0, 25000, 17387.5].map(toAmountText).map(parseCollectedAmount)).toEqual([
    0, 25000, 17388,
  ]);
});
