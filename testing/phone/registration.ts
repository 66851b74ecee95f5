/** How somebody registers a shop, on the roads that lead there. */
import { en } from '../../src/i18n/dictionaries/en';
import { device } from './device';
import { pressInAlert } from './native/alerts';
import { page } from './page';
import { press, reach, see } from './roads/steps';

const { buttons, ...words } = en.registerBusinessForm;
const field = ({ label }: { label: string }) =>
  page.getByRole('textbox', { name: new RegExp(`^${label}( [*(]|$)`) }).first();

/** From the profile to the steps that take photos. */
export async function describeShop() {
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
  device.location = 'off';
  await press(words.address.useCurrentLocation);
  await pressInAlert(en.common.cancel);
  device.location = 'on';
  await press(words.address.useCurrentLocation);
  for (const list of ['province', 'city'] as const) {
    await press(new RegExp(`^${words.address.fields[list].label}`));
    await press('Duhok');
  }
  await field(words.address.fields.address).fill('Nohadra Street 12');
  await press(buttons.next);
}

export const saveStep = () => press(buttons.next);

const PHOTOS = {
  workSamples: words.workSamples.fields.image.cta,
  gallery: words.gallery.fields.image.cta,
  docs: words.docs.fields.file.cta,
};

/** Leaves the picker once without a choice, and then picks a photo. */
export async function addPhoto(step: keyof typeof PHOTOS, title: string) {
  await see(words[step].title);
  device.picks.push(null);
  await press(PHOTOS[step]);
  await press(PHOTOS[step]);
  await field(words[step].fields.title).fill(title);
  await press(buttons.add);
  await page
    .getByRole('button', { name: new RegExp(` ${title}$`) })
    .first()
    .waitFor();
}
