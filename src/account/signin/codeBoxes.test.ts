/*
 * Checks how text typed or pasted into one of six boxes spreads, where the focus lands and when
 * the code counts as finished.
 */
import { fillCodeBoxes } from './codeBoxes';

// With 111111 in place, a new digit in box 0 isn't the end, since five old ones follow; in box 2
// it counts as a correction and finishes.
test.each([
  ['a pasted code spreads', '', 0, '12 34-56', '123456', 5, true],
  ['what runs past the last box is dropped', '', 3, '123456', '   123', 5, false],
  ['Arabic digits count', '12345', 5, '٦', '123456', 5, true],
  ['a letter empties the box', '123', 1, 'x', '1 3', 1, false],
  ['the missing digit completes the code', '12 456', 2, '3', '123456', 3, true],
  ['typing over a refused code goes on to its end', '111111', 0, '2', '211111', 1, false],
  ['a digit in its middle corrects it', '111111', 2, '2', '112111', 3, true],
  ['the same digit corrects nothing', '111111', 2, '1', '111111', 3, false],
])('%s', (_case, before, index, text, after, focus, finished) => {
  // A space in the table stands for an empty box.
  const boxes = [...before.padEnd(6)].map((digit) => digit.trim());
  const result = fillCodeBoxes(boxes, index, text);
  expect(result).toMatchObject({ focus, finished });
  expect(result.boxes.map((digit) => digit || ' ').join('')).toBe(after.padEnd(6));
});
