import { getMapHTML } from '../src/platform/maps/getMapHTML';
import type { MapMarker } from '../src/platform/maps/mapContent';
import { expect, test } from './app';

const center = { latitude: 36.2, longitude: 44 };

const pageWith = (...markers: Partial<MapMarker>[]) =>
  getMapHTML({
    center,
    zoom: 13,
    markers: markers.map((marker) => ({ position: center, size: 40, ...marker })),
    tiles: ['data:,'],
  });

test('a name on a map stays a text, whatever stands in it', async ({ page }) => {
  async function countElements(caption: string) {
    await page.setContent(pageWith({ caption }));
    await expect(page.getByRole('tooltip')).toHaveText(caption);
    return page.locator('*').count();
  }
  const usual = await countElements('Ali');
  expect(await countElements(`A"b'</script><img src=x onerror=alert(1)>\\`)).toBe(usual);
});

test('a marker moves while the page stays, and only to a place', async ({ page }) => {
  await page.setContent(pageWith({}, { position: { latitude: NaN, longitude: 44 } }));
  const pin = page.locator('.leaflet-marker-icon');
  await expect(pin).toHaveCount(1);
  const { x, y } = (await pin.boundingBox())!;
  const move = (latitude: number | null) =>
    page.evaluate(
      (to) => window.updateMap({ markers: [{ position: to as typeof center, size: 40 }] }),
      { latitude, longitude: 44.01 },
    );
  await move(36.19);
  const moved = (await pin.boundingBox())!;
  expect([moved.x > x, moved.y > y]).toEqual([true, true]);

  await page.evaluate((to) => window.updateMap({ center: to }), {
    latitude: 36.19,
    longitude: 44.01,
  });
  await expect.poll(async () => (await pin.boundingBox())!.x).toBeCloseTo(x, 0);
  await move(null);
  await expect(pin).toHaveCount(0);
});
