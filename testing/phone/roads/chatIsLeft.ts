import assert from 'node:assert';

import { NEWCOMER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { ask } from '../backend';
import { device } from '../device';
import { pressInAlert } from '../native/alerts';
import { page } from '../page';
import { settle, startApp } from '../phone';
import { placeInWindow } from '../tree';
import { hear, press, see } from './steps';

const { aiAssistant: words, mobileNav } = ku;
await startApp({ person: NEWCOMER, language: 'ku' });
await press(mobileNav.ai);

// The question for the microphone takes the finger off the button, the answer "never" doesn't.
device.answers.audio = 'denied';
await press(words.voiceInput);
await see(words.voicePermissionDenied);
device.answers.audio = 'blocked';
await press(words.voiceInput);
await see(words.voicePermissionSettings);
await press(words.voiceInput);
await see(words.voicePermissionSettings);
await press(words.voiceOpenSettings);
await hear(/^OPEN .*settings/i);

// The answer comes while the user looks at something else.
const send = async (question: string) => {
  await page.getByRole('textbox').first().fill(question);
  await page.keyboard.press();
};
await ask('/control/faults', { path: '/assistant/message', kind: 'slow', ms: 2500, times: 1 });
await send('پیتزا بۆ چوار کەس');
await press(mobileNav.profile);
await see(ku.auth.logout);
await press(mobileNav.ai);
await see('پیتزا بۆ چوار کەس');
await page.getByRole('button', { name: words.chooseOptions }).first().waitFor();

// The list stays where the finger is.
await send('cook dolma');
await press(words.recipeGroups.all);
const add = page.getByRole('button', { name: new RegExp(`^${words.add}: `) });
async function placeOf() {
  await settle();
  return Math.round(placeInWindow(await add.nth(1).waitFor()).y);
}
await add.nth(1).click();
const before = await placeOf();
await pressInAlert(words.addToCart);
await see(words.addedToCart);
assert.equal(await placeOf(), before);

const latest = page.getByText(words.scrollToBottom);
assert.equal(await latest.isVisible(), false);
await page.mouse.wheel(0, 4000);
await latest.click();
assert.equal(await latest.isVisible(), false);
