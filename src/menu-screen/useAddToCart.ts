/*
 * Puts lines into a cart one at a time and tells the customer the outcome by toast, message or
 * dialog. A tap joins a queue; at its turn the line is checked for availability, completed with
 * what the menu says about the business and handed to `putIntoCart`, which calls back when there
 * is a conflict to settle. The queue and the count of questions are shared by all taps of one
 * hook, and the count is what cancels taps that were waiting when the customer was interrupted.
 */
import { useRef, useState } from 'react';

import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { stripEmoji, stripEmojis } from '@/catalogue/items/itemNames';
import { menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import { queryClient } from '@/core/api/queryClient';
import { showMessage } from '@/core/chrome/showAlert';
import type { MenuCartLine } from '@/core/records/cartLine';
import { isExplicitFalse } from '@/core/records/explicitFlags';
import type { MenuItem } from '@/core/records/menuItem';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { getCurrencyRefusal } from '@/orders/multiBusinessCopy';
import { showDialog } from '@/platform/dialogs';
import { createTurns } from '@/platform/inTurn';
import { showToast } from '@/platform/toast';

import { putIntoCart, type Conflict, type ConflictAnswer } from './putIntoCart';

/**
 * Adds things of this menu to the cart that takes them, asks where it has to, and says how it went.
 * Both functions tell whether something was added.
 */
export function useAddToCart(businessId: string) {
  const text = useText();
  const { locale } = useLocale();
  // Made once and kept, since a new queue on each render would let taps overtake one another.
  const [inTurn] = useState(createTurns);
  // A ref, because a waiting tap has to read the count as it is at its turn, not as it was at the
  // render.
  const questions = useRef(0);

  /** Each quick tap counts, but none that was made before the customer was asked something. */
  function addLineToCart(line: MenuCartLine) {
    // Noted at the tap and compared at the turn. Of three taps at count 0, the first raises a
    // question and makes it 1; the other two then hold 0 against 1 and give false without adding.
    const asked = questions.current;
    return inTurn(async () => asked === questions.current && add(line));
  }

  async function add(line: MenuCartLine) {
    // A message counts as a question too, so the taps waiting behind it are dropped and do not
    // repeat it. The error toast below leaves the count alone, so after a refusal the next tap is
    // still tried.
    const say = (message: string) => {
      questions.current += 1;
      showMessage(text, message);
    };
    if (isExplicitFalse(line.is_available_now)) {
      say(getMenuItemUnavailableText(line, locale));
      return false;
    }
    // The menu is read at the turn, not at the tap, and spread last so that its values win over
    // those of the line.
    const added = { ...line, ...describeMenu(businessId, locale) };
    // The count goes up before the dialog opens, and the turn lasts until it is answered, which
    // holds back the taps behind it. An error thrown on the way ends as a refusal.
    const outcome = await putIntoCart(added, (conflict) => {
      questions.current += 1;
      return askAboutConflict(locale, conflict);
    }).catch(() => 'refused' as const);

    if (outcome === 'inCart') showCartToast(text('menuPage.addedToCart'));
    if (outcome === 'inBasket') showCartToast(text('multiBusiness.added'));
    if (outcome === 'basketUnavailable') say(text('multiBusiness.unavailable'));
    if (outcome === 'otherCurrency') say(getCurrencyRefusal(locale, added.businessName));
    if (outcome === 'refused') {
      showToast({ kind: 'error', title: text('menuPage.couldNotAddToCart'), position: 'bottom' });
    }
    // An outcome without a branch above passes silently and counts as not added.
    return outcome === 'inCart' || outcome === 'inBasket';
  }

  /** One of an item that has nothing to choose. */
  const quickAddItem = (item: MenuItem) =>
    addLineToCart({
      item_id: item.id,
      name: stripEmoji(item.name[locale]),
      names: stripEmojis(item.name),
      price: item.final_price,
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
function describeMenu(businessId: string, locale: AppLanguage): MenuCartLine {
  // Looks in the cache without asking the server. With nothing there, an empty overview is read
  // instead, and `deliveryRules` is null, which sets unknown rules apart from ones that were read.
  const sent = queryClient.getQueryData(menuOverviewQuery(businessId).queryKey);
  const { business, delivery_rules, currency } = readMenuOverview(sent ?? {});
  return {
    businessId,
    businessName: stripEmoji(business?.name[locale]),
    businessNames: business ? stripEmojis(business.name) : undefined,
    deliveryRules: sent ? delivery_rules : null,
    currency,
  };
}

/** The phone's back button and a tap beside the dialog answer like the first button. */
function askAboutConflict(language: string, conflict: Conflict) {
  const text = textIn(language);
  // Settles with the first answer, so a dismissal reported after a button was pressed changes
  // nothing.
  return new Promise<ConflictAnswer>((resolve) => {
    const keep = () => resolve(null);
    const toBasket = { text: text('multiBusiness.addToMulti'), onPress: () => resolve('multi') };
    showDialog({
      ...(conflict.with === 'cart'
        ? { title: text('multiBusiness.mismatchTitle'), text: text('multiBusiness.mismatchBody') }
        : { title: text('multiBusiness.unavailable'), text: text('multiBusiness.startAlone') }),
      buttons: [
        { text: text('multiBusiness.keepCurrent'), style: 'cancel', onPress: keep },
        {
          text: text('multiBusiness.startNew'),
          style: 'destructive',
          onPress: () => resolve('replace'),
        },
        ...(conflict.with === 'cart' && conflict.basketAvailable ? [toBasket] : []),
      ],
      onDismiss: keep,
    });
  });
}

const showCartToast = (title: string) =>
  showToast({ kind: 'success', title, position: 'bottom', duration: 1600 });
