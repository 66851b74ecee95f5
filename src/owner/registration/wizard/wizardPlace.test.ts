/*
 * Checks where a registration resumes, and that back and on skip the missing steps.
 */
import { moveBack, moveOn, resumeAt } from './wizardPlace';

// 3 is no step, so 5 follows; past 9 nothing is found, and current falls back to 1.
test.each([
  [0, [1], 1],
  [3, [1, 2, 5], 5],
  [6, [1, 2, 5, 6], 6],
  [9, [1, 2, 5, 6, 7, 8, 9], 9],
  [10, [1, 2, 5, 6, 7, 8, 9], 1],
])('a registration that waits for step %p goes on there', (step, passed, current) => {
  expect(resumeAt(step)).toEqual({ passed, current });
});

test('from step 5, back leads to 2, and on from there to 5 again', () => {
  const back = moveBack(resumeAt(5));
  expect(back).toEqual({ passed: [1, 2], current: 2 });
  expect(moveOn(back)).toEqual({ passed: [1, 2, 5], current: 5 });
});
