import { sourceOf } from '@/core/api/records';
import { toInstant } from '@/core/records/instant';
import type { MenuItem } from '@/core/records/menuItem';
import { BAGHDAD } from '@/i18n/clocks';
import { formatClock } from '@/i18n/dates';
import { twoDigits } from '@/i18n/numbers';

import { getMenuItemUnavailableText } from '../hours/availabilityTexts';
import { getActiveMenuScheduleClose } from '../hours/menuSchedule';
import { textsIn } from '../items/languageTexts';
import { getFeaturedComboCopy } from './comboTexts';

/** What a combo's banner says about its hours, such as "Ends in 1h 30m". */
export function getFeaturedComboTiming(item: MenuItem, now: number, lang: string) {
  const copy = getFeaturedComboCopy(lang);
  if (item.is_available_now) {
    const close = getActiveMenuScheduleClose(sourceOf(item).schedule, now);
    return close === null ? copy.available : copy.endsIn(formatOfferDuration(close - now, lang));
  }
  const opensAt = toInstant(item.available_again_at);
  if (opensAt === null) return getMenuItemUnavailableText(item, lang);
  return opensAt > now
    ? copy.opensIn(formatOfferDuration(opensAt - now, lang))
    : copy.opensAt(formatBaghdadOfferTime(item.available_again_at));
}

/** In hours and minutes, at least one. */
export function formatOfferDuration(ms: number, lang: string) {
  const minutes = Math.max(1, Math.ceil(ms / 60000));
  const { hour, minute } = textsIn(UNITS, lang);
  const rest = `${minutes % 60}${minute}`;
  return minutes < 60 ? rest : `${Math.floor(minutes / 60)}${hour} ${rest}`;
}

const UNITS = {
  en: { hour: 'h', minute: 'm' },
  ar: { hour: ' س', minute: ' د' },
  ku: { hour: ' ک', minute: ' خ' },
};

/** The time that clocks in Baghdad show then. */
export const formatBaghdadOfferTime = (value: unknown) => formatClock(toInstant(value), BAGHDAD);

/** A countdown such as "01:02:05". */
export function formatCountdownClock(ms: number) {
  const seconds = Math.max(0, Math.floor(ms / 1000));
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');
}
