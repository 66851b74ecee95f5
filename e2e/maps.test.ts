/*
 * Loads the generated map page straight into the browser, without the app around it, and checks
 * where things end up on screen. pageOf and pageWith build the HTML; afterwards the tests change
 * the map through window.updateMap, or by posted messages when it sits in a sandboxed frame. In
 * the other direction, listen provides the bridge object and collects what the page tells.
 * Movements take time, so positions are polled or measured after standStill where the map may
 * still be on its way.
 */
import type { Page } from '@playwright/test';

import { getMapHTML } from '../src/platform/maps/getMapHTML';
import type { MapContent, MapMarker, MapMessage, MapPage } from '../src/platform/maps/mapContent';
import { expect, test } from './app';
import { standStill, watchMovement } from './standStill';

const center = { latitude: 36.2, longitude: 44 };

const pageWith = (...markers: Partial<MapMarker>[]) =>
  pageOf({ markers: markers.map((marker) => ({ position: center, size: 40, ...marker })) });

/**
 * The tile address is an empty data URL, so the tiles need no network. Content passed in wins over
 * these defaults.
 */
const pageOf = (content: Partial<MapPage>) =>
  getMapHTML({ center, zoom: 13, markers: [], tiles: ['data:,'], ...content });

/** Opens a page of which `standStill` can tell when it rests. */
async function openWatched(page: Page, content: string) {
  await watchMovement(page);
  await page.goto('about:blank');
  await page.setContent(content);
}

test('a name on a map stays a text, whatever stands in it', async ({ page }) => {
  // A caption taken as markup would add elements, for example the img below, and the total would
  // exceed that of a plain name.
  async function countElements(caption: string) {
    await page.setContent(pageWith({ caption }));
    await expect(page.getByRole('tooltip')).toHaveText(caption);
    return page.locator('*').count();
  }
  const usual = await countElements('Ali');
  expect(await countElements(`A"b'</script><img src=x onerror=alert(1)>\\`)).toBe(usual);
});

test('a marker moves while the page stays, and only to a place', async ({ page }) => {
  // The second marker has no usable latitude and must be left out: one pin, not two.
  await page.setContent(pageWith({}, { position: { latitude: NaN, longitude: 44 } }));
  const pin = page.locator('.leaflet-marker-icon');
  await expect(pin).toHaveCount(1);
  const { x, y } = (await pin.boundingBox())!;
  const move = (latitude: number | null) =>
    page.evaluate(
      (to) => window.updateMap({ markers: [{ position: to as typeof center, size: 40 }] }),
      { latitude, longitude: 44.01 },
    );
  // South and east of the start: the smaller latitude raises y and the larger longitude raises x,
  // the latter by about 58 pixels at zoom 13 (256 * 2^13 / 360 * 0.01).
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

/** What map pages tell the app from now on. */
async function listen(page: Page) {
  const told: MapMessage[] = [];
  await page.exposeFunction('tell', (text: string) => told.push(JSON.parse(text)));
  await page.addInitScript(() => {
    window.ReactNativeWebView = { postMessage: (window as never as { tell: () => void }).tell };
  });
  // An init script runs only on navigation, hence the blank page. setContent afterwards keeps the
  // same window, and with it the bridge.
  await page.goto('about:blank');
  return told;
}

test('whoever moves the map takes the pin along, however late the app answers', async ({
  page,
}) => {
  const told = await listen(page);
  await page.setContent(
    pageOf({ markers: [{ position: center, name: 'Here' }], picks: true, moves: true }),
  );
  const pin = page.getByRole('button', { name: 'Here' });
  // The middle of the pin's lower edge is the point that marks the place. Rounding keeps fractions
  // of a pixel from counting.
  const footOf = async () => {
    const { x, y, width, height } = (await pin.boundingBox())!;
    return [Math.round(x + width / 2), Math.round(y + height)];
  };
  const picks = () => told.filter((message) => message.type === 'mapClick');
  const answer = ({ lat, lon }: { lat: number; lon: number }) =>
    page.evaluate(
      (position) => window.updateMap({ center: position, markers: [{ position, name: 'Here' }] }),
      { latitude: lat, longitude: lon },
    );
  // Leaves the button pressed, so that the caller can check or send something before the release,
  // after which the place is told.
  async function drag(by: number) {
    await page.mouse.move(200, 500);
    await page.mouse.down();
    await page.mouse.move(200 + by, 500 + by, { steps: 5 });
  }
  const middle = await footOf();

  await drag(100);
  expect(await footOf()).toEqual(middle);
  expect(picks()).toEqual([]);
  await page.mouse.up();
  await expect.poll(picks).toHaveLength(1);
  const [first] = picks();
  // Dragging right and down brings land from the north-west into the middle, so latitude grows and
  // longitude shrinks.
  expect([first!.lat > center.latitude, first!.lon < center.longitude]).toEqual([true, true]);

  // The answer to the first one comes while the map is moved again, and another time after that.
  await drag(-60);
  await answer(first!);
  await page.mouse.up();
  await expect.poll(picks).toHaveLength(2);
  // This answer is older than the place just told. Were it obeyed, the map would jump back to the
  // first pick, and the tap on the pin would report that one instead of the second.
  await answer(first!);
  await pin.click();
  await expect.poll(picks).toHaveLength(3);
  const [, second, third] = picks();
  expect(third).toEqual(second);
  expect(second!.lat).toBeLessThan(first!.lat);

  // Once the app has caught up, it can send the map anywhere.
  await answer(second!);
  // The second answer matched the last place told, so this one isn't late any more but an order to
  // go there.
  await answer(first!);
  await expect.poll(footOf).toEqual(middle);
  await pin.click();
  await expect.poll(() => picks().at(-1)).toEqual(first);
});

test('a tapped marker tells which it is, by its own id', async ({ page }) => {
  const told = await listen(page);
  const name = `A"b'</script><!--<script>`;
  await page.setContent(
    pageWith({ kind: 'initials', sign: 'A', name, id: '7' }, { kind: 'dot', position: center }),
  );
  await page.getByRole('button', { name }).press('Enter');
  // The dot lies on the same point, so the click goes to the tile's corner and not its middle.
  await page.getByRole('button', { name }).click({ position: { x: 2, y: 2 } });
  const press = { type: 'MARKER_CLICK', businessId: '7', businessName: name };
  // The whole list is compared, so the key and the click must tell exactly once each, after a
  // single ready.
  await expect.poll(() => told).toEqual([{ type: 'ready' }, press, press]);
});

test('thousands of businesses gather in circles that open, down to two in one house', async ({
  page,
}) => {
  // Some two pixels from the centre at zoom 13, so it gathers with the others at first and parts
  // from them on zooming in. The two at the very same position can't be parted by zoom.
  const near = { latitude: 36.2004, longitude: 44.0004 };
  const shops = [center, center, near].map((position, id) => ({
    position,
    id,
    name: `Shop ${id}`,
  }));
  // Latitudes 35 to 35.098 and longitudes 43 to 43.2999, all far outside the view around 44: the
  // one circle drawn reads 3, not 3003.
  const far = Array.from({ length: 3000 }, (_, id) => ({
    id: id + 3,
    position: { latitude: 35 + (id % 50) / 500, longitude: 43 + id / 10000 },
  }));
  await page.setContent(pageOf({ crowd: [...shops, ...far] }));
  const drawn = page.locator('.leaflet-marker-icon');
  await expect(drawn).toHaveText(['3']);
  await page.getByRole('button', { name: '3' }).click();
  await page.getByRole('button', { name: '2', exact: true }).click();
  for (const { name } of shops) await expect(page.getByRole('button', { name })).toBeInViewport();
  await expect(drawn).toHaveCount(3);
  // A trial makes the checks of a click without clicking; it fails if the other shop of the house
  // lies on top.
  await page.getByRole('button', { name: 'Shop 0' }).click({ trial: true });
  await page.getByRole('button', { name: 'Shop 1' }).click({ trial: true });
});

test('what looks as before keeps its element while the others change', async ({ page }) => {
  const driver: MapMarker = { kind: 'driver', sign: 'D', position: center };
  await page.setContent(pageOf({ markers: [{ position: center }, driver] }));
  const element = await page.locator('.driver').elementHandle();
  const position = { latitude: 36.21, longitude: 44 };
  // The driver goes from second to first in the list, so elements matched by index would be mixed
  // up here.
  await page.evaluate((marker) => window.updateMap({ markers: [marker] }), { ...driver, position });
  await expect(page.locator('.leaflet-marker-icon')).toHaveCount(1);
  expect(await element!.evaluate((one) => one.isConnected)).toBe(true);
});

test('a map has its place in the middle, however late its frame gets a size', async ({ page }) => {
  await page.setContent('<body>');
  // That is late in one frame of some four.
  await page.evaluate((text) => {
    for (let i = 0; i < 16; i++) {
      const frame = document.createElement('iframe');
      frame.sandbox.value = 'allow-scripts';
      frame.style.cssText = 'border: 0; width: 100px; height: 100px';
      frame.srcdoc = text;
      document.body.append(frame);
    }
  }, pageWith({}));
  for (const frame of await page.locator('iframe').all()) {
    const pin = frame.contentFrame().locator('.leaflet-marker-icon');
    // Half the frame's 100 pixels. Half the pin's 40 is added below, so centre is compared with
    // centre.
    const middle = (await frame.boundingBox())!.x + 50;
    await expect.poll(async () => (await pin.boundingBox())!.x + 20).toBeCloseTo(middle, 0);
  }
});

test('a map that was sent to the user while nobody saw it shows them, and the businesses around', async ({
  page,
}) => {
  await page.setContent(`<body style="margin: 0">
    <iframe sandbox="allow-scripts" hidden style="border: 0; width: 100%; height: 800px">`);
  const frame = page.locator('iframe');
  // The sandbox gives the frame an opaque origin, so updateMap can't be called from here, and no
  // specific target origin would match.
  const tell = (changes: Partial<MapContent>) =>
    frame.evaluate(
      (element: HTMLIFrameElement, text) => element.contentWindow!.postMessage(text, '*'),
      JSON.stringify(changes),
    );
  await frame.evaluate(
    (element: HTMLIFrameElement, text) =>
      new Promise((resolve) => {
        element.onload = resolve;
        element.srcdoc = text;
      }),
    pageOf({ center: { ...center, zoom: 7 }, covered: { bottom: 92 } }),
  );
  const user = { latitude: 36.3, longitude: 44.1 };
  await tell({
    center: { ...user, zoom: 13 },
    markers: [{ kind: 'beacon', position: user, caption: 'You' }],
    crowd: [{ kind: 'emoji', sign: 'A', position: { latitude: 36.305, longitude: 44.1 } }],
  });
  await frame.evaluate((element) => element.removeAttribute('hidden'));
  await tell({ covered: { bottom: 400 } });
  const map = frame.contentFrame();
  await expect(map.locator('.emoji')).toBeInViewport();
  const middleOfUser = async () => (await map.locator('.beacon').boundingBox())!.y + 27;
  // The frame is 800 high and 400 of it are covered below, so the middle of the free part is at
  // 200, give or take 5.
  await expect.poll(middleOfUser).toBeCloseTo(200, -1);
  // Its caption had no width before.
  const middleOf = async (part: string) => {
    const { x, width } = (await map.locator(part).boundingBox())!;
    return x + width / 2;
  };
  expect(await middleOf('.caption')).toBeCloseTo(await middleOf('.beacon'), 0);

  // Who has moved the map keeps their view.
  await map.locator('#map').click({ position: { x: 20, y: 300 } });
  await tell({ covered: { bottom: 100 } });
  await tell({ markers: [] });
  // Messages arrive in order, so once the beacon is gone the new cover has been received too.
  // Without this wait the last check could pass too early; a map that still followed would have
  // the user near (800 - 100) / 2 = 350.
  await expect(map.locator('.beacon')).toHaveCount(0);
  await tell({ markers: [{ kind: 'beacon', position: user }] });
  expect(await middleOfUser()).toBeCloseTo(200, -1);
});

test('the businesses of a circle part where nothing covers them', async ({ page }) => {
  const places = [36.1, 36.2, 36.2].map((latitude) => ({ latitude, longitude: 44 }));
  const crowd = places.map((position, id): MapMarker => ({
    kind: 'emoji',
    sign: 'A',
    position,
    id,
  }));
  const covered = { top: 60, bottom: 450 };
  await page.setContent(pageOf({ center: { ...center, zoom: 7 }, crowd, covered }));
  const tiles = page.locator('.emoji, .cluster');
  // Counts the tiles that lie wholly in the free strip from 60 to 892 - 450 = 442. One that
  // vanishes meanwhile has no box and is skipped.
  const countSeen = async () => {
    const boxes = await Promise.all((await tiles.all()).map((one) => one.boundingBox()));
    return boxes.filter((box) => box && box.y >= 60 && box.y + box.height <= 892 - 450).length;
  };
  await page.getByRole('button', { name: '3' }).click();
  await expect(tiles).toHaveCount(2);
  await expect.poll(countSeen).toBe(2);
  // The last two stand on the same spot, so opening their circle has to spread them. One of the
  // three tiles may end up outside the strip.
  await page.getByRole('button', { name: '2' }).click();
  await expect(tiles).toHaveCount(3);
  await expect.poll(countSeen).toBeGreaterThan(1);
});

test('a driver who leaves the picture is brought back, until somebody moves the map', async ({
  page,
}) => {
  const shop: MapMarker = { kind: 'shop', sign: 'S', position: center };
  const covered = { top: 60, bottom: 450 };
  await openWatched(page, pageOf({ center: [center], route: [center], markers: [shop], covered }));
  const moveDriver = (latitude: number) =>
    page.evaluate(
      ({ one, position }) =>
        window.updateMap({
          markers: [one, { kind: 'driver', sign: 'D', position }],
          route: [one.position, position],
        }),
      { one: shop, position: { latitude, longitude: 44 } },
    );
  const top = async (kind: string) => (await page.locator(kind).boundingBox())!.y;
  await moveDriver(36.23);
  await expect.poll(() => top('.driver')).toBeGreaterThan(60);
  await expect.poll(() => top('.shop')).toBeLessThan(892 - 450);

  // A flight still running would change the shop's place and spoil the comparison below.
  await standStill(page);
  await page.locator('#map').click({ position: { x: 20, y: 300 } });
  const before = await top('.shop');
  await moveDriver(36.3);
  await standStill(page);
  // The shop staying put shows that the map no longer follows the driver after the click.
  expect(await top('.shop')).toBeCloseTo(before, 0);
});

test('a map that is sent elsewhere on its way gets there', async ({ page }) => {
  const far = { latitude: 36.35, longitude: 44 };
  await page.setContent(pageOf({ markers: [{ kind: 'initials', sign: 'A', position: far }] }));
  await page.evaluate(
    ([near, away]) => {
      window.updateMap({ center: [near!, away!] });
      // Two frames later the first movement is under way, and the second order with its new cover
      // has to win.
      requestAnimationFrame(() =>
        requestAnimationFrame(() =>
          window.updateMap({ covered: { top: 400 }, center: [near!, away!] }),
        ),
      );
    },
    [center, far],
  );
  const tile = page.locator('.initials');
  await expect.poll(async () => (await tile.boundingBox())!.y).toBeGreaterThan(400);
});

test('a map that is sent elsewhere while somebody zooms gets there', async ({ page }) => {
  const near = { latitude: 36.201, longitude: 44.01 };
  const tile: MapMarker = { kind: 'initials', sign: 'A', position: near };
  await openWatched(page, pageOf({ markers: [tile] }));
  await page.getByRole('button', { name: 'Zoom in' }).evaluate((button: HTMLElement, target) => {
    button.click();
    // The order comes amid the button's zoom. Its target lies 0.01 degrees east of the start, so
    // an order that got lost would leave the tile beside the middle.
    setTimeout(() => window.updateMap({ center: { ...target, zoom: 14 } }), 100);
  }, near);
  await standStill(page);
  expect((await page.locator('.initials').boundingBox())!.x + 19).toBeCloseTo(206, 0);
});

test('the map shows all places above a sheet, and flies to the user as often as asked', async ({
  page,
}) => {
  const home = { latitude: 36.25, longitude: 44.05 };
  const markers: MapMarker[] = [
    { kind: 'initials', sign: 'A', position: center },
    { kind: 'dot', caption: 'Your Location', position: home },
  ];
  const covered = { bottom: 400 };
  await page.setContent(pageOf({ center: [center, home], markers, covered }));
  for (const kind of ['.initials', '.dot']) {
    await expect.poll(async () => (await page.locator(kind).boundingBox())!.y).toBeLessThan(450);
  }
  // Both rounds send the very same target, which must not be taken for no change. In between,
  // zooming out and clicking elsewhere get the caption out of sight, so its return proves the
  // second flight.
  for (let i = 0; i < 2; i++) {
    await page.evaluate((target) => window.updateMap({ center: target }), { ...home, zoom: 15 });
    await expect(page.getByText('Your Location')).toBeInViewport();
    await page.getByRole('button', { name: 'Zoom out' }).click();
    await page.locator('#map').click({ position: { x: 20, y: 20 } });
    await expect(page.getByText('Your Location')).toBeHidden();
  }
});
