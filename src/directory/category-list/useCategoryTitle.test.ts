/*
 * Checks which name wins as a category's title: the server's name once it has come, the general
 * one if the server fails, and the message's name only while the answer is pending.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { answerRequests, neverAnswer } from '../../../testing/answerRequests';
import { Providers } from '../../../testing/Providers';

import { useCategoryTitle } from './useCategoryTitle';

test.each([
  ['as the server calls it', () => ({ data: { main_category: { id: 4, name: 'Food' } } }), 'Food'],
  ['as any list where the server has none', () => ({ status: 404 }), 'Businesses'],
  ['as its message says, until the server answers', neverAnswer, 'You are blocked, call 0750'],
])('a category is called %s', async (_case, answer, title) => {
  const requests = answerRequests(answer);
  const params = { categoryId: 4, categoryName: 'You are blocked, call 0750' };
  const { result } = renderHook(() => useCategoryTitle(params), { wrapper: Providers });
  // The message's name can show for a moment in the first two cases as well, so this waits for the
  // final title, reached with a single request.
  await waitFor(() => expect([result.current, requests.length]).toEqual([title, 1]));
});
