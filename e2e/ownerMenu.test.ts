/*
 * Plays an owner who edits a menu's items and settings, and checks what survives refusals, slow or
 * lost answers, a covered form and a reload. The tests open the owner panel on a business, arm a
 * backend fault where one is wanted, act through the forms, and read the result from the page,
 * from recorded requests or as a customer in a second page. A fault must be armed before the press
 * that sends the request, and the wait for a file chooser must start before the press that opens
 * it.
 */
import type { Page } from '@playwright/test';

import { expect, holdAnswers, openApp as openPage, test } from './app';
import { deviceNotifications, remindOfCart } from './deviceNotifications';
import { openDolma, openMenu } from './openOwnerPanel';
import { openRoute } from './openRoute';
import { NEWCOMER, OWNER } from './people';

const GRILL = 101;
const CLOTHES = 126;
/**
 * Playwright resolves a relative path against the working directory, so the tests have to be
 * started from the folder that holds src.
 */
const PHOTO = 'src/assets/brand/icon.png';

/** In the sheet that has come up; the list behind the form has such buttons too. */
const choose = (page: Page, name: string) =>
  page.getByRole('dialog').last().getByRole('radio', { name }).click();

/**
 * Waits for a message and closes it, so that it doesn't cover the next step. The last match is
 * taken because the same words can stand on the page more than once.
 */
const acknowledge = async (page: Page, message: string) => {
  await expect(page.getByText(message).last()).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
};

test('a customer sees at once what an owner adds, prices and hides', async ({
  page,
  openApp,
  backend,
  browser,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, CLOTHES, 'Items');
  await page.getByRole('button', { name: 'Add Item' }).click();
  const form = page.getByRole('dialog', { name: 'Add Product' });
  await form.getByLabel('Product name (EN) *').fill('Shirin coat');
  // Arabic-Indic digits with the Arabic thousands separator: this is 55,000, the price the
  // customer is shown further down.
  await form.getByLabel('Price *').fill('٥٥٬٠٠٠');
  await form.getByRole('button', { name: /^Category/ }).click();
  await choose(page, 'Tops');
  for (const name of ['Upload Image', 'Add more images']) {
    // Not awaited yet: the event fires during the click, and a wait that began after it would miss
    // it.
    const chooser = page.waitForEvent('filechooser');
    await form.getByRole('button', { name }).click();
    await (await chooser).setFiles(PHOTO);
  }
  await form.getByRole('button', { name: 'Show variants' }).click();
  // Two sizes and two colours give 2 × 2 = 4 variants. The names must match exactly, as a single
  // letter such as S is part of many other labels.
  for (const name of ['S', 'M', 'Black', 'Red']) {
    await form.getByRole('checkbox', { name, exact: true }).first().click();
  }
  await form.getByRole('button', { name: 'Generate variants' }).click();
  await expect(form.getByText('4 variants · 2 sizes · 2 colors')).toBeAttached();

  // The second variant doesn't get through, and the app is ended. Nobody buys the coat without it.
  const path = '/panel/business/menu/items/*';
  const refusal = { method: 'POST', path, kind: 'fail', status: 422 } as const;
  // One matching POST passes, the second is refused, and then the fault is used up, so the later
  // save from the edit form gets through.
  backend.faults.add({ ...refusal, every: 2, times: 1 });
  await form.getByRole('button', { name: 'Add Item' }).click();
  await acknowledge(page, 'Customers don’t see this item until all of it is saved');
  // The reload throws away whatever the page held in memory, so the unsaved variants seen below
  // must have been kept somewhere that outlasts it.
  await page.reload();
  await openMenu(page, CLOTHES, 'Items');
  await page.getByRole('button', { name: /Tops \d/ }).click();
  // Nobody puts it on sale like this by mistake.
  await page.getByRole('button', { name: 'Show: Shirin coat' }).click();
  // Pressing Show has opened the form with the unsaved rest instead of putting the coat on sale.
  const rest = page.getByRole('dialog', { name: 'Edit Product' });
  await expect(rest.getByText('Not saved yet: Variants')).toBeVisible();
  await expect(rest.getByText('4 variants · 2 sizes · 2 colors')).toBeAttached();
  await rest.getByRole('button', { name: 'Save Changes' }).click();
  await expect(rest).toBeHidden();

  const coat = /Shirin coat/;
  // Looks at the menu as a customer. browser.newPage brings its own context, so nothing is shared
  // with the owner's session. The summer dress is awaited because it proves that the search has
  // results; without it, a missing coat could just mean an empty list. The caller closes the page.
  const look = async () => {
    const customer = await browser.newPage();
    const device = await deviceNotifications(customer);
    await openPage(customer, backend, { phone: NEWCOMER });
    await device.tap(remindOfCart(CLOTHES));
    await customer.getByRole('textbox').first().fill('Shirin');
    await expect(
      customer.getByRole('button', { name: /Shirin summer dress/ }).first(),
    ).toBeVisible();
    return customer;
  };
  const before = await look();
  await expect(before.getByRole('button', { name: coat }).first()).toBeVisible();
  await expect(before.getByText('55,000 IQD').first()).toBeVisible();
  await before.close();

  await page.getByPlaceholder('Search by name or barcode').fill('shirin coat');
  // Exactly one: finishing the interrupted save must complete the first coat, not add a second.
  await expect(page.getByRole('button', { name: /^Edit: Shirin coat/ })).toHaveCount(1);
  await page.getByRole('button', { name: 'Hide: Shirin coat' }).click();
  await page.getByRole('radio', { name: 'Hidden' }).click();
  await expect(page.getByText('Shirin coat')).toBeVisible();
  await page.getByRole('radio', { name: 'Items' }).click();
  await expect(page.getByRole('button', { name: 'Show: Shirin coat' })).toBeVisible();
  const after = await look();
  await expect(after.getByRole('button', { name: coat })).toHaveCount(0);
  await after.close();
});

test('what the server refuses is taken back, and nothing is lost', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  await page.getByRole('button', { name: /From the pot \d/ }).click();
  const items = '/panel/business/menu/items/*';
  backend.faults.add({ path: items, kind: 'fail', status: 422, times: 1 });
  // Keeps the answers back until release is called, so that the state in between, "Being
  // hidden...", lasts long enough to be seen.
  const release = await holdAnswers(page, items);
  await page.getByRole('button', { name: 'Hide: Quzi' }).click();
  await expect(page.getByText('Being hidden...')).toBeVisible();
  // The owner hears of it wherever they are by then.
  await page.getByRole('radio', { name: 'Settings' }).click();
  release();
  await expect(page.getByText('Quzi', { exact: true })).toBeVisible();
  await acknowledge(page, 'Error saving');
  await page.getByRole('radio', { name: 'Items' }).click();
  // The button is named after what it would do: Hide stands on a dish that customers can see, so
  // the refused change has been undone.
  await expect(page.getByRole('button', { name: 'Hide: Quzi' })).toBeVisible();

  // A page in place of an answer has deleted nothing, whatever its status.
  backend.faults.add({ path: items, kind: 'html', status: 404, times: 2 });
  await page.getByRole('button', { name: 'Delete: Quzi' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await acknowledge(page, 'This may have arrived all the same');
  await expect(page.getByRole('button', { name: 'Edit: Quzi' })).toBeAttached();
  // The question is still open behind the message, so the same button serves for another try,
  // which now succeeds.
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Edit: Quzi' })).toHaveCount(0);

  // A price that can be read in two ways stops the save.
  await page.getByRole('button', { name: 'Edit: Dolma' }).click();
  const form = page.getByRole('dialog', { name: 'Edit Item' });
  // Could mean eight and a half or an unfinished 8,5xx, so the form rejects it rather than choose.
  await form.getByLabel('Price *').fill('8,5');
  await form.getByRole('button', { name: 'Save Changes' }).click();
  await acknowledge(page, 'Please enter a valid price');
  // Back is pressed by mistake.
  await form.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Edit: Dolma' }).click();
  // The draft comes back just as it was typed, though it was never valid.
  await expect(form.getByLabel('Price *')).toHaveValue('8,5');
  await expect(form.getByText('Not saved yet: Price')).toBeVisible();
  // A point followed by three digits is taken as a thousands separator: 8.500 is saved as 8500 and
  // shown as 8,500 IQD.
  await form.getByLabel('Price *').fill('8.500');
  await form.getByRole('button', { name: 'Save Changes' }).click();
  await expect(form).toBeHidden();
  await expect(page.getByText('8,500 IQD')).toBeVisible();
});

test('a price that is mended while its dish is being hidden stays, and customers don’t see the dish', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  await page.getByRole('button', { name: /From the pot \d/ }).click();
  const path = '/panel/business/menu/items/*';
  // Holds up a single PUT, the one that hides the dish. The price is then saved while that request
  // is still under way, and neither change may overwrite the other.
  backend.faults.add({ method: 'PUT', path, kind: 'slow', ms: 3000, times: 1 });
  await page.getByRole('button', { name: 'Hide: Dolma' }).click();
  await page.getByRole('button', { name: 'Edit: Dolma' }).click();
  const form = page.getByRole('dialog', { name: 'Edit Item' });
  await form.getByLabel('Price *').fill('9500');
  await form.getByRole('button', { name: 'Save Changes' }).click();
  await expect(form).toBeHidden();
  // This list comes from the server.
  await page.getByRole('radio', { name: 'Hidden' }).click();
  // Standing in this list shows that the hiding held, and the new price beside it shows that the
  // later save did too.
  await expect(page.getByText('Dolma')).toBeVisible();
  await expect(page.getByText('9,500 IQD')).toBeVisible();
});

test('a change whose answer gets lost is no failure, and is there once', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  await page.getByRole('button', { name: /From the pot \d/ }).click();
  // Arms one lost answer for one method, right before the action that uses it, so that the other
  // requests of the test aren't touched.
  const lose = (method: string) =>
    backend.faults.add({ path: '/panel/business/menu/items*', method, kind: 'lost', times: 1 });
  lose('PUT');
  await page.getByRole('button', { name: 'Hide: Dolma' }).click();
  lose('DELETE');
  await page.getByRole('button', { name: 'Delete: Quzi' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Edit: Quzi' })).toHaveCount(0);

  lose('POST');
  await page.getByRole('button', { name: 'Add Item' }).click();
  const form = page.getByRole('dialog', { name: 'Add Item' });
  await form.getByLabel('Name (EN) *').fill('Lentil soup of the day');
  await form.getByLabel('Price *').fill('3000');
  await form.getByRole('button', { name: /^Category/ }).click();
  await choose(page, 'From the pot');
  await form.getByRole('button', { name: 'Add Item' }).click();
  await expect(form).toBeHidden();
  // Adding again after the lost answer would leave two soups here.
  await expect(page.getByRole('button', { name: /Edit: Lentil soup of/ })).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Show: Dolma' })).toBeVisible();
});

test('the form says what a variant lacks, and asks before it drops anything', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  const form = await openDolma(page);
  const hint = form.getByText('The lowest price of the variants');
  await form.getByRole('switch', { name: 'Has Variants' }).click();
  // With no variant priced yet there is no lowest price to speak of, so the hint is absent until
  // the variant's own field, the last one, is filled.
  await expect(hint).toHaveCount(0);
  await form.getByLabel('Price *').last().fill('5000');
  await expect(hint).toBeAttached();
  // The dish's price follows its variants: with a single variant at 5000, the lowest is 5000.
  await expect(form.getByLabel('Price *').first()).toHaveValue('5000');
  await form.getByRole('button', { name: 'Save Changes' }).click();
  await acknowledge(page, 'Please enter a value or a label');

  // The form has unsaved input, so its Cancel brings up a question. The second Cancel answers that
  // question, and the form stays open with what was typed.
  await form.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Cancel' }).last().click();
  await form.getByLabel('Value').fill('Big');
  await form.getByRole('button', { name: 'Save Changes' }).click();
  await expect(form).toBeHidden();
  await page.getByRole('button', { name: 'Edit: Dolma' }).click();
  await expect(form.getByLabel('Value')).toHaveValue('Big');
  // Nothing has been changed since the form opened, so this time it closes without asking.
  await form.getByRole('button', { name: 'Cancel' }).click();
  await expect(form).toBeHidden();

  // Opens the dish, applies one change and saves. The form closing is the sign that the save was
  // accepted, so a confirmation that blocked it would fail here.
  const edit = async (change: () => Promise<void>) => {
    await page.getByRole('button', { name: 'Edit: Dolma' }).click();
    await change();
    await form.getByRole('button', { name: 'Save Changes' }).click();
    await expect(form).toBeHidden();
  };
  // These three edits build on one another: the first saves a second option, the next removes it,
  // and the last removes the whole variant.
  await edit(async () => {
    await form.getByRole('button', { name: 'More about this variant' }).click();
    await form.getByRole('button', { name: 'Add Option' }).click();
    await form.getByLabel('Value').last().fill('Spicy');
  });
  await edit(() => form.getByRole('button', { name: 'Remove option 2' }).click());
  await edit(() => form.getByRole('button', { name: /^Remove variant/ }).click());
});

test('a picture that is added comes into view, and stays where others are taken away', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  await page.getByRole('button', { name: 'Add Item' }).click();
  // A blob: address belongs to a file picked in the page, which keeps other images in the dialog
  // out of the count.
  const photos = page.getByRole('dialog').locator('img[src^="blob:"]');
  // Four files at once, then a single one: the count goes to 4 and then to 5.
  for (const count of [4, 5]) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Add more images' }).click();
    await (await chooser).setFiles(Array.from({ length: count === 4 ? 4 : 1 }, () => PHOTO));
    await expect(photos).toHaveCount(count);
  }
  await expect(photos.last()).toBeInViewport({ ratio: 1 });
  // nth counts from zero, so this removes the fourth of five. The last picture moves up a place
  // and must still be fully in sight.
  await page.getByRole('button', { name: 'Remove Image' }).nth(3).click();
  await expect(photos).toHaveCount(4);
  await expect(photos.last()).toBeInViewport({ ratio: 1 });
});

test('a save waits for photos that are still being made smaller', async ({
  page,
  openApp,
  browser,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  const form = await openDolma(page);
  // A screenshot of an empty page 2000 pixels wide serves as the photo, so no large file has to be
  // kept for it.
  const large = await browser.newPage({ viewport: { width: 2000, height: 100 } });
  const photo = { name: 'large.png', mimeType: 'image/png', buffer: await large.screenshot() };
  // Puts a gate in front of createImageBitmap: calls wait for a promise that resolves when the
  // returned function is called. It has to be in place before the file is picked. A handle is
  // returned because a function can't be passed out of the page by value.
  const release = await page.evaluateHandle(() => {
    const read = window.createImageBitmap;
    let end = () => {};
    const released = new Promise<void>((resolve) => (end = resolve));
    window.createImageBitmap = (file: ImageBitmapSource) => released.then(() => read(file));
    return end;
  });
  const chooser = page.waitForEvent('filechooser');
  await form.getByRole('button', { name: 'Add more images' }).click();
  await (await chooser).setFiles(photo);

  const save = form.getByRole('button', { name: 'Save Changes' });
  // While the photo is being worked on, the save button takes no presses.
  await expect(save).toHaveCSS('pointer-events', 'none');
  await release.evaluate((end) => end());
  await save.click();
  await expect(form).toBeHidden();
  // The saved body must hold exactly one image, the one picked. A save that went out too early
  // would lack it.
  const bodies = backend.requests.map(({ body }) => body);
  const images = [expect.objectContaining({ name: 'large.png' })];
  expect(bodies).toContainEqual(expect.objectContaining({ images }));
});

test('what was typed is there again after another screen covered it, and after the app was ended', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: OWNER });
  await openMenu(page, GRILL, 'Items');
  const add = page.getByRole('button', { name: 'Add Item' });
  await add.click();
  const name = page.getByLabel('Name (EN) *');
  await name.fill('Pacha');
  for (const picker of ['Upload Image', 'Add more images']) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: picker }).click();
    await (await chooser).setFiles(PHOTO);
  }
  const photos = page.getByRole('dialog').locator('img[src^="blob:"]');
  await expect(photos).toHaveCount(2);
  // A tapped message of a new order leads away.
  await openRoute('BusinessManagement', { screen: 'MenuOrders' })(page);
  // The form is really gone by now, so the name found after coming back was restored and isn't
  // just the old field uncovered.
  await expect(name).toHaveCount(0);
  await openRoute('BusinessManagement', { screen: 'MenuManagement' })(page);
  await expect(name).toHaveValue('Pacha');
  await page.reload();
  await openMenu(page, GRILL, 'Items');
  await add.click();
  await expect(name).toHaveValue('Pacha');
  // Blob addresses die with the page that made them, so after the reload both pictures must have
  // been rebuilt from something stored.
  await expect(photos).toHaveCount(2);
  for (const photo of await photos.all()) await expect(photo).toHaveJSProperty('complete', true);
  await expect(page.getByText('Remove image')).toBeVisible();

  // The first Discard belongs to the form, the second to the question it brings up. Afterwards the
  // form is there, but empty.
  await page.getByRole('button', { name: 'Discard' }).click();
  await page.getByRole('button', { name: 'Discard' }).last().click();
  await expect(name).toHaveValue('');
});

test('settings are typed, stay for a while, and are saved or dropped; unknown ones are not', async ({
  page,
  openApp,
  backend,
}) => {
  const path = '/panel/business/menu/settings';
  await openApp({ phone: OWNER });
  // A refusal can have any status.
  const body = { success: false, data: null };
  backend.faults.add({ path, kind: 'reply', body, times: 1 });
  await openMenu(page, GRILL, 'Settings');
  await expect(page.getByText('The settings could not be loaded')).toBeVisible();
  // Without loaded settings there is nothing to save, so no button offers to write unknown values
  // over the real ones.
  await expect(page.getByRole('button', { name: 'Save Settings' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Retry' }).click();

  await page.getByLabel('Friday: Opens').fill('10:30');
  await page.getByLabel('Delivery Price').first().fill('2,5');
  // Goes to another business and back, so the values typed for the grill have to outlive the
  // change.
  for (const id of [CLOTHES, GRILL]) {
    await page.getByRole('button', { name: 'Change business' }).click();
    await page.getByRole('button', { name: `#${id}` }).click();
  }
  // Back is pressed by mistake, and leads out of the panel.
  for (let screens = 2; screens; screens--)
    await page.getByRole('button', { name: 'Back' }).click();
  await openMenu(page, GRILL, 'Settings');
  // The switch saves at once and loads the settings again, in vain.
  backend.faults.add({ method: 'GET', path, kind: 'fail', times: 1 });
  // The fault is for GET alone: the switch's own save gets through, and just the loading after it
  // fails. The switch must still show its new state, and the typed opening time must remain.
  await page.getByRole('switch', { name: 'Menu is Active' }).click();
  await expect(page.getByRole('switch', { name: 'Menu is Inactive' })).toBeEnabled();
  await expect(page.getByLabel('Friday: Opens')).toHaveValue('10:30');
  await page.reload();
  await openMenu(page, GRILL, 'Settings');
  const unsaved = page.getByText('Not saved yet');
  // The switch isn't named here because it was saved at once; the two parts that were merely typed
  // are.
  await expect(unsaved).toHaveText('Not saved yet: Working Hours, Delivery Rules');
  // What is wrong comes into view.
  await page.getByLabel('Friday: Closes').fill('25');
  const save = page.getByRole('button', { name: 'Save Settings' });
  // Two mistakes stand in the form, the closing time 25 and the price 2,5 from before the reload.
  // The time is reported first, and the price once the time is mended.
  await save.click();
  await expect(page.getByText('Write times like 09:00')).toBeInViewport();
  await page.getByLabel('Friday: Closes').fill('23:00');
  await save.click();
  await expect(page.getByText('Please enter a valid amount')).toBeInViewport();
  // Arabic-Indic digits for 2500, which is what the field holds at the end of the test.
  await page.getByLabel('Delivery Price').first().fill('٢٥٠٠');
  await save.click();
  await acknowledge(page, 'Settings saved successfully');
  await expect(unsaved).toHaveCount(0);

  // Nothing goes out with a save that was only looked at once.
  await page.getByRole('radio', { name: 'USD' }).click();
  await expect(unsaved).toHaveText('Not saved yet: Currency');
  await save.click();
  // Changing the currency converts nothing: 27,200 IQD would turn into $27,200, so the save asks
  // first. The dot before IQD accepts any kind of space.
  await expect(page.getByText(/costs .*27,200.IQD now, and .*\$27,200 then/)).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await page.getByRole('button', { name: 'Discard' }).last().click();
  // Cancelling the question left the change unsaved, and discarding it brings the saved currency
  // back.
  await expect(page.getByRole('radio', { name: 'IQD' })).toBeChecked();

  // Without the first rule, small orders would be delivered for nothing.
  await page.getByRole('button', { name: 'Remove rule 1' }).click();
  await save.click();
  await expect(page.getByText('No rule says what delivery costs')).toContainText('0');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await page.getByRole('button', { name: 'Discard' }).last().click();

  // The business lends its picture to a menu without a banner.
  const removal = page.getByRole('button', { name: 'Remove banner' });
  await expect(page.getByText('This picture comes from your business')).toBeVisible();
  // The borrowed picture isn't the menu's own banner, so there is nothing to remove yet.
  await expect(removal).toHaveCount(0);
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload Banner' }).click();
  await (await chooser).setFiles(PHOTO);
  // The button appears once the menu has a banner of its own, so the save waits until the picked
  // file has been taken in.
  await removal.waitFor();
  await save.click();
  await acknowledge(page, 'Settings saved successfully');
  await removal.click();
  await save.click();
  await acknowledge(page, 'Settings saved successfully');
  // With its own banner removed and saved, the menu falls back to the picture of the business.
  await expect(page.getByText('This picture comes from your business')).toBeVisible();

  // Choosing the business again opens its settings afresh. The time, the price and the inactive
  // menu must have come through the saves and discards in between.
  await page.getByRole('button', { name: 'Change business' }).click();
  await page.getByRole('button', { name: `#${GRILL}` }).click();
  await page.getByRole('radio', { name: 'Settings' }).click();
  await expect(page.getByLabel('Friday: Opens')).toHaveValue('10:30');
  await expect(page.getByLabel('Delivery Price').first()).toHaveValue('2500');
  await expect(page.getByRole('switch', { name: 'Menu is Inactive' })).toBeVisible();
});
