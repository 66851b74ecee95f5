/*
 * Renders the list against a canned server answer and checks the pager as well as the address that
 * was asked for.
 */
import { screen } from '@testing-library/react-native';

import { answerRequests } from '../../../../testing/answerRequests';
import { showScreen } from '../../../../testing/showScreen';
import { ReviewList } from './ReviewList';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));

// Ten reviews fill exactly one page, so no pager appears; the eleventh makes 11 / 10 round up to 2
// pages.
test.each([
  [10, null],
  [11, 'Page 1 of 2'],
])('%d reviews have the pager %s', async (total, pager) => {
  const sent = answerRequests(() => ({
    data: { data: [{ reviews_comment: 'Tasty', reviews_rating: 4 }], meta: { total } },
  }));
  await showScreen('Main', () => (
    <ReviewList
      filters={{ business: '', status: 'approved', rating: '4' }}
      wide={false}
      onScrollTo={() => undefined}
    />
  ));
  await screen.findByText('Tasty');
  // Where no pager is found the optional chain gives undefined, which ?? turns into the null of
  // the first case.
  expect(screen.queryByText(/^Page/)?.props.children ?? null).toBe(pager);
  // The empty business filter must not appear in the query.
  expect(sent[0]!.url).toMatch(/\?page=1&per_page=10&status=approved&rating=4$/);
});
