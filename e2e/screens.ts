/*
 * Describes screens of the app as data and brings a page to any of them. Each entry of `SCREENS`
 * says who is signed in, what the device has stored and which steps lead on from there.
 * `openScreen` turns an entry into a running page: it resets the backend, sets up the device,
 * opens the app in one language, then takes the steps in order. A step given as a message key is
 * looked up in that language's dictionary and pressed by its text, while a function step gets the
 * page and does its own work.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../local-backend/server';
import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import type { MessageKey } from '../src/i18n/i18n';
import { openApp } from './app';
import { deviceNotifications, remindOfCart } from './deviceNotifications';

/** A button or a tab to press, by the key of its text; or something else to do. */
type Step = MessageKey | ((page: Page) => Promise<unknown>);

/**
 * `openScreen` uses the fields in a fixed order: `kept` is written before the app's code runs,
 * `phone` goes to `openApp`, `menuOf` is tapped next, and `path` starts from wherever that leads.
 * The keys of `kept` are names in localStorage, and its values are stored as JSON.
 */
interface AppScreen {
  name: string;
  /** Who is signed in; a guest without it. */
  phone?: string;
  /** The business whose menu is opened first, by a tap on a reminder of the cart. */
  menuOf?: number;
  /** What the device kept from the last run. */
  kept?: Record<string, object>;
  /** What leads there from the first tab, or from that menu. */
  path: Step[];
}

/**
 * These are full numbers with +964 in front. `typePhone` takes only the digits after it:
 * 7500000002 in the `password` entry is the number of `SILVER_CUSTOMER`, while 7500004321 belongs
 * to none of these four and leads to a code instead.
 */
const NEWCOMER = '+9647500000001';
const SILVER_CUSTOMER = '+9647500000002';
const GOLD_CUSTOMER = '+9647500000003';
const OWNER = '+9647500000004';

/**
 * Gives back a step, so that a path can hold it with its digits. The locator has to match a single
 * textbox, because `fill` fails on several.
 */
const typePhone = (digits: string) => async (page: Page) => {
  await page.getByRole('textbox').fill(digits);
  await page.keyboard.press('Enter');
};
/**
 * Follows `typePhone` in a path, with a number that leads to the code.
 */
const typeCode = async (page: Page) => {
  // Until its six boxes are there, the first one is still the phone number's.
  await page.getByRole('textbox').nth(5).waitFor();
  // `insertText` writes into whatever has the focus, so the first box has to be focused before it.
  await page.getByRole('textbox').first().focus();
  // All six digits arrive as one input event without key presses, as with a paste, and not one
  // digit for each box.
  await page.keyboard.insertText('123456');
};

/**
 * For names that are not given as a message key. The same path runs in each language, so a
 * translated name needs all its spellings in the pattern. `first` is needed because a click fails
 * when several buttons match.
 */
const press = (name: RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();

/** The button at the foot of an item's sheet, which leads to what has to be chosen. */
const pressAdd = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: '—' }).click();

/**
 * For words that are pressed by their text and not as a button. Hidden copies are dropped before
 * `first` picks one; the other way round, the pick could be a hidden copy and nothing would be
 * left to press.
 */
const pressWords = (text: RegExp) => (page: Page) =>
  page.getByText(text).filter({ visible: true }).first().click();

/** Drinks, of a business that has them without options. */
const linesOf = (businessId: number) =>
  [19, 21].map((place) => ({
    businessId,
    item_id: businessId * 10000 + place,
    name: 'Zagros Cola',
    price: 2000,
    qty: place - 18,
    image: 'pictures/item/package.svg',
  }));
/**
 * For business 101, `linesOf` gives item 1010019 once (19 - 18) and item 1010021 three times (21 -
 * 18). At 2000 each, the cart comes to 8000.
 */
const CART = { '@cart_items': { businessId: 101, items: linesOf(101) } };
const BASKET = {
  '@multi_business_cart_v1': {
    groups: [101, 103].map((businessId) => ({ businessId, items: linesOf(businessId) })),
  },
};
const pressBasket = pressWords(/^(Multi-business cart|سلة متعددة المطاعم|سەبەتەی چەند فرۆشگایی)$/);

/** The screens that are looked at and listened to in each language. */
export const SCREENS: AppScreen[] = [
  { name: 'first-tab', phone: SILVER_CUSTOMER, path: [] },
  { name: 'first-tab-guest', path: [] },
  { name: 'city', path: ['menus.selectCity'] },
  { name: 'story', path: [press(/^(Dukan Kebab House|كباب دوكان|کەبابخانەی دوکان)$/)] },
  { name: 'category', phone: SILVER_CUSTOMER, path: [press(/^(Restaurant|مطعم|ڕێستۆرانت)/)] },
  { name: 'age-question', path: [press(/VIP Smokers/)] },
  { name: 'languages', phone: SILVER_CUSTOMER, path: ['navigation.changeLanguage'] },
  { name: 'sign-in', path: ['mobileNav.profile'] },
  { name: 'countries', path: ['mobileNav.profile', (page) => page.getByText('+964').click()] },
  { name: 'password', path: ['mobileNav.profile', typePhone('7500000002')] },
  { name: 'code', path: ['mobileNav.profile', typePhone('7500004321')] },
  { name: 'register', path: ['mobileNav.profile', typePhone('7500004321'), typeCode] },
  {
    name: 'gender',
    path: ['mobileNav.profile', typePhone('7500004321'), typeCode, 'auth.gender'],
  },
  {
    name: 'side-menu',
    path: [
      'mobileNav.profile',
      'auth.viewAllCenters',
      (page) => page.getByLabel('Menu', { exact: true }).click(),
    ],
  },
  { name: 'orders', phone: SILVER_CUSTOMER, path: ['userSidebar.myOrders'] },
  {
    name: 'order',
    phone: GOLD_CUSTOMER,
    path: ['userSidebar.myOrders', (page) => page.getByRole('button', { name: '48107' }).click()],
  },
  { name: 'inbox', phone: SILVER_CUSTOMER, path: ['notifications.title'] },
  { name: 'profile-new', phone: NEWCOMER, path: ['mobileNav.profile'] },
  { name: 'profile-owner', phone: OWNER, path: ['mobileNav.profile'] },
  {
    name: 'profile-languages',
    phone: NEWCOMER,
    path: ['mobileNav.profile', 'navigation.changeLanguage'],
  },
  { name: 'addresses', phone: SILVER_CUSTOMER, path: ['addresses.title'] },
  { name: 'addresses-none', phone: NEWCOMER, path: ['addresses.title'] },
  {
    name: 'address-form',
    phone: SILVER_CUSTOMER,
    path: ['addresses.title', 'addresses.addAddress'],
  },
  { name: 'address-change', phone: SILVER_CUSTOMER, path: ['addresses.title', 'addresses.edit'] },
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
    path: [pressWords(/^(Kebab|كباب|کەباب)$/), pressAdd],
  },
  {
    name: 'item-garment',
    phone: SILVER_CUSTOMER,
    menuOf: 110,
    path: [pressWords(/^(Shirin summer dress|فستان صيفي شيرين|کراسی هاوینەی شیرین)$/)],
  },
  {
    name: 'item-combo',
    phone: SILVER_CUSTOMER,
    menuOf: 101,
    path: [
      pressWords(/^(Family Grill Feast|وليمة المشويات العائلية|خوانی برژاوی خێزانی)$/),
      pressAdd,
    ],
  },
  { name: 'cart', phone: SILVER_CUSTOMER, kept: CART, path: ['globalCart.reviewCart'] },
  {
    name: 'cart-addresses',
    phone: SILVER_CUSTOMER,
    kept: CART,
    path: ['globalCart.reviewCart', 'menuPage.change'],
  },
  {
    name: 'order-review',
    phone: SILVER_CUSTOMER,
    kept: CART,
    path: ['globalCart.reviewCart', 'menuPage.placeOrder'],
  },
  {
    name: 'order-placed',
    phone: SILVER_CUSTOMER,
    kept: CART,
    path: ['globalCart.reviewCart', 'menuPage.placeOrder', 'menuPage.sendNow'],
  },
  { name: 'basket', phone: SILVER_CUSTOMER, kept: BASKET, path: [pressBasket] },
  { name: 'wallet-gold', phone: GOLD_CUSTOMER, path: ['mobileNav.profile', 'wallet.title'] },
];

/**
 * `as const` keeps the three literals, from which `Language` is derived. A language added here
 * also needs its dictionary in `textOf` and its spelling in the patterns above.
 */
export const LANGUAGES = ['en', 'ar', 'ku'] as const;
type Language = (typeof LANGUAGES)[number];

/** Goes to a screen of a fresh backend, and waits until pictures are there and nothing moves. */
export async function openScreen(
  page: Page,
  backend: Backend,
  { phone, menuOf, kept = {}, path }: AppScreen,
  language: Language,
) {
  // Comes first, so that what an earlier screen changed, such as the order sent for
  // `order-placed`, does not show up in this one.
  backend.reset();
  const device = await deviceNotifications(page);
  await page.addInitScript(
    (entries) => {
      // The frames of maps have no storage.
      if (window !== top) return;
      // The values were turned into JSON beforehand, since localStorage holds only strings. The
      // script runs again on each load of the page, so a reload puts these entries back.
      for (const [name, value] of entries) localStorage.setItem(name, value);
    },
    Object.entries(kept).map(([name, value]) => [name, JSON.stringify(value)] as const),
  );
  // An init script runs only in documents loaded after it was added, so the app has to be opened
  // after the kept entries are registered.
  await openApp(page, backend, { language, phone });
  if (menuOf) await device.tap(remindOfCart(menuOf));
  for (const step of path) {
    if (typeof step === 'function') await step(page);
    else await pressText(page, textOf(step, language));
  }
  await page.waitForLoadState('networkidle');
  // Animations make no requests, so a quiet network does not tell when they end. This fixed half
  // second gives them time.
  await page.waitForTimeout(500);
}

/**
 * Walks the dictionary one part of the key at a time: `auth.gender` takes `auth`, then `gender`
 * inside it. A missing group throws, but a missing last part gives the text "undefined", which
 * `pressText` would then look for in vain.
 */
function textOf(key: MessageKey, language: Language) {
  let found: unknown = { en, ar, ku }[language];
  for (const part of key.split('.')) found = (found as Record<string, unknown>)[part];
  return String(found);
}

/**
 * A string name matches any part of the accessible name, in upper or lower case, so a short text
 * can match several controls. The first visible one in the document is pressed, be it a button or
 * a tab.
 */
function pressText(page: Page, name: string) {
  const button = page.getByRole('button', { name }).or(page.getByRole('tab', { name }));
  return button.filter({ visible: true }).first().click();
}
