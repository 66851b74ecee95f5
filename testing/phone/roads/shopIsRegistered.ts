import assert from 'node:assert';

import { NEWCOMER } from '../../../e2e/people';
import { en } from '../../../src/i18n/dictionaries/en';
import { startApp } from '../phone';
import { addPhoto, describeShop, saveStep } from '../registration';
import { see, sent } from './steps';

await startApp({ person: NEWCOMER, language: 'en' });
await describeShop();
for (const step of ['workSamples', 'gallery', 'docs'] as const) {
  await addPhoto(step, 'Bread');
  await saveStep();
}
await see(en.registerBusinessForm.completion.title);
const photos = JSON.stringify(await sent('/panel/business/add')).match(/photo-\d/g);
assert.deepEqual(photos, ['photo-1', 'photo-2', 'photo-3', 'photo-4']);
