/*
 * Runs the feed on the app's own query client against scripted answers: pages that fail or
 * overlap, answers that come in the wrong order, and lists that are kept and refreshed. The helper
 * mounts the hook, waits for the first load and gives functions that read the latest result, so a
 * test can change the selection, leave, and look again.
 */
import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { settle } from '../../testing/settle';
import { queryClient } from '@/core/api/queryClient';

import type { FeedSelection } from './feedPageQuery';
import { useMenuFeed } from './useMenuFeed';

const itemsFrom = (first: number, count = 24) =>
  Array.from({ length: count }, (_, i) => ({ id: first + i, name: `Item ${first + i}`, price: 1 }));
/**
 * The pages share ids 23 and 24, so 24 and 24 rows make 46 items. The second page names no total,
 * and the 60 of the first has to last.
 */
const PAGES = [
  { data: itemsFrom(1), current_page: 1, last_page: 3, total: 60 },
  { data: itemsFrom(23), current_page: 2, last_page: 3 },
];

async function openFeed(selection: FeedSelection = {}) {
  const { result, rerender, unmount } = renderHook(
    ({ isInFront, ...chosen }: FeedSelection & { isInFront?: boolean }) =>
      useMenuFeed('7', 'en', chosen, { isInFront }),
    {
      initialProps: selection,
      wrapper: ({ children }) => (
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      ),
    },
  );
  await settle();
  return {
    feed: () => result.current,
    ids: () => result.current.items.map(({ id }) => id),
    choose: rerender,
    leave: unmount,
  };
}

// The client outlives a test, and pages kept from one would answer the next without a request.
beforeEach(() => queryClient.clear());

test('a page that failed is asked for again, and pages that overlap show each item once', async () => {
  let isDown = true;
  const requests = answerRequests(({ url }) => {
    const page = Number(new URL(url).searchParams.get('page'));
    return page === 2 && isDown ? refuseConnection() : { data: PAGES[page - 1] };
  });
  const { feed, ids } = await openFeed();
  // The end of a list is told more than once.
  act(() => {
    feed().loadMore();
    feed().loadMore();
  });
  await settle();
  // Both calls come from the same render, which saw one page, so both want two: page 2 is asked
  // for once, after page 1.
  expect(requests).toHaveLength(2);
  expect(feed()).toMatchObject({ isError: true, total: 60 });
  expect(ids()).toHaveLength(24);

  isDown = false;
  // After a failure this retries the missing page and doesn't go on to page 3.
  act(() => feed().loadMore());
  await settle();
  expect(ids()).toEqual(itemsFrom(1, 46).map(({ id }) => id));
  expect(feed()).toMatchObject({ isError: false, total: 60 });
});

test('a late answer for a category that was left shows nothing of it', async () => {
  const answers: Record<string, () => void> = {};
  answerRequests(({ url }) => {
    const id = new URL(url).searchParams.get('category_id')!;
    return new Promise((resolve) => {
      answers[id] = () => resolve({ data: { data: itemsFrom(Number(id), 1), total: 1 } });
    });
  });
  const { ids, choose } = await openFeed({ categoryId: 100 });
  choose({ categoryId: 200 });
  await settle();
  answers['200']!();
  // The left category answers last. Its item has the category's id, so a mix-up would show 100 in
  // the list.
  answers['100']!();
  await settle();
  expect(ids()).toEqual([200]);
});

test('what is kept shows at once on a return, and is brought up to date behind', async () => {
  let price = 1;
  const requests = answerRequests(() => ({ data: { data: [{ id: 1, name: 'Rice', price }] } }));
  const now = jest.spyOn(Date, 'now');
  const first = await openFeed();
  const prices = ({ feed }: typeof first) => feed().items.map((item) => item.price);

  // Back from another screen, then from another menu.
  price = 2;
  first.choose({ isInFront: false });
  // The spy is read before it is set anew, so these jumps add up: 20 seconds here, 40 after the
  // next one.
  now.mockReturnValue(Date.now() + 20000);
  first.choose({ isInFront: true });
  // Read before the answer can arrive, so this is the kept price.
  expect(prices(first)).toEqual([1]);
  await settle();
  expect(prices(first)).toEqual([2]);

  price = 3;
  first.leave();
  now.mockReturnValue(Date.now() + 20000);
  const second = await openFeed();
  expect(prices(second)).toEqual([3]);

  // Back in the app after a moment, then after an hour.
  price = 4;
  for (const ms of [20000, 3600000]) {
    now.mockReturnValue(Date.now() + ms);
    act(() => focusManager.setFocused(false));
    act(() => focusManager.setFocused(true));
    await settle();
  }
  expect(prices(second)).toEqual([4]);
  // The first load, the return to the screen, the second mount, and a single one for both returns
  // to the app.
  expect(requests).toHaveLength(4);
  focusManager.setFocused(undefined);
  now.mockRestore();
});
