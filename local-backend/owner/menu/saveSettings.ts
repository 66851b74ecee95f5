/*
 * Applies a partially filled settings form to an owner's menu. Each sent field is read and checked
 * first, and one bad field refuses the whole form, with a message for each field that failed.
 * After that the business is changed, and then the menu's currency. The readers of the opening
 * hours and the delivery rules answer null for input they can't accept, which is kept apart from
 * undefined, meaning that the field was not sent.
 */
import type { Business, DeliveryRule, Week, Weekday } from '../../directory/business';
import { changeBusiness } from '../../directory/businesses';
import { keepFile } from '../../files/uploads';
import { isCurrency } from '../../menus/currencies';
import { WEEKDAYS } from '../../menus/hours';
import { isRecord, ok, refuseFields } from '../../protocol';
import { amountOf, isOn, parsed } from './readValues';
import { USUAL_DAY } from './menus';
import { forOwnMenu } from './ownMenu';

/**
 * The hour needs two digits, so 09:30 and 23:59 pass, while 9:30 and 24:00 don't.
 */
const TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

/** Saves what was sent; the rest stays as it was. A form sends lists as JSON text. */
export const saveSettings = forOwnMenu((menu, { body }, state, business) => {
  const currency = body.currency ?? menu.currency;
  const week =
    body.working_hours === undefined ? undefined : readWeek(parsed(body.working_hours), business);
  const deliveryRules =
    body.delivery_rules === undefined ? undefined : readRules(parsed(body.delivery_rules));
  const banner = keepFile(state, body.menu_banner, 'image');
  const errors = {
    ...(!isCurrency(currency) && { currency: 'This currency is not supported.' }),
    ...(week === null && { working_hours: 'Times go from 00:00 to 23:59.' }),
    ...(deliveryRules === null && { delivery_rules: 'Amounts are numbers from 0 on.' }),
    ...(body.menu_banner !== undefined && !banner && { menu_banner: 'Please choose a picture.' }),
  };
  if (Object.keys(errors).length > 0) return refuseFields(errors);

  // Only sent fields get a key here, so the rest of the business is left alone. The picture is
  // spread after its removal and therefore wins when a form asks for both.
  const change: Partial<Business> = {
    ...(body.is_active !== undefined && { isMenuActive: isOn(body.is_active) }),
    ...(body.is_always_open !== undefined && { isAlwaysOpen: isOn(body.is_always_open) }),
    ...(body.whatsapp !== undefined && { menuWhatsapp: String(body.whatsapp ?? '') }),
    ...(week && { week }),
    ...(deliveryRules && { deliveryRules }),
    ...(isOn(body.remove_menu_banner) && { menuBanner: undefined }),
    ...(banner && { menuBanner: banner }),
  };
  changeBusiness(state, business.id, change);
  // A form without a currency took over the menu's own one above, so it writes nothing here.
  if (isCurrency(currency) && currency !== menu.currency) {
    state.menus.set(business.id, { ...menu, currency });
  }
  // The change is laid over the business as it was handed in, so the answer has the new banner. A
  // removed one is an undefined key that covers the old banner and becomes null.
  return ok({ menu_banner_url: { ...business, ...change }.menuBanner ?? null });
});

/** A day that isn't sent stays as it was. Nothing is read when a time is none. */
function readWeek(sent: unknown, { week }: Business): Week | null {
  if (!isRecord(sent)) return null;
  const days = WEEKDAYS.map((weekday): [Weekday, Week[Weekday]] => {
    const day = sent[weekday];
    const before = week?.[weekday] ?? USUAL_DAY;
    if (!isRecord(day)) return [weekday, before];
    // A default stands in only for undefined: a day sent with just an opening time of 10:00 keeps
    // its former closing time.
    const { open = before.open, close = before.close } = day as Record<string, string>;
    return [weekday, { open, close, isClosed: isOn(day.is_closed) }];
  });
  // Closed days are checked as well, and a single bad time turns down the whole week.
  const areTimes = days.every(([, { open, close }]) => TIME.test(open) && TIME.test(close));
  return areTimes ? (Object.fromEntries(days) as Week) : null;
}

function readRules(sent: unknown): DeliveryRule[] | null {
  const rules = Array.isArray(sent) ? sent.filter(isRecord) : [];
  const read = rules.flatMap((rule) => {
    const [minimum, price] = [amountOf(rule.min_order ?? 0), amountOf(rule.delivery_price ?? 0)];
    // Null is a valid maximum, while undefined marks an amount that can't be read and drops the
    // rule.
    const maximum =
      rule.max_order === null || rule.max_order === '' ? null : amountOf(rule.max_order);
    return minimum === undefined || price === undefined || maximum === undefined
      ? []
      : { minimum, maximum, price };
  });
  // Dropped entries show up as a shorter list: when three rules are sent and two can be read, the
  // answer is null and none of them is saved.
  return Array.isArray(sent) && read.length === sent.length ? read : null;
}
