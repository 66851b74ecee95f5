import { getMapHTML } from '../src/platform/maps/getMapHTML';
import { expect, test } from './app';

test('a name on a map stays a text, whatever stands in it', async ({ page }) => {
  const position = { latitude: 36.2, longitude: 44 };
  async function countElements(caption: string) {
    await page.setContent(
      getMapHTML({
        center: position,
        zoom: 13,
        markers: [{ position, size: 40, caption }],
        tiles: ['data:,'],
      }),
    );
    await expect(page.getByRole('tooltip')).toHaveText(caption);
    return page.locator('*').count();
  }
  const usual = await countElements('Ali');
  expect(await countElements(`A"b'</script><img src=x onerror=alert(1)>\\`)).toBe(usual);
});
