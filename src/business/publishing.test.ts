/*
 * Holds createStory to two rules: a refusal rejects with a readable message and keeps its
 * response, and an id that would lead to another path is rejected before a request goes out.
 */
import { Sender } from '@/core/api/sender';

import { answerRequests } from '../../testing/answerRequests';
import { createStory } from './publishing';

const TOO_LARGE = 'The file is too large.';

// The record in the last row has no message, so the status has to fill in.
test.each([
  [{ status: 413, data: TOO_LARGE, type: 'text/plain' }, TOO_LARGE],
  [{ status: 422, data: { message: TOO_LARGE } }, TOO_LARGE],
  [{ status: 413, data: '' }, 'Request failed with status 413'],
  [{ status: 500, data: { errors: {} } }, 'Request failed with status 500'],
])('a refused story says why: %j', async (answer, message) => {
  answerRequests(() => answer);
  await expect(createStory(new Sender(), 7, new FormData(), 'sendAgain')).rejects.toMatchObject({
    message,
    response: { status: answer.status },
  });
});

test('no path but that of a business is written to', async () => {
  const requests = answerRequests(() => ({}));
  await expect(createStory(new Sender(), '7/../8', new FormData(), 'sendAgain')).rejects.toThrow(
    'Not an id',
  );
  expect(requests).toEqual([]);
});
