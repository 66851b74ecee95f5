/*
 * Checks that a draft survives for the same user, and is lost on a change of user or a sign-out.
 */
import { runSignOutCleanups } from '@/core/session/signOutCleanup';

import { keptChatOf } from './keptChat';

const write = (userKey: string, draft: string) => keptChatOf(userKey).setState({ draft });
const read = (userKey: string) => keptChatOf(userKey).getState().draft;

test('a chat is there again for its user, and for nobody after them', async () => {
  write('sara', 'pizza');
  expect(read('sara')).toBe('pizza');
  // The order matters: asking for the second user's chat drops the first one's, which is then made
  // anew and empty.
  expect([read('avin'), read('sara')]).toEqual(['', '']);
  write('sara', 'kebab');
  await runSignOutCleanups(null);
  expect(read('sara')).toBe('');
});
