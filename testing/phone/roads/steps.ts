/** What people do on every road. */
import assert from 'node:assert';

import { ask } from '../backend';
import { done } from '../device';
import { PATIENCE } from '../locator';
import { wait } from '../native/activity';
import { page } from '../page';

type Name = string | RegExp;

/** Presses what has this name, if need be among others; in the newest window first. */
export const press = (name: Name, within = page.first()) => {
  const named = (exact: boolean) =>
    ['button', 'tab', 'radio', 'checkbox']
      .map((role) => within.getByRole(role, { name, exact }))
      .reduce((all, each) => all.or(each));
  return named(true).or(named(false)).first().click();
};

export const see = (text: Name) => page.getByText(text).first().waitFor();

/** Waits until the app has done something beyond itself, such as sending a request. */
export async function hear(what: RegExp) {
  await soon(() => {
    const isDone = done.some((each) => what.test(each));
    assert.ok(isDone, `The app never did ${what}, but:\n${done.join('\n')}`);
  });
}

/** For what the app does by itself: tries again until it holds. */
export async function soon(check: () => unknown) {
  for (const end = Date.now() + PATIENCE; ; await wait(50)) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
  }
}

/** Scrolls down until it is there: a long list draws only what is near. */
export async function reach(wanted: ReturnType<typeof page.getByText>) {
  for (let turns = 30; turns && !(await wanted.isVisible()); turns--) {
    await page.mouse.wheel(0, 600);
  }
  return wanted.waitFor();
}

/** The bodies of the requests to a path that have reached the backend. */
export async function sent(wanted: string) {
  const requests: { path: string; body: unknown }[] = JSON.parse(
    String(await ask('/control/requests')),
  );
  return requests.filter(({ path }) => path === wanted).map(({ body }) => body);
}
