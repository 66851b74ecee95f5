import type { Page } from '@playwright/test';

interface Fiber {
  memoizedProps: Record<string, Record<string, unknown>> | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

/**
 * Calls what a provider offers the app, where no control does it from everywhere: the first
 * component whose property has such a method.
 */
export const callProvided = (page: Page, property: string, method: string, ...values: unknown[]) =>
  page.evaluate(
    ([owner, name, given]) => {
      // React keeps the tree of what it has drawn at its root element.
      const root = Object.entries(document.getElementById('root')!);
      const drawn = root
        .filter(([key]) => key.startsWith('__reactContainer'))
        .map(([, fiber]) => fiber as Fiber);
      for (const { memoizedProps, child, sibling } of drawn) {
        const offered = memoizedProps?.[owner];
        const call = offered?.[name];
        if (typeof call === 'function') return call.apply(offered, given) as Promise<void>;
        drawn.push(...[child, sibling].filter((next) => next !== null));
      }
      throw new Error(`Nothing here offers ${owner}.${name}.`);
    },
    [property, method, values] as const,
  );
