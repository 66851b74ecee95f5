/*
 * Plays a start of the app on the shared query client: stored answers are restored, then new ones
 * are loaded and the stored entry is read back. Loads come after the restore because only then
 * does a success schedule a write.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import { restoreKeptAnswers } from './keptAnswers';
import { queryClient } from './queryClient';

const answers = (data: string) => ({ queryKey: [data], data });

test('what is kept serves the next start, but never stands over a newer answer', async () => {
  jest.useFakeTimers();
  // The version has to equal appVersion, or neither answer is restored.
  await keyValueStore.set(
    'kept_answers',
    JSON.stringify({ version: '1.0.0', answers: [answers('menu'), answers('city')] }),
  );
  queryClient.setQueryData(['city'], 'newer');
  await restoreKeptAnswers();
  expect(queryClient.getQueryData(['menu'])).toBe('menu');
  expect(queryClient.getQueryData(['city'])).toBe('newer');

  const load = (name: string, meta?: object) =>
    queryClient.fetchQuery({ queryKey: [name], queryFn: () => [1, 2, 3], meta });
  await load('private');
  await load('slides', { keep: (list: number[]) => list.slice(0, 2) });
  // A write waits 3000 ms after the last success, so 5000 gets past it. 'private', 'menu' and
  // 'city' have no keep and drop out.
  await jest.advanceTimersByTimeAsync(5000);
  const kept = JSON.parse((await keyValueStore.get('kept_answers'))!);
  expect(kept.answers).toMatchObject([{ queryKey: ['slides'], data: [1, 2] }]);
});
