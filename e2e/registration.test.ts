/*
 * Fills in the registration of a business as a new owner, and changes a registered one as its
 * owner. The new owner goes through a wizard whose steps are saved one by one, while the
 * registered business opens in tabs. formIn finds controls by the dictionary texts of one
 * language, so a form has to be made anew when the app changes its language. Many requests fail on
 * purpose; reveal and insist repeat a step until it works, while plain clicks are kept for places
 * where one press has to do.
 */
import type { Locator, Page, Route } from '@playwright/test';

import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { carryOut, expect, test } from './app';
import { openRoute } from './openRoute';
import { NEWCOMER, OWNER } from './people';
import { BAKERY, chooseTab, openRegistration, saveSteps } from './registrationSteps';

/** A shop that takes bookings. */
const DRESSES = 126;
/**
 * Serves as every photo and paper in these tests. The path counts from the folder that the tests
 * are started in.
 */
const PHOTO = 'src/assets/brand/icon.png';

type Language = 'en' | 'ar' | 'ku';

test('a new owner registers a bakery over a bad line, is refused, mends it, and is listed', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  // Set after the app has opened, and left in place until the papers are sent: one request in four
  // fails, whichever it is. That is why the steps below go through insist and reveal.
  backend.faults.add({ path: '/*', kind: 'fail', every: 4 });
  let form = await openWizard(page, 'en');

  await form.fill('placeInfo.fields.name.label', 'Nan Bakery');
  await page.keyboard.press('Enter');
  // Enter in one field leads on to the next.
  await expect(form.field('placeInfo.fields.mobile.label')).toBeFocused();
  // Arabic digits, as an Iraqi keyboard types them.
  await form.fill('placeInfo.fields.mobile.label', '٠٧٥٠٠٠٠٠٠٠١');
  await expect(form.field('placeInfo.fields.mobile.label')).toHaveValue('07500000001');
  await form.pickPhoto(form.button('placeInfo.fields.banner.uploadBtn'));
  // The description is still empty, so this press must not leave the step.
  await form.next();
  await expect(page.getByText('Description is required')).toBeVisible();

  // What was typed or picked is still there after the app was closed, in another language too.
  await form.closeApp('ar');
  form = await openWizard(page, 'ar');
  await expect(form.field('placeInfo.fields.name.label')).toHaveValue('Nan Bakery');
  await form.fill('placeInfo.fields.description.label', 'Warm bread from six in the morning.');
  await form.insist('categories');
  // The banner was picked before the app was closed and is not picked again, so its path shows
  // that the photo outlived the reload and was uploaded.
  expect(backend.state.businesses.at(-1)!.banner).toMatch(/^uploads/);

  await form.reveal(page.getByRole('checkbox').first());
  await page.getByRole('checkbox').first().click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await form.insist('address');

  await form.choose('province', 'دهوك');
  await form.choose('city', 'دهوك');
  await form.fill('address.fields.address.label', 'Nohadra Street 12');
  // A click inside the frame of the map puts the shop there. The position is fixed, so each run
  // picks the same spot of the frame.
  await page.locator('iframe').click({ position: { x: 120, y: 90 } });
  // The map hasn't named the place yet.
  const sent = page.waitForRequest('**/panel/business/add');
  // The wait for the request above began before this press. It takes the first one sent, even if
  // that one fails and insist presses again.
  await form.insist('samples');
  expect((await sent).postDataJSON().map_address_ar).not.toBe('');

  await form.addPhoto('workSamples', 'Samoon');
  await form.closeApp('ku');
  form = await openWizard(page, 'ku');
  // The wizard opens at the step where it was left, and the sample that was added before is still
  // listed.
  await expect(form.heading('samples')).toBeVisible();
  await expect(page.getByRole('button', { name: / Samoon$/ })).toHaveCount(2);
  await form.addPhoto('workSamples', 'Kulera');
  await form.insist('gallery');
  await form.addPhoto('gallery', 'The oven');
  await form.insist('documents');
  await form.addPhoto('docs', 'Licence');
  await form.insist('completion');

  // The refusal comes from outside the app, as the answer of whoever checks the papers would.
  await review(backend.url, { status: 'rejected', reason: 'The licence is cut off.' });
  await openRoute('BusinessManagement', { screen: 'Dashboard' })(page);
  const resubmit = page.getByRole('button', { name: ku.dashboard.editAndResubmit });
  await form.reveal(resubmit);
  await resubmit.click();
  await form.reveal(form.heading('documents'));
  await expect(page.getByText('The licence is cut off.').last()).toBeVisible();
  // Sending the same papers again brings up a question first. It is cancelled here, and a new
  // paper is added before the second try.
  await form.button('buttons.sendAgain').click();
  await expect(page.getByText(form.say('docs.untouched'))).toBeVisible();
  await page.getByRole('button', { name: ku.common.cancel }).click();
  await form.addPhoto('docs', 'The whole licence');
  await form.insist('completion', 'buttons.sendAgain');
  // Nobody's papers stay on the device once they are sent.
  const countKept = async () => (await (await caches.open('unsent')).keys()).length;
  await expect.poll(() => page.evaluate(countKept)).toBe(0);

  // The profile, where the owner has been before, knows of the business now.
  backend.faults.clear();
  // The faults are gone by now, so one plain click has to be enough.
  await form.button('completion.ctaDashboard').click();
  await expect(page.getByRole('button', { name: ku.navigation.businessManagement })).toBeVisible();
  // Each of the two tabs that were visited has a bar of its own. There are no other tabs behind them.
  const profile = { name: ku.mobileNav.profile, includeHidden: true };
  await expect(page.getByRole('tab', profile)).toHaveCount(2);

  await review(backend.url, { status: 'approved' });
  // The last proof is the customers' side: once approved, the business is found by a search for
  // its name.
  const params = { search: 'Nan Bakery' };
  await openRoute('Main', { screen: 'BusinessesTab', params })(page);
  await expect(page.getByRole('button', { name: /Nan Bakery/ }).first()).toBeVisible();
});

test('whoever goes back a few steps goes on from there, and the shop stays where it is', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  await saveSteps(page, BAKERY);
  // An empty form over a registration that didn't load would overwrite it.
  for (const kind of ['html', 'fail'] as const) {
    // No number of times is given, so each repeat by the app fails as well until the faults are
    // cleared. The first kind answers with a web page in place of data.
    backend.faults.add({ path: '/panel/business/get-open-business', kind });
    await openRegistration()(page);
    await expect(page.getByText('Failed to load data')).toBeVisible();
    await expect(page.getByRole('textbox')).toHaveCount(0);
    backend.faults.clear();
  }
  const form = await openWizard(page, 'en');
  // Goes back from the papers to the categories: five headings are checked, but Previous is
  // pressed four times, as the last one is where the way forward begins.
  for (const step of ['documents', 'gallery', 'samples', 'address', 'categories']) {
    await expect(form.heading(step)).toBeVisible();
    if (step !== 'categories') await form.button('buttons.previous').click();
  }
  await form.next();
  await expect(form.heading('address')).toBeVisible();

  // Collects the requests for the name of a place, from before the location is asked for. The list
  // has to stay empty to the end, since the shop didn't move.
  const geocoder: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/geocoder/')) geocoder.push(request.url());
  });
  await form.button('address.useCurrentLocation').click();
  // This browser doesn't tell, which leaves the shop where it is.
  await expect(page.getByText(en.map.locationRefusedText)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  const sent = page.waitForRequest('**/panel/business/add');
  await form.next();
  // The third saved step is the address. Its map_address has to come back as detected_address and
  // the other values under their own names; further fields in the request are allowed.
  const { map_address: detected_address, ...place } = BAKERY[2]!;
  expect((await sent).postDataJSON()).toMatchObject({ ...place, detected_address });
  await expect(form.heading('samples')).toBeVisible();
  await expect(page.getByText('4 / 7')).toBeVisible();
  // The samples are the fourth of seven steps. Three of the six steps before completion are done,
  // which makes 50.
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '50');
  expect(geocoder).toEqual([]);
});

test('a step that arrives is saved, also when its answer is lost', async ({ page, openApp }) => {
  await openApp({ phone: NEWCOMER });
  await saveSteps(page, BAKERY.slice(0, 1));
  const form = await openWizard(page, 'en');
  const loseAnswer = async (route: Route) => {
    // The order matters: the request is carried out first, and then the page is told that the line
    // broke. Aborting first would lose the step itself and not just the answer.
    await carryOut(route);
    await route.abort();
  };
  // Only the first request is treated so. A repeat gets through, and the page has to go on without
  // an error.
  await page.route('**/panel/business/add', loseAnswer, { times: 1 });
  await form.next();
  await expect(form.heading('address')).toBeVisible();
  await expect(page.getByText('Error saving selected services.')).toHaveCount(0);
});

test('an owner changes a business, and a refused photo stays in its form', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openRegistration(DRESSES)(page);
  const form = formIn(page, 'en');
  const tab = (name: string) => page.getByRole('radio', { name });

  // The bin drops the new banner, and only a second time the stored one.
  const change = form.button('placeInfo.fields.banner.changeBtn');
  const remove = page.getByRole('button', { name: 'Delete', exact: true });
  // Counts the requests to delete a stored banner. It stays at 0 while the bin only drops a photo
  // that was not saved.
  const asked = () => backend.requests.filter(({ path }) => path.endsWith('/delete-banner')).length;
  await form.pickPhoto(form.button('placeInfo.fields.banner.uploadBtn'));
  // This banner is now the stored one. The photo picked next is not saved, and the first press of
  // the bin has to bring back the stored one without asking the server.
  await page.getByRole('button', { name: 'Save changes' }).click();
  await form.pickPhoto(change);
  await remove.click();
  await expect(change).toBeVisible();
  expect(asked()).toBe(0);
  await remove.click();
  await expect(form.button('placeInfo.fields.banner.uploadBtn')).toBeVisible();
  expect(asked()).toBeGreaterThan(0);

  // Typed but not saved. The name is left like this while the gallery is used, and is looked for
  // again at the end.
  await form.fill('placeInfo.fields.name.label', 'Rojin Dresses');
  await tab('Business gallery').click();
  await form.pickPhoto(page.getByRole('button', { name: /Click to upload image$/ }));
  await form.fill('gallery.fields.title.label', 'New window');
  // Long enough to be cut: as JSON the body has 314 characters, and the page shows the first 120,
  // which are 12 of the opening and 108 times x. The exact match below fails if more is shown.
  const body = { message: 'x'.repeat(300) };
  backend.faults.add({ path: '/panel/business/gallery/add', kind: 'reply', status: 422, body });
  await form.button('buttons.add').click();
  await expect(page.getByText('Error saving image')).toBeVisible();
  const said = JSON.stringify(body).slice(0, 120);
  await expect(page.getByText(`server 422: ${said}`, { exact: true })).toBeVisible();
  backend.faults.clear();
  // Who is done adds what stands in the form as well.
  await page.getByRole('button', { name: 'Done', exact: true }).click();
  await expect(page.getByText('Gallery completed')).toBeVisible();
  // One entry and not two: the refused attempt has left nothing in the list.
  await expect(page.getByRole('button', { name: 'Edit New window' })).toHaveCount(1);
  await expect(form.field('gallery.fields.title.label')).toHaveValue('');

  // A window that was cancelled leaves nothing behind.
  await page.getByRole('button', { name: 'Edit New window' }).click();
  // The locator is looked up at each use, so it fits the first window and the one opened after it.
  const sheet = page.getByRole('dialog');
  await sheet.getByLabel('Title').fill('Old window');
  await sheet.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Edit New window' }).click();
  await expect(sheet.getByLabel('Title')).toHaveValue('New window');
  await sheet.getByRole('button', { name: 'Cancel' }).click();

  // The name that was typed in another tab waits there.
  await chooseTab(page, 'Business information');
  await expect(form.field('placeInfo.fields.name.label')).toHaveValue('Rojin Dresses');
  await expect(page.getByText('Not saved yet: Business name')).toBeVisible();
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(page.getByText('Business information updated successfully')).toBeVisible();
  await expect(tab('Service pricing')).toBeHidden();
});

test('an owner adds a service, and somebody who gives it', async ({ page, openApp }) => {
  await openApp({ phone: OWNER });
  await openRegistration(DRESSES)(page);
  const form = formIn(page, 'en');
  await page.getByRole('radio', { name: 'Service pricing' }).click();
  // The form is empty, and one press has to name both missing values, not just the first.
  await form.button('buttons.add').click();
  await expect(page.getByText('Service name is required')).toBeVisible();
  await expect(page.getByText('Category is required')).toBeVisible();
  await page.getByRole('button', { name: /^Category/ }).click();
  await page.getByRole('dialog').getByRole('radio').first().click();
  await form.fill('pricing.fields.name.label', 'Hemming');
  // 25000 in Arabic digits. The discount of 30000 is above it and refused, and 15000 is accepted,
  // which also shows that the digits were read as a number.
  await form.fill('pricing.fields.price.label', '٢٥٠٠٠');
  await form.fill('pricing.fields.discount.label', '30000');
  await form.button('buttons.add').click();
  await expect(page.getByText('The discounted price has to be below the price')).toBeVisible();
  await form.fill('pricing.fields.discount.label', '15000');
  await form.button('buttons.add').click();
  await expect(page.getByRole('button', { name: 'Edit Hemming' })).toBeVisible();
  await expect(page.getByText('15,000 IQD')).toBeVisible();
  // A late tap can't call the emptied form wrong.
  await expect(form.button('buttons.add')).toBeDisabled();
  await page.getByRole('button', { name: 'Edit Hemming' }).click();
  await page.getByRole('dialog').getByLabel('Discounted price').fill('13500');
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('13,500 IQD')).toBeVisible();
  // The window has to be gone before the button in the list behind it is pressed.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: /^Hemming: .* disable this service/ }).click();
  // The question names the service that is about to be switched off, and nothing changes before
  // the yes.
  await expect(page.getByRole('alert')).toContainText('Hemming');
  await form.button('buttons.yes').click();
  await expect(page.getByText('Service status updated successfully.')).toBeVisible();

  await page.getByRole('radio', { name: 'Team members' }).click();
  await form.fill('employees.fields.name.label', 'Shilan');
  await page.getByRole('button', { name: /^Services/ }).click();
  // The service added above is the one chosen here, so this part can't run without the first.
  await page.getByRole('checkbox', { name: 'Hemming' }).click();
  await form.button('buttons.confirm').click();
  await form.button('buttons.add').click();
  await expect(page.getByRole('button', { name: 'Edit Shilan' })).toBeVisible();
  await page.getByRole('button', { name: /deactivate this employee/ }).click();
  await form.button('buttons.yes').click();
  await expect(page.getByText('Employee is inactive')).toBeVisible();
  // An inactive employee can still be edited: the new name is saved after the deactivation.
  await page.getByRole('button', { name: 'Edit Shilan' }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('Shilan Omer');
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('button', { name: 'Edit Shilan Omer' })).toBeVisible();
});

test('an owner changes the photos of a business, its categories and its address', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: OWNER });
  await openRegistration(DRESSES)(page);
  const form = formIn(page, 'en');
  const tab = (name: string) => chooseTab(page, name);
  const sheet = page.getByRole('dialog');
  const card = (name: string) => page.getByRole('button', { name: `Edit ${name}`, exact: true });

  // Both lists go through the same round of adding, renaming and deleting. Their texts lie under
  // the same keys, so "gallery" leads to gallery.fields.title.label and gallery.toastDeleted.
  for (const [name, list] of [
    ['Work samples', 'workSamples'],
    ['Business gallery', 'gallery'],
  ] as const) {
    await tab(name);
    await form.pickPhoto(page.getByRole('button', { name: form.say(`${list}.fields.image.cta`) }));
    await form.fill(`${list}.fields.title.label`, 'A dress');
    await form.button('buttons.add').click();
    await card('A dress').click();
    await sheet.getByRole('textbox').first().fill('A red dress');
    await sheet.getByRole('button', { name: 'Save' }).click();
    await expect(sheet).toHaveCount(0);
    // One card under the new name shows that saving replaced the entry and added no second one.
    await expect(card('A red dress')).toHaveCount(1);
    await page.getByRole('button', { name: 'Delete A red dress' }).click();
    await form.button('buttons.yes').click();
    await expect(page.getByText(form.say(`${list}.toastDeleted`))).toBeVisible();
    await expect(card('A red dress')).toHaveCount(0);
  }

  const save = page.getByRole('button', { name: 'Save changes' });
  await tab('Your services');
  // Ticks the first category that is still free, so there is a change to save whatever was chosen
  // before.
  await page.getByRole('checkbox', { checked: false }).first().click();
  await save.click();
  await expect(page.getByText('Categories saved successfully')).toBeVisible();
  await tab('Business address');
  await form.fill('address.fields.address.label', 'Gulan Street 5');
  await save.click();
  await expect(page.getByText('Address saved successfully')).toBeVisible();
});

/**
 * Opens the registration that is under way, and returns once the progress bar can be seen. On a
 * bad line that can take several retries, which reveal makes. The language has to be the one the
 * app shows, or no text will be found.
 */
async function openWizard(page: Page, language: Language) {
  const form = formIn(page, language);
  await openRegistration()(page);
  await form.reveal(page.getByRole('progressbar'));
  return form;
}

/** The forms of a registration, by the names of their texts. */
function formIn(page: Page, language: Language) {
  // Follows a key with dots through the dictionary: "buttons.next" in "ku" gives
  // ku.registerBusinessForm.buttons.next. A wrong last part gives the text "undefined", which then
  // matches no control, and a wrong part before it throws.
  const say = (key: string) => {
    let found: unknown = { en, ar, ku }[language].registerBusinessForm;
    for (const part of key.split('.')) found = (found as Record<string, unknown>)[part];
    return String(found);
  };
  // Screens behind the present one can hold the same text, so the first visible match is taken.
  const shown = (found: Locator) => found.filter({ visible: true }).first();
  const button = (key: string) => shown(page.getByRole('button', { name: say(key), exact: true }));
  const heading = (step: string) =>
    shown(page.getByRole('heading', { name: say(`steps.${step}`), exact: true }));
  // After the label the name may end, or go on with a space and a star or a bracket. "Price" would
  // match "Price *" and "Price (IQD)", but not "Price list".
  const field = (key: string) =>
    shown(page.getByRole('textbox', { name: new RegExp(`^${say(key)}( [*(]|$)`) }));
  const next = () => button('buttons.next').click();

  /** Tries again as long as something can't be loaded. */
  async function reveal(wanted: Locator) {
    const retry = page
      .getByRole('button', { name: { en, ar, ku }[language].common.retry })
      .filter({ visible: true });
    // The block is run again whenever something in it throws. The short limits keep a round brief:
    // a retry button that vanishes before the click costs two seconds and not the whole test.
    await expect(async () => {
      // It may have loaded by itself since, and then there is nothing to press.
      if (await retry.count()) await retry.first().click({ timeout: 2000 });
      await expect(wanted).toBeVisible({ timeout: 2000 });
    }).toPass();
  }

  async function pickPhoto(opener: Locator) {
    const chooser = page.waitForEvent('filechooser');
    await opener.click();
    await (await chooser).setFiles(PHOTO);
  }

  return {
    say,
    button,
    heading,
    field,
    next,
    reveal,
    pickPhoto,
    fill: (key: string, value: string) => field(key).fill(value),

    /** Presses the button again as long as the line fails. Nothing is typed again. */
    insist: (step: string, onwards = 'buttons.next') =>
      expect(async () => {
        // The step is looked for before the button is pressed, because the last press may have
        // worked after its round had ended. Another press would then act on the next step and go
        // past the one that is wanted.
        if (!(await heading(step).isVisible())) await button(onwards).click();
        await expect(heading(step)).toBeVisible({ timeout: 3000 });
      }).toPass(),

    async choose(select: 'province' | 'city', choice: string) {
      const option = page.getByRole('radio', { name: choice, exact: true });
      // The name of the field starts with its label, and what follows may be the present choice.
      // The options are loaded from the server and can fail, so they go through reveal.
      const name = new RegExp(`^${say(`address.fields.${select}.label`)}`);
      await page.getByRole('button', { name }).click();
      await reveal(option);
      await option.click();
    },

    async addPhoto(list: 'workSamples' | 'gallery' | 'docs', title: string) {
      // The texts for papers use "file" where the two photo lists use "image": "docs" gives
      // docs.fields.file.cta, and "gallery" gives gallery.fields.image.cta.
      const photo = list === 'docs' ? 'docs.fields.file' : `${list}.fields.image`;
      await pickPhoto(page.getByRole('button', { name: say(`${photo}.cta`) }));
      await field(`${list}.fields.title.label`).fill(title);
      await button('buttons.add').click();
      // An entry has two buttons whose names end with its title, one to edit and one to delete.
      // Waiting for both shows that the photo has arrived in the list, so titles within a list
      // have to differ.
      await expect(page.getByRole('button', { name: new RegExp(` ${title}$`) })).toHaveCount(2);
    },

    /** Closes the app, and opens it in another language. */
    async closeApp(next: Language) {
      // The language is stored before the reload, so that the app finds it when it starts again.
      // The tab is then taken by its position, as its name depends on the language.
      await page.evaluate((code) => localStorage.setItem('locale', code), next);
      await page.reload();
      await page.getByRole('tab').last().click();
    },
  };
}

/**
 * Gives the verdict on a registration by the control address of the backend. The word holds a
 * status, and for a refusal also the reason that the owner gets to read.
 */
const review = (url: string, word: object) =>
  fetch(`${url}/control/registration`, { method: 'POST', body: JSON.stringify(word) });
