/*
 * Describes how to reach the home tab, the directory of businesses with its search, filters and
 * map, and a few screens beside them. Some paths jump to a route with `openRoute`, others press a
 * button on the first screen. Steps after the jump work on the screen that it opened, so the jump
 * comes first.
 */
import type { Page } from '@playwright/test';

import { openRoute } from '../openRoute';
import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';
import { press } from './steps';

const openDirectory = openRoute('Main', { screen: 'BusinessesTab' });
const openBakeries = openRoute('Main', { screen: 'BusinessesTab', params: { categoryId: 11 } });

/**
 * The map lives in a frame of its own, where locators of the page don't reach. The marker gets the
 * Enter key instead of a click, which needs no free spot on the map.
 */
const pressMarker = (page: Page) =>
  page.frameLocator('iframe').locator('.leaflet-marker-icon').first().press('Enter');
/**
 * Takes the first text box that can be seen, since a screen lying hidden behind this one may have
 * its own.
 */
const search = (text: string) => (page: Page) =>
  page.getByRole('textbox').filter({ visible: true }).first().fill(text);

export const directory: AppScreen[] = [
  { name: 'category', phone: SILVER_CUSTOMER, path: [press('Restaurant')] },
  { name: 'age-question', path: [press('VIP Smokers')] },
  { name: 'home', phone: SILVER_CUSTOMER, path: [openRoute('Main', { screen: 'HomeTab' })] },
  { name: 'directory', path: [openDirectory] },
  { name: 'directory-search', path: [openDirectory, search('ba')] },
  { name: 'directory-cities', path: [openDirectory, 'search.selectCity'] },
  { name: 'businesses', path: [openBakeries] },
  { name: 'business-filters', path: [openBakeries, 'businesses.mobileFilters'] },
  { name: 'business-map', path: [openBakeries, 'businesses.mobileMap'] },
  { name: 'business-on-map', path: [openBakeries, 'businesses.mobileMap', pressMarker] },
  {
    name: 'subcategories',
    path: [openRoute('Categories', { categorySlug: 'restaurant', categoryName: '' })],
  },
  { name: 'questions', path: [openRoute('FAQ')] },
];
