/*
 * Spaces and `~` stay; Persian, accented letters, emoji and control characters go.
 */
import { cleanEnglishPassword } from './passwordText';

test.each([
  ['a B~1', 'a B~1'],
  ['pass۱۲کلمةword', 'password'],
  ['né🔒w\t\u007f', 'nw'],
])('of %p a password keeps %p', (typed, kept) => {
  expect(cleanEnglishPassword(typed)).toBe(kept);
});
