import assert from 'node:assert';

import { NEWCOMER } from '../../../e2e/people';
import { en } from '../../../src/i18n/dictionaries/en';
import { device } from '../device';
import { page } from '../page';
import { startApp } from '../phone';
import { press, reach, see, sent } from './steps';

const { buttons, ...words } = en.registerBusinessForm;
const field = ({ label }: { label: string }) =>
  page.getByRole('textbox', { name: new RegExp(`^${label}( [*(]|$)`) }).first();

await startApp({ person: NEWCOMER, language: 'en' });
await press(en.mobileNav.profile);
const register = page.getByRole('button', { name: en.userPanel.registerBusinessCTA.cta }).first();
await reach(register);
await register.click();

const { name, mobile, description, banner } = words.placeInfo.fields;
await field(name).fill('Nan Bakery');
await field(mobile).fill('٠٧٥٠٠٠٠٠٠٠١');
await field(description).fill('Warm bread from six in the morning.');
await press(banner.uploadBtn);
await see(banner.changeBtn);
await press(buttons.next);

await see(words.selectCategories.title);
await page.getByRole('checkbox').first().click();
await press(buttons.next);

await see(words.address.title);
await press(words.address.useCurrentLocation);
for (const list of ['province', 'city'] as const) {
  await press(new RegExp(`^${words.address.fields[list].label}`));
  await press('Duhok');
}
await field(words.address.fields.address).fill('Nohadra Street 12');
await press(buttons.next);

await addPhotos(words.workSamples, words.workSamples.fields.image.cta);
await addPhotos(words.gallery, words.gallery.fields.image.cta);
await addPhotos(words.docs, words.docs.fields.file.cta);
await see(words.completion.title);
const photos = JSON.stringify(await sent('/panel/business/add')).match(/photo-\d/g);
assert.deepEqual(photos, ['photo-1', 'photo-2', 'photo-3', 'photo-4']);

/** Leaves the picker once without a choice, and then picks a photo. */
async function addPhotos({ title, fields }: typeof words.docs | typeof words.gallery, cta: string) {
  await see(title);
  device.picks.push(null);
  await press(cta);
  await press(cta);
  await field(fields.title).fill('Bread');
  await press(buttons.add);
  await page
    .getByRole('button', { name: / Bread$/ })
    .first()
    .waitFor();
  await press(buttons.next);
}
