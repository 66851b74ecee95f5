import type { Page } from '@playwright/test';

import type { RootParams, RouteName } from '../src/core/navigation/routes';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: { navigation?: { navigate?: (route: string, params?: object) => void } } | null;
}

/** Goes to a screen that no control leads to, through the navigation that each screen is given. */
export const openRoute =
  <Name extends RouteName>(route: Name, params?: RootParams[Name]) =>
  (page: Page) =>
    page.evaluate(
      ([name, told]) => {
        const root = document.getElementById('root') as unknown as Record<string, Fiber>;
        const key = Object.keys(root).find((entry) => entry.startsWith('__reactContainer$'))!;
        const waiting = [root[key]!];
        for (let fiber = waiting.pop(); fiber; fiber = waiting.pop()) {
          const navigate = fiber.memoizedProps?.navigation?.navigate;
          if (navigate) return navigate(name, told as object);
          for (const next of [fiber.sibling, fiber.child]) if (next) waiting.push(next);
        }
        throw new Error('The app has no screen yet.');
      },
      [route as string, params] as const,
    );
