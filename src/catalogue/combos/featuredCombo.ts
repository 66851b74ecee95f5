/*
 * Words the opening hours of a combo and writes durations and clock times for it. The caller
 * passes the current moment in milliseconds, so a text changes only when it is asked for again
 * with a later one.
 */
import { sourceOf } from '@/core/api/values';
import { toInstant } from '@/core/records/instant';
import type { MenuItem } from '@/core/records/menuItem';
import { BAGHDAD, formatClock } from '@/i18n/clocks';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { twoDigits } from '@/i18n/numbers';

import { getMenuItemUnavailableText } from '../hours/availabilityTexts';
import { getActiveMenuScheduleClose } from '../hours/menuSchedule';

/** What a combo's banner says about its hours, such as "Ends in 1h 30m". */
export function getFeaturedComboTiming(item: MenuItem, now: number, lang: AppLanguage) {
  const text = textIn(lang);
  if (item.is_available_now) {
    // A null means that no closing time is known, so only the availability is told.
    const close = getActiveMenuScheduleClose(sourceOf(item).schedule, now);
    if (close === null) return text('combo.available');
    return text('combo.endsIn', undefined, { duration: formatOfferDuration(close - now, lang) });
  }
  const opensAt = toInstant(item.available_again_at);
  if (opensAt === null) return getMenuItemUnavailableText(item, lang);
  // An opening time that has passed, or is exactly now, leaves nothing to count down, so its clock
  // time is named instead.
  return opensAt > now
    ? text('combo.opensIn', undefined, { duration: formatOfferDuration(opensAt - now, lang) })
    : text('combo.opensAt', undefined, { time: formatBaghdadOfferTime(opensAt) });
}

/** In hours and minutes, at least one. */
export function formatOfferDuration(ms: number, lang: AppLanguage) {
  // Rounding up keeps a last part of a minute from showing as 0, and the lower bound covers
  // moments already past: -1 ms gives 1 minute.
  const all = Math.max(1, Math.ceil(ms / 60000));
  const [hours, minutes] = [Math.floor(all / 60), all % 60];
  return textIn(lang)(hours ? 'combo.hours' : 'combo.minutes', undefined, { hours, minutes });
}

/** The time that clocks in Baghdad show then. */
export const formatBaghdadOfferTime = (instant: number) => formatClock(instant, BAGHDAD);

/** A countdown such as "01:02:05". */
export function formatCountdownClock(ms: number) {
  // Hours aren't wrapped into days, so 360000000 ms reads "100:00:00".
  const seconds = Math.max(0, Math.floor(ms / 1000));
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');
}
