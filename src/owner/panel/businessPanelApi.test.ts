/*
 * Checks that a 403 counts as "no owner yet" only when it comes with a proper answer, not with a
 * page of HTML.
 */
import { answerRequests } from '../../../testing/answerRequests';
import { bodyOrNothing, getFinishedBusinesses } from './businessPanelApi';

test.each([
  ['no owner yet', { data: { message: 'For owners only.' } }, null],
  ['there, behind a guard that turns everybody away', { data: '<html>' }, 'unknown'],
])('who is refused their businesses is %s', async (_who, answer, known) => {
  answerRequests(() => ({ status: 403, ...answer }));
  // A rejection becomes 'unknown', so null can only come from bodyOrNothing itself.
  expect(await bodyOrNothing(getFinishedBusinesses()).catch(() => 'unknown')).toBe(known);
});
