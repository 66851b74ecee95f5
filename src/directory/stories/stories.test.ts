/*
 * Checks how loosely shaped rows become rings and stories: their grouping and order, the choice of
 * media and picture, and the moment when a story ends.
 */
import { siteURL } from '@/core/api/backendAddresses';

import { groupStories, listCurrentStories, readBusinessStories } from './stories';

const groupsOf = (rows: object[]) => groupStories(readBusinessStories(rows));

test('each business has one ring, in the order of their ids', () => {
  // '3' and 3 are one business, as groups are keyed by the id as text, and the first row gives the
  // ring its id and name. Row 3 names no business and is dropped; 'guest' is no number and sorts
  // last.
  const groups = groupsOf([
    { id: 1, business: { id: 12, name: 'Roma' } },
    { id: 2, business_id: '3', business_name: 'Dukan', viewed_at: '2026-01-01' },
    { id: 3 },
    { id: 4, businessId: 'guest' },
    { id: 5, business: { id: 3 } },
  ]);
  expect(
    groups.map(({ businessId, name, seen, stories }) => [businessId, name, seen, stories.length]),
  ).toEqual([
    ['3', 'Dukan', true, 2],
    [12, 'Roma', false, 1],
    ['guest', '', false, 1],
  ]);
});

// The ending of the address, read without its query and in upper or lower case, makes a video even
// of what calls itself an image.
test.each([
  [
    { media_type: 'image', media_url: '/s/a.MP4?v=2' },
    { media: '/s/a.MP4?v=2', isVideo: true },
    '/logo.png',
  ],
  [
    { media_type: 'video', media_url: 'b', thumbnail_url: 'b.jpg' },
    { media: '/b', isVideo: true },
    '/b.jpg',
  ],
  [{ video: 'c' }, { media: '/c', isVideo: true }, '/logo.png'],
  [
    { media_type: 'image', video: 'd', image: 'd.jpg' },
    { media: '/d.jpg', isVideo: false },
    '/d.jpg',
  ],
  [{}, { media: undefined, isVideo: false }, '/logo.png'],
])('%j plays %j, behind a ring with %s', (story, played, picture) => {
  const [group] = groupsOf([{ business_id: 1, business_logo: 'logo.png', ...story }]);
  const media = played.media && siteURL + played.media;
  expect(group).toMatchObject({ picture: siteURL + picture, stories: [{ ...played, media }] });
});

test('a story shows until its end; one whose end can’t be read has ended', () => {
  const ends = [undefined, '2026-03-05 14:00:00', '2026-03-05 14:00:01', 'soon'];
  const stories = readBusinessStories(
    ends.map((expires_at, i) => ({ business_id: i + 1, expires_at })),
  );
  // Ends without a zone are read as +03:00 here, so the second one equals now and is already over.
  const current = listCurrentStories(stories, Date.parse('2026-03-05T14:00:00+03:00'));
  expect(current.map(({ businessId }) => businessId)).toEqual([1, 3]);
});
