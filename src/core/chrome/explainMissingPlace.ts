import type { TextLookup } from '@/i18n/i18n';
import { mayLocate } from '@/platform/location';

import { offerSettings } from './offerSettings';

/** After a search for the device that found nothing: says why, and leads to where that can be mended. */
export async function explainMissingPlace(text: TextLookup) {
  const isAllowed = await mayLocate().catch(() => true);
  if (isAllowed) offerSettings(text, text('map.locationUnavailable'), text('map.locationOffText'));
  else offerSettings(text, text('map.locationRefused'), text('map.locationRefusedText'));
}
