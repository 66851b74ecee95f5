import { test as base, type Page, type Route } from '@playwright/test';

import { startBackend, type Backend } from '../local-backend/server';
import { createClient } from '../local-backend/testClient';
import { clockAhead, setClock, startClock } from '../testing/clock';
import { watchMovement } from './standStill';
import { noteTried } from './triedChanges';

export interface Line {
  /** Everything that is changed arrives, and its answer gets lost the first time. */
  losesAnswers: boolean;
}

interface Start {
  language?: 'en' | 'ar' | 'ku';
  /** Who is signed in already, one of `people.ts`. */
  phone?: string;
  /** The app doesn't know yet which city they are in, and looks for it. */
  firstTime?: boolean;
  /** They watch the intro; it ends as soon as it begins without it. */
  intro?: boolean;
}

// Scripts that take pictures or measure begin here too.
startClock();

/** Each worker has a backend of its own, so that tests can run side by side. */
export const test = base.extend<
  { clock: void; openApp: (start?: Start) => Promise<void> },
  { backend: Backend } & Line
>({
  losesAnswers: [false, { option: true, scope: 'worker' }],
  backend: [
    async ({ losesAnswers }, provide) => {
      const backend = await startBackend({
        port: 0,
        webRoot: 'dist/web',
        onLostAnswer: losesAnswers ? noteTried : undefined,
      });
      await provide(backend);
      await backend.close();
    },
    { scope: 'worker' },
  ],
  clock: [
    async ({}, provide) => {
      startClock();
      await provide();
    },
    { auto: true },
  ],
  openApp: async ({ page, backend }, provide) => {
    backend.reset();
    await provide((start) => openApp(page, backend, start));
  },
});

export { expect } from '@playwright/test';

/** Opens the app as somebody who has used it before, and waits until the intro has gone. */
export async function openApp(
  page: Page,
  backend: Backend,
  { language = 'en', phone, firstTime = false, intro = false }: Start = {},
) {
  const token = phone && (await createClient(() => backend).signIn(phone));
  await page.addInitScript(setClock, clockAhead());
  await watchMovement(page);
  if (!intro) await page.addInitScript(endIntro);
  await page.addInitScript(
    ([locale, session, isNew]) => {
      // The frames of maps have no storage.
      if (window !== top) return;
      if (!isNew) localStorage.setItem('ZIRUZI_MENUS_CITY_MANUAL', '1');
      if (!localStorage.getItem('locale')) localStorage.setItem('locale', locale);
      if (session && !sessionStorage.getItem('seen')) sessionStorage.setItem('token', session);
      sessionStorage.setItem('seen', 'yes');
    },
    [language, token, firstTime] as const,
  );
  await page.goto(backend.url);
  // The intro is the first thing that is drawn; it can have gone before anybody looks for it.
  await page.locator('#root > *').first().waitFor({ state: 'attached' });
  await page.locator('video').waitFor({ state: 'detached' });
}

/** Runs in the page: its video is over when it should begin. Those of stories play. */
function endIntro() {
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = async function (this: HTMLMediaElement) {
    if (!this.src.includes('intro')) return play.call(this);
    setTimeout(() => this.dispatchEvent(new Event('ended')));
  };
}

/** Sends what a test has caught on its way. What becomes of the answer is up to the test. */
export function carryOut(route: Route) {
  const headers = route.request().headers();
  delete headers.origin;
  // Whoever reads the answer wants to have it whole.
  delete headers['if-none-match'];
  return route.fetch({ headers });
}

/** Keeps the answers to some requests back until the function that it gives is called. */
export async function holdAnswers(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(`**/api${path}`, async (route) => {
    const response = await carryOut(route);
    await released;
    await route.fulfill({ response });
  });
  return release;
}

/** What the requests to a path asked for, since the last call. */
export function takeAsked({ requests }: Backend, asked: string) {
  const queries = requests.filter(({ path }) => path === asked).map(({ query }) => query);
  requests.length = 0;
  return queries;
}
