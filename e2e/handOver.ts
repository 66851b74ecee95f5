import type { Page, TestInfo } from '@playwright/test';

import type { Backend } from '../local-backend/server';
import { createClient } from '../local-backend/testClient';
import { GOLD_CUSTOMER, NEWCOMER } from './people';
import { callProvided } from './reactTree';
import { claimed, handedOver, tried } from './triedChanges';

/** For what comes after an answer: news, and further requests. */
const AFTERMATH_MS = 1500;

/**
 * Somebody else signs in while a test waits for the answer to a change, and what reaches them is
 * noted. The test ends there; it is run again for its next change that nobody has tried so.
 */
export function watchHands() {
  let info: TestInfo;
  let page: Page;
  let backend: Backend;
  let next: { token: string; leaks: string[] } | undefined;
  let ending: Promise<void> | undefined;

  function isLeft(change: string) {
    if (handedOver.read().some((noted) => noted.change === change)) return false;
    const own = claimed.read().filter((claim) => claim.change === change);
    const claims = new Map(own.map(({ test, hasFailed }) => [test, hasFailed]));
    return [...claims].every(([test, hasFailed]) => (test === nameOf(info)) !== !!hasFailed);
  }

  async function signInNext() {
    const { send, signIn } = createClient(() => backend);
    // Who deletes their account isn't there any more.
    const token = (await signIn(NEWCOMER)) ?? (await signIn(GOLD_CUSTOMER));
    next = { token, leaks: [] };
    // What the test does from here on isn't the next user's doing.
    await page.evaluate(() => void (document.body.inert = true));
    const user = await send('GET', '/api/user/userinfo', undefined, token);
    await callProvided(page, 'value', 'logout');
    await callProvided(page, 'value', 'login', token, user);
    await page.waitForTimeout(AFTERMATH_MS);
    return next.leaks;
  }

  async function endTest(change: string, leaks: string[], before: string[]) {
    await page.waitForTimeout(AFTERMATH_MS);
    const told = (await readNews(page)).filter((news) => !before.includes(news));
    handedOver.add({ change, test: nameOf(info), leaks: [...leaks, ...told] });
    // What it waits for won't come any more.
    info.setTimeout(1);
  }

  return {
    begin(running: TestInfo) {
      info = running;
      next = ending = undefined;
      const own = tried.read().filter(({ test }) => test === nameOf(info));
      info.skip(!own.some(({ change }) => isLeft(change)));
    },
    open(opened: Page, at: Backend) {
      page = opened;
      backend = at;
    },
    /** Keeps the answer to a change back until the phone has changed hands. */
    async meet(change: string, authorization?: string) {
      if (next) {
        if (authorization === `Bearer ${next.token}`) next.leaks.push(`sent ${change}`);
      } else if (!isLeft(change)) {
        return;
      } else if (!authorization) {
        // Nobody has signed in yet.
        handedOver.add({ change, test: nameOf(info), leaks: [] });
      } else {
        claimed.add({ change, test: nameOf(info) });
        const signedIn = signInNext().then(async (leaks) => ({
          leaks,
          before: await readNews(page),
        }));
        ending = signedIn.then(({ leaks, before }) => endTest(change, leaks, before));
        await signedIn.catch(() => claimed.add({ change, test: nameOf(info), hasFailed: true }));
      }
    },
    /** A test can be over by then, and its page has to wait. */
    end: () => ending?.catch(() => undefined),
  };
}

export const nameOf = ({ titlePath }: TestInfo) => titlePath.slice(-2).join(' › ');

/** Whatever speaks to the user without being asked. */
const readNews = (page: Page) =>
  page.locator('dialog, [role=dialog], [role=status], [role=alert]').allInnerTexts();
