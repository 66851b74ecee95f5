import { useRef } from 'react';

import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { isExplicitFalse } from '@/catalogue/items/explicitFlags';
import { stripEmoji } from '@/catalogue/items/itemNames';
import { menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import { queryClient } from '@/core/api/queryClient';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';
import { showDialog } from '@/platform/dialogs';
import { showToast } from '@/platform/toast';

import { putIntoCart, type ConflictAnswer } from './putIntoCart';

/**
 * Adds things of this menu to the cart that takes them, asks where it has to, and says how it went.
 * One at a time: what is pressed meanwhile isn't added. Both functions tell whether it was.
 */
export function useAddToCart(businessId: string) {
  const text = useText();
  const { locale } = useLocale();
  const isAdding = useRef(false);

  async function addLineToCart(line: MenuCartLine) {
    const say = (message: string) =>
      showDialog({ title: '', text: message, buttons: [{ text: text('common.ok') }] });
    if (isExplicitFalse(line.is_available_now)) {
      say(getMenuItemUnavailableText(line, locale));
      return false;
    }
    if (isAdding.current) return false;
    isAdding.current = true;
    const outcome = await putIntoCart({ ...line, ...describeMenu(businessId) }, (basketAvailable) =>
      askAboutConflict(locale, basketAvailable),
    ).catch(() => 'refused' as const);
    isAdding.current = false;

    const copy = getMultiBusinessCopy(locale);
    if (outcome === 'inCart') showCartToast(text('menuPage.addedToCart'));
    if (outcome === 'inBasket') showCartToast(copy.added);
    if (outcome === 'basketUnavailable') say(copy.unavailable);
    if (outcome === 'refused') {
      showToast({ kind: 'error', title: text('menuPage.couldNotAddToCart'), position: 'bottom' });
    }
    return outcome === 'inCart' || outcome === 'inBasket';
  }

  /** One of an item that has nothing to choose. */
  const quickAddItem = (item: MenuItem) =>
    addLineToCart({
      item_id: item.id,
      name: stripEmoji(item.name[locale]),
      price: item.final_price ?? item.price,
      qty: 1,
      variant_id: null,
      label: null,
      color: null,
      size: null,
      image: item.image ?? getItemPictures(item).thumbnail,
      is_available_now: item.is_available_now,
      available_again_at: item.available_again_at,
    });

  return { addLineToCart, quickAddItem };
}

/** What a line says about where it comes from, as the menu is at this moment. */
function describeMenu(businessId: string): MenuCartLine {
  const sent = queryClient.getQueryData(menuOverviewQuery(businessId).queryKey);
  const { business, delivery_rules, currency } = readMenuOverview(sent ?? {});
  return {
    businessId,
    businessName: business?.plain_name ?? '',
    deliveryRules: sent ? delivery_rules : null,
    currency,
  };
}

/** The phone's back button and a tap beside the dialog answer like the first button. */
function askAboutConflict(language: string, basketAvailable: boolean) {
  const copy = getMultiBusinessCopy(language);
  return new Promise<ConflictAnswer>((resolve) => {
    const toBasket = { text: copy.addToMulti, onPress: () => resolve('multi') };
    showDialog({
      title: copy.mismatchTitle,
      text: copy.mismatchBody,
      buttons: [
        { text: copy.keepCurrent, style: 'cancel', onPress: () => resolve(null) },
        { text: copy.startNew, style: 'destructive', onPress: () => resolve('replace') },
        ...(basketAvailable ? [toBasket] : []),
      ],
    });
  });
}

const showCartToast = (title: string) =>
  showToast({ kind: 'success', title, position: 'bottom', duration: 1600 });
