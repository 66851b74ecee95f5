/** @jest-environment node */
import { businesses } from '../data/businesses';
import { coverOf } from '../data/covers';
import { sampleMenu } from '../menus/sampleMenus';
import { drawPicture } from '../pictures';

test('everything that is for sale has a picture, and so has every business', () => {
  const subjects = new Set(
    businesses.flatMap(({ id }) =>
      (sampleMenu(id)?.items ?? []).flatMap(({ picture, variants }) => [
        picture,
        ...variants.map((variant) => variant.picture),
      ]),
    ),
  );
  expect(subjects.size).toBeGreaterThan(1000);
  const missing = [...subjects].filter((subject) => !drawPicture(`item/${subject}.svg`));
  const bare = businesses.filter(
    (business) =>
      !drawPicture(`logo/${business.picture}.svg`) ||
      !drawPicture(`banner/${coverOf(business)}.svg`),
  );
  expect([missing, bare]).toEqual([[], []]);
});

test.each([
  'item/../LICENSE.svg',
  'item/plate_constructor.svg',
  'item/can_tomato_"><script>_Zagros.svg',
  'banner/basket~no-such-drawing.svg',
  'poster/basket.svg',
])('%s is no picture', (path) => {
  expect(drawPicture(path)).toBeUndefined();
});
