/*
 * One watcher gets five lists in turn and compares each with the one just before, so group 1 is
 * news again in the fifth after its absence from the fourth.
 */
import { watchOffers } from './watchOffers';

test('only what comes later is news, also when it was there before', () => {
  const single = { type: 'single', id: '1' } as const;
  const group = { type: 'group', id: '1' } as const;
  const hasNews = watchOffers();
  const lists = [
    [single],
    [single],
    [single, group, { ...group, id: '2' }],
    [single],
    [single, group],
  ];
  expect(lists.map(hasNews)).toEqual([false, false, true, false, true]);
});
