/*
 * Drives the typist with Jest's fake timers and checks both the texts shown and the time they
 * take.
 */
import { createTypist } from './typist';

test('types a phrase, holds it, erases it and goes on to the next; stops and goes on where it was', () => {
  jest.useFakeTimers();
  const shown: string[] = [];
  const typist = createTypist(['بًا', 'C'], (text) => shown.push(text));
  const start = Date.now();
  const stop = typist.type();
  jest.advanceTimersByTime(45);
  stop();
  jest.advanceTimersByTime(10000);
  expect(shown).toEqual(['', 'بً']);

  // From here it takes 45 to finish the phrase, 1500 + 22 to hold it and erase a letter, 22 for
  // the last one and 350 + 45 until "C".
  typist.type();
  while (shown.at(-1) !== 'C') jest.advanceTimersToNextTimer();
  expect(shown.slice(2)).toEqual(['بًا', 'بً', '', 'C']);
  expect(Date.now() - start).toBe(45 + 10000 + 45 + 1522 + 22 + 395);
});
