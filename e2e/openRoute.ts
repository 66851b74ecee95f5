import type { Page } from '@playwright/test';

import type { RootParams, RouteName } from '../src/core/navigation/routes';
import { callProvided } from './reactTree';

/** Goes to a screen that no control leads to, through the navigation that each screen is given. */
export const openRoute =
  <Name extends RouteName>(route: Name, params?: RootParams[Name]) =>
  (page: Page) =>
    callProvided(page, 'navigation', 'navigate', route, params);
