import { joinPages, loadNextPage, nextPage, readPageMeta, type PagedList } from './pages';

test('a row that comes again on a later page, or on its own, stands in the list once', () => {
  const row = (id: number | string | null, name: string) => ({ id, name });
  const pages = [
    { rows: [row(1, 'first'), row(2, 'second'), row(2, 'again')] },
    // Something new has pushed the second one down, and its id comes as a text.
    { rows: [row('2', 'pushed down'), row(3, 'third')] },
    // What has no id can't be told apart.
    { rows: [row(null, 'nameless'), row(null, 'nameless too')] },
  ];
  const names = joinPages(pages, ({ id }) => id).map(({ name }) => name);
  expect(names).toEqual(['first', 'second', 'third', 'nameless', 'nameless too']);
});

test.each([
  [{ current_page: '2', last_page: '3' }, 20, 3],
  [{ data: { pagination: { page: 2, pages: 2 } } }, 20, undefined],
  // Where the server doesn't number its pages, a full one has a next one.
  [[], 20, 3],
  [[], 19, undefined],
])('after %j with %d rows comes page %s', (reply, rows, next) => {
  expect(nextPage({ meta: readPageMeta({ reply, page: 2, rows, fullPage: 20 }) })).toBe(next);
});

test.each([
  [{}, 1],
  [{ hasNextPage: false }, 0],
  [{ isFetching: true }, 0],
  [{ isError: true }, 0],
])('the end of a list with %j asks for %d pages', (state, times) => {
  const fetchNextPage = jest.fn();
  const list = { hasNextPage: true, isFetching: false, isError: false, fetchNextPage, ...state };
  loadNextPage(list as unknown as PagedList);
  expect(fetchNextPage).toHaveBeenCalledTimes(times);
});
