/** Writes pictures of the main screens in the three languages to shots/. */
import { mkdirSync } from 'node:fs';

import { chromium, type Page } from '@playwright/test';

import { openApp } from '../e2e/app';
import { startBackend } from '../local-backend/server';
import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { findBrowser } from './browser';
import { run } from './run';

type Texts = Pick<typeof en, 'mobileNav' | 'navigation' | 'notifications' | 'wallet'>;

interface Shot {
  name: string;
  /** Who is signed in; a guest without it. */
  phone?: string;
  /** The buttons that lead from the first tab to the screen, by their texts. */
  path: (texts: Texts) => string[];
}

const NEWCOMER = '+9647500000001';
const SILVER_CUSTOMER = '+9647500000002';
const GOLD_CUSTOMER = '+9647500000003';
const OWNER = '+9647500000004';

const SHOTS: Shot[] = [
  { name: 'first-tab', phone: SILVER_CUSTOMER, path: () => [] },
  { name: 'languages', path: ({ navigation }) => [navigation.changeLanguage] },
  { name: 'sign-in', path: ({ mobileNav }) => [mobileNav.profile] },
  { name: 'inbox', phone: SILVER_CUSTOMER, path: ({ notifications }) => [notifications.title] },
  { name: 'profile-new', phone: NEWCOMER, path: ({ mobileNav }) => [mobileNav.profile] },
  { name: 'profile-owner', phone: OWNER, path: ({ mobileNav }) => [mobileNav.profile] },
  {
    name: 'wallet-gold',
    phone: GOLD_CUSTOMER,
    path: ({ mobileNav, wallet }) => [mobileNav.profile, wallet.title],
  },
];

run('npx tsx scripts/build.ts web');
mkdirSync('shots', { recursive: true });
const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });

await Promise.all([takeAll('en', en), takeAll('ar', ar), takeAll('ku', ku)]);
await browser.close();
await backend.close();

async function takeAll(language: 'en' | 'ar' | 'ku', texts: Texts) {
  for (const { name, phone, path } of SHOTS) {
    const page = await browser.newPage({ viewport: { width: 412, height: 892 } });
    await openApp(page, backend, { language, phone });
    for (const text of path(texts)) await press(page, text);
    // Until pictures are there and nothing moves.
    await page.waitForTimeout(1000);
    await page.screenshot({ path: `shots/${name}-${language}.png` });
    await page.close();
  }
}

function press(page: Page, text: string) {
  const button = page.getByRole('button', { name: text }).or(page.getByRole('tab', { name: text }));
  return button.filter({ visible: true }).first().click();
}
