import type { Page } from '@playwright/test';

import { carryOut, expect, test } from './app';
import { callProvided } from './reactTree';
import { SCREENS } from './screens';
import { openScreen } from './screens/openScreen';
import { standStill } from './standStill';

const SPOILT = [
  ...['first-tab', 'menu', 'item-options', 'item-garment', 'item-combo'],
  ...['cart', 'basket', 'address-form', 'gender'],
  ...['directory-cities', 'wallet-gold', 'inbox', 'orders', 'profile-new'],
];

// So that a whole rail or list is in sight.
test.use({ viewport: { width: 412, height: 2400 } });

for (const screen of SCREENS.filter(({ name }) => SPOILT.includes(name))) {
  test(`odd answers spoil nothing but themselves: ${screen.name}`, async ({ page, backend }) => {
    const answers = await changeAnswers(page);
    async function refresh(change: Change) {
      answers.change = change;
      await callProvided(page, 'client', 'refetchQueries', { type: 'active' });
      await standStill(page);
    }

    answers.change = (answer) => addNoise(answer);
    await openScreen(page, backend, screen);
    await standStill(page);
    const shown = await readScreen(page);
    await refresh((answer) => answer);
    expect(await readScreen(page)).toEqual(shown);

    // Each list and each record in turn, those of all answers at the same time.
    const rounds = Math.max(...[...answers.places.values()].map(({ size }) => size));
    for (let round = 0; round < rounds; round++) {
      const spoilt: string[] = [];
      await refresh((answer, path) => {
        const place = [...answers.places.get(path)!][round];
        if (place === undefined) return answer;
        spoilt.push(`${path}: ${place}`);
        return swap(answer, place ? place.split('.') : []);
      });
      await expect(page.getByText('Something went wrong'), spoilt.join('\n')).toHaveCount(0);
    }

    // Then all single values at once: those that a record can do without, and the others.
    for (const needed of [false, true]) {
      await refresh((answer) => swapValues(answer, needed));
      await expect(page.getByText(/Something went wrong|object Object/)).toHaveCount(0);
    }
    await refresh((answer) => answer);
    expect(await readScreen(page)).toEqual(shown);
  });
}

type Change = (answer: unknown, path: string) => unknown;

/** Lets a test change what the server answers, and notes where lists and records stand in it. */
async function changeAnswers(page: Page) {
  const places = new Map<string, Set<string>>();
  const answers = { places, change: ((answer) => answer) as Change };
  await page.route('**/api/**', async (route) => {
    if (route.request().method() !== 'GET') return route.continue();
    const response = await carryOut(route);
    const answer: unknown = await response.json();
    const { pathname } = new URL(route.request().url());
    if (!places.has(pathname)) places.set(pathname, new Set(findPlaces(answer)));
    await route.fulfill({ response, json: answers.change(answer, pathname) });
  });
  return answers;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Where lists and records stand, such as "data.*.categories"; the records of a list share one. */
function findPlaces(value: unknown, place: string[] = []): string[] {
  if (!isObject(value)) return [];
  const inside = Object.entries(value).flatMap(([name, part]) =>
    findPlaces(part, [...place, Array.isArray(value) ? '*' : name]),
  );
  return [place.join('.'), ...inside];
}

/** Among the values of every list stand some that can be none of them. */
function addNoise(value: unknown, field = ''): unknown {
  if (Array.isArray(value)) {
    // A colour can be a mere word.
    const words = value.some(isObject) && field !== 'colors' ? ['odd', 7] : [];
    return [null, {}, ...words, ...value.map((part) => addNoise(part))];
  }
  if (!isObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, addNoise(part, name)]),
  );
}

/** A record where a list was, and a text where a record was. */
function swap(value: unknown, [name, ...rest]: string[]): unknown {
  if (name === undefined) return Array.isArray(value) ? { odd: true } : 'odd';
  if (Array.isArray(value)) return value.map((part) => swap(part, rest));
  return isObject(value) && name in value ? { ...value, [name]: swap(value[name], rest) } : value;
}

/** Records where texts and numbers were, in the fields that tell what a record is or in all others. */
function swapValues(value: unknown, needed: boolean, field = ''): unknown {
  if (Array.isArray(value)) return value.map((part) => swapValues(part, needed, field));
  if (!isObject(value)) return NEEDED.test(field) === needed ? { odd: true } : value;
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, swapValues(part, needed, name)]),
  );
}

const NEEDED = /^(id|.*_id|name.*|title.*|slug|.*price|en|ar|ckb)$/;

/** What the headings and buttons in sight say. Clocks and counts go on, and decoration moves. */
const readScreen = (page: Page) =>
  page.locator('[role=heading], [role=button], [role=radio]').evaluateAll((parts) =>
    parts
      .filter((part) => part.getBoundingClientRect().top < innerHeight)
      .map((part) => {
        const copy = part.cloneNode(true) as Element;
        copy.querySelectorAll('[aria-hidden=true]').forEach((decoration) => decoration.remove());
        return copy.textContent.replace(/\d+/g, '#');
      })
      // A slider holds more or fewer pictures.
      .filter(Boolean),
  );
