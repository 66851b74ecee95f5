/*
 * Describes menus and the sheets of their items. With `menuOf`, `openScreen` taps a notification
 * about a cart of that business before the path begins, so an empty path already ends on the menu.
 * `pressAdd` looks inside a dialog and therefore follows the press that opens an item.
 */
import type { Page } from '@playwright/test';

import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';
import { pressWords } from './steps';

/** The button at the foot of an item's sheet, which leads to what has to be chosen. */
const pressAdd = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: '—' }).click();

/**
 * The category is chosen by place, not by name: `nth` counts from zero, so `nth(2)` is the third.
 */
export const menu: AppScreen[] = [
  { name: 'menu', phone: SILVER_CUSTOMER, menuOf: 101, path: [] },
  { name: 'menu-clothes', phone: SILVER_CUSTOMER, menuOf: 110, path: [] },
  {
    name: 'menu-category',
    phone: SILVER_CUSTOMER,
    menuOf: 108,
    path: [(page) => page.getByRole('radiogroup').getByRole('radio').nth(2).click()],
  },
  {
    name: 'item-options',
    phone: SILVER_CUSTOMER,
    menuOf: 101,
    path: [pressWords('Kebab'), pressAdd],
  },
  {
    name: 'item-garment',
    phone: SILVER_CUSTOMER,
    menuOf: 110,
    path: [pressWords('Shirin summer dress')],
  },
  {
    name: 'item-combo',
    phone: SILVER_CUSTOMER,
    menuOf: 101,
    path: [pressWords('Family Grill Feast'), pressAdd],
  },
];
