/*
 * Checks that changes made from screens that have grown old don't undo what was saved in the
 * meantime. Two phones of one owner are brought to the same form before either saves, or a direct
 * request changes a price behind an open list. The saves then run one after the other, never at
 * once, so the outcome is certain. What was kept is mostly read from the backend through a client
 * that signs in as the owner, since a screen could show what the server doesn't have.
 */
import type { Browser, Page } from '@playwright/test';

import type { Backend } from '../local-backend/server';
import { createClient } from '../local-backend/testClient';
import { expect, openApp, test } from './app';
import { openDolma, openMenu } from './openOwnerPanel';
import { OWNER } from './people';
import { chooseTab, openRegistration } from './registrationSteps';

const GRILL = 101;
const CLOTHES = 126;

/** Opens the same menu on two phones of its owner. */
async function openOnTwo(browser: Browser, backend: Backend, tab: string) {
  // Comes before the phones open, so that neither loads what an earlier test changed.
  backend.reset();
  // Each page made by the browser itself gets a context of its own, so the two share neither
  // cookies nor storage, as with separate devices.
  const phones = await Promise.all([browser.newPage(), browser.newPage()]);
  for (const phone of phones) {
    await openApp(phone, backend, { phone: OWNER });
    await openMenu(phone, GRILL, tab);
  }
  return phones as [Page, Page];
}

/** What the server has. */
async function ask(backend: Backend, path: string) {
  const { send, signIn } = createClient(() => backend);
  return send('GET', `/api/panel/business/menu/${path}`, undefined, await signIn(OWNER));
}

/**
 * Looks through the items of every category and gives the first with this name, or undefined if
 * there is none.
 */
async function readItem(backend: Backend, name: string) {
  const { data } = await ask(backend, `categories?business_id=${GRILL}`);
  const items = (data as { items: { id: number; name: string }[] }[]).flatMap(
    (category) => category.items,
  );
  return items.find((item) => item.name === name);
}

test('two phones change one item, and both changes stay', async ({ browser, backend }) => {
  const [one, other] = await openOnTwo(browser, backend, 'Items');
  // Both dialogs have to be open before the first save: the other phone then still holds the old
  // price and the old visibility while it sends its barcode.
  for (const phone of [one, other]) {
    await openDolma(phone);
  }
  const save = async (phone: Page) => phone.getByRole('button', { name: 'Save Changes' }).click();
  const isSaved = (phone: Page) =>
    expect(phone.getByRole('dialog', { name: 'Edit Item' })).toBeHidden();
  await one.getByLabel('Price *').fill('8,500');
  await one.getByRole('switch', { name: 'Hidden' }).click();
  await save(one);
  // The dialog closes before the other phone saves, which keeps the order of the two changes
  // fixed.
  await isSaved(one);
  await other.getByLabel('Barcode', { exact: true }).fill('777');
  await save(other);
  await isSaved(other);
  const both = { price: 8500, is_hidden: true, barcode: '777' };
  expect(await readItem(backend, 'Dolma')).toMatchObject(both);
});

test('a list that is older than a price puts none back', async ({
  page,
  openApp: open,
  backend,
}) => {
  await open({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  await page.getByRole('button', { name: /From the pot \d/ }).click();
  // Changes the price past the page, so the list on the screen keeps the one it loaded before.
  const change = async (price: number) => {
    const { send, signIn } = createClient(() => backend);
    const { id } = (await readItem(backend, 'Dolma'))!;
    await send('PUT', `/api/panel/business/menu/items/${id}`, { price }, await signIn(OWNER));
  };
  await change(12000);
  await page.getByRole('button', { name: 'Hide: Dolma' }).click();
  // The tap was only about hiding, yet the new price has to appear, and the backend must not get
  // the old one back.
  await expect(page.getByText('12,000 IQD')).toBeVisible();
  expect(await readItem(backend, 'Dolma')).toMatchObject({ price: 12000, is_hidden: true });

  await page.getByRole('radio', { name: 'Hidden' }).click();
  await expect(page.getByText('12,000 IQD')).toBeVisible();
  // The same the other way round: the list shows 12,000 while the backend already has 13,000.
  await change(13000);
  await page.getByRole('button', { name: 'Show', exact: true }).click();
  // Nothing on the screen is awaited after this tap, so the backend is asked again until the
  // change has arrived.
  await expect
    .poll(() => readItem(backend, 'Dolma'))
    .toMatchObject({ price: 13000, is_hidden: false });
});

test('two phones change the settings: of what both have changed, the later one stays', async ({
  browser,
  backend,
}) => {
  const [one, other] = await openOnTwo(browser, backend, 'Settings');
  const save = async (phone: Page) => phone.getByRole('button', { name: 'Save Settings' }).click();
  const acknowledge = (phone: Page) =>
    phone.getByRole('button', { name: 'OK', exact: true }).click();
  await one.getByLabel('Friday: Opens').fill('10:30');
  await one.getByLabel('Delivery Price').first().fill('3000');
  await save(one);
  await acknowledge(one);
  await other.getByLabel('Saturday: Closes').fill('23:30');
  // The only field that both phones change: 10:30 is saved first, so 11:15 has to remain.
  await other.getByLabel('Friday: Opens').fill('11:15');
  await other.getByLabel('WhatsApp').fill('9647500000009');
  await save(other);
  await acknowledge(other);
  const { settings } = await ask(backend, `settings?business_id=${GRILL}`);
  expect(settings).toMatchObject({
    whatsapp: '9647500000009',
    working_hours: { friday: { open: '11:15' }, saturday: { close: '23:30' } },
  });
  // Only the first phone set this price, so the second save must have left it alone.
  expect(settings.delivery_rules[0]).toMatchObject({ delivery_price: 3000 });
});

test('two phones change one business, and both changes stay', async ({ browser, backend }) => {
  backend.reset();
  const [one, other] = [await browser.newPage(), await browser.newPage()];
  // Both phones open the same price for editing before either saves, so each form starts from the
  // same values.
  for (const phone of [one, other]) {
    await openApp(phone, backend, { phone: OWNER });
    await openRegistration(CLOTHES)(phone);
    await phone.getByRole('radio', { name: 'Service pricing' }).click();
    await phone
      .getByRole('button', { name: /^Edit / })
      .first()
      .click();
  }
  // The message has to be visible before the next phone saves; a click alone would leave the order
  // open.
  const save = async (phone: Page, news: string) => {
    await phone.getByRole('button', { name: /^Save/ }).last().click();
    await expect(phone.getByText(news)).toBeVisible();
  };
  const terms = (phone: Page) => phone.getByRole('dialog');
  await terms(one).getByLabel('Price', { exact: true }).fill('31000');
  await save(one, 'Service price updated successfully');
  await terms(other).getByLabel('Duration').fill('55');
  await save(other, 'Service price updated successfully');

  // Again both forms are opened first, so the second doesn't know the new Instagram name when it
  // is saved.
  for (const phone of [one, other]) {
    await chooseTab(phone, 'Business information');
  }
  await one.getByLabel('Instagram').fill('rojin.one');
  await save(one, 'Business information updated successfully');
  await other.getByLabel('Website').fill('https://rojin.example');
  await save(other, 'Business information updated successfully');

  const { send, signIn } = createClient(() => backend);
  const path = '/api/panel/business/get-finished-business-id';
  const business = await send('POST', path, { id: CLOTHES }, await signIn(OWNER));
  expect(business).toMatchObject({ instagram: 'rojin.one', website: 'https://rojin.example' });
  expect(business.prices[0]).toMatchObject({ price: 31000, duration_minutes: 55 });
});
