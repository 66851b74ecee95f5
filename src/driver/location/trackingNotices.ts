import { loadDictionary, textIn } from '@/i18n/i18n';
import { normalizeAppLanguage } from '@/i18n/languages';
import type { TrackingNotice } from '@/platform/backgroundLocation';
import { keyValueStore } from '@/platform/keyValueStore';

/**
 * What the phone says for as long as it tells the app where the driver is, in the language that the
 * driver has chosen for the app.
 */
export async function pickNotification(): Promise<TrackingNotice> {
  const language = await readLanguage().catch(() => 'en');
  await loadDictionary(language);
  const text = textIn(language);
  return { title: text('delivery.trackingTitle'), body: text('delivery.trackingBody') };
}

const readLanguage = async () =>
  normalizeAppLanguage(
    (await keyValueStore.get('locale')) || (await keyValueStore.get('language')),
  );
