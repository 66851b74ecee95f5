/*
 * Shows the single-business cart as a bar and, on a press, opens that business's menu with the
 * cart open. Count, subtotal, name and currency come from the cart store in one read. The current
 * route and its plain parameters travel along, so that closing the cart can lead back there.
 * Without a business id the bar still shows but is disabled, which is why onPress can rely on the
 * id.
 */
import { useShallow } from 'zustand/react/shallow';

import { readRecord } from '@/core/api/values';
import type { MiniCartBarProps } from '@/core/chrome/cartBars';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { asAmount, formatWholeMoney } from '@/i18n/money';

import { getCurrency } from '../lines/cartLines';
import { businessOfLine } from '../lines/lineTexts';
import { useCartStore } from '../stores/useCartStore';
import { CartBar } from './CartBar';

/** Leads back to the cart of one business while it holds something. */
export function GlobalMiniCartBar({
  navigation,
  hidden,
  currentRouteName,
  currentRouteParams,
}: MiniCartBarProps) {
  const text = useText();
  const { locale } = useLocale();
  // The selector builds a new object at each call; useShallow compares its fields, so that only a
  // changed value draws the bar again.
  const { businessId, count, subtotal, name, currency } = useCartStore(
    useShallow(({ items, businessId, getTotalCount, getSubtotal }) => ({
      businessId,
      count: getTotalCount(),
      subtotal: getSubtotal(),
      name: items.map((line) => businessOfLine(line, locale)).find(Boolean),
      currency: getCurrency(items),
    })),
  );
  if (hidden || count <= 0) return null;

  const units = text('globalCart.countedItems', undefined, { count });
  // A subtotal of 0 leaves just the count, with no amount behind it.
  return (
    <CartBar
      icon="solar:cart-large-2-bold"
      title={name ?? text('globalCart.cart')}
      summary={
        subtotal > 0 ? `${units} · ${asAmount(formatWholeMoney(subtotal, currency))}` : units
      }
      action={text('globalCart.reviewCart')}
      disabled={!businessId}
      onPress={() =>
        navigation.navigate('BusinessMenu', {
          businessId: businessId!,
          openCart: true,
          fromGlobalCart: true,
          returnOnCartClose: true,
          ...(currentRouteName && { returnToRoute: currentRouteName }),
          ...keepPlainParams(currentRouteParams),
        })
      }
    />
  );
}

/** What a route can be opened with again: no records, which would be old by then. */
function keepPlainParams(params: unknown): { returnToParams?: ServerRecord } {
  // Null needs its own check because its typeof is "object". From { businessId: 7, item: { id: 1
  // }, sizes: [1] } only businessId stays.
  const plain = Object.entries(readRecord(params)).filter(
    ([, value]) => value === null || ['string', 'number', 'boolean'].includes(typeof value),
  );
  return plain.length ? { returnToParams: Object.fromEntries(plain) } : {};
}

// No screen calls what follows yet.

/** The room that the bar takes above the tabs. */
export const GLOBAL_MINI_CART_BAR_HEIGHT = 62;
