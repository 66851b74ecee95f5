/** @jest-environment node */
import { businesses } from '../data/businesses';
import { detailsOf } from '../directory/details';
import { sampleMenu } from '../menus/sampleMenus';
import { drawPicture } from '../pictures';

test('everything that is for sale has a picture, and so has every business', () => {
  // A set, because items and their variants may share a picture, and each needs drawing only once.
  const subjects = new Set(
    businesses.flatMap(({ id }) =>
      (sampleMenu(id)?.items ?? []).flatMap(({ picture, variants }) => [
        picture,
        ...variants.map((variant) => variant.picture),
      ]),
    ),
  );
  // Without this lower limit, sample menus that came back empty would let the test pass with
  // nothing checked.
  expect(subjects.size).toBeGreaterThan(1000);
  const missing = [...subjects].filter((subject) => !drawPicture(`item/${subject}.svg`));
  const shown = businesses.flatMap((business) => {
    const { photos, workSamples } = detailsOf(business);
    // A banner takes the whole picture name, a hero only the part before the first "~".
    return [
      ...(business.picture ? [`logo/${business.picture}`] : []),
      ...photos.flatMap(({ picture }) => [`banner/${picture}`, `hero/${picture.split('~')[0]}`]),
      ...workSamples.map(({ picture }) => `banner/${picture}`),
    ];
  });
  expect(shown.length).toBeGreaterThan(500);
  // Comparing both lists at once makes a failure name the missing pictures of both kinds.
  expect([missing, shown.filter((path) => !drawPicture(`${path}.svg`))]).toEqual([[], []]);
});

// Each path breaks in another place: a step out of the folder, a name that objects inherit, markup
// inside a colour, an unknown drawing after "~", and an unknown first segment.
test.each([
  'item/../LICENSE.svg',
  'item/plate_constructor.svg',
  'item/can_tomato_"><script>_Zagros.svg',
  'banner/basket~no-such-drawing.svg',
  'poster/basket.svg',
])('%s is no picture', (path) => {
  expect(drawPicture(path)).toBeUndefined();
});
