/*
 * Puts items and proposals of the chat into the cart, and reports the outcome both to the caller
 * and in words to the user. Both ways of adding end in add, which hands a line to putIntoCart and
 * reduces its outcomes to added, kept or refused. What needs a choice first, or a proposal whose
 * price is unknown or old, opens the menu instead and counts as kept. Questions to the user are
 * promises, so an addition stays pending until a button is pressed.
 */
import { useNavigation } from '@react-navigation/native';

import { refreshCartPrices } from '@/cart/prices/refreshCosts';
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { Sender } from '@/core/api/sender';
import { showMessage } from '@/core/chrome/showAlert';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { MessageKey } from '@/i18n/i18n';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { putIntoCart, type AddOutcome } from '@/menu-screen/putIntoCart';
import { getCurrencyRefusal } from '@/orders/multiBusinessCopy';
import { showDialog } from '@/platform/dialogs';

import { confirmCartActionProposal } from '../protocol/assistantApi';
import type { AssistantItemPreview, CartActionProposal } from '../protocol/records';
import {
  buildAssistantCartItem,
  buildProposedCartItem,
  canDirectAddAssistantItem,
  isPriceCurrent,
} from './cartRules';

/** "kept" when the user changed their mind, or has to choose something first. */
export type CartOutcome = 'added' | 'kept' | 'refused';

/** Says in the chat what became of the cart. */
type Say = (key: MessageKey, isGood?: boolean) => void;

/** Fills the cart from the chat, or leads to the menu where that needs more than a press. */
export function useCartActions(say: Say) {
  const navigation = useNavigation();
  const { locale } = useLocale();
  const text = useText();

  function openItem(item: ServerRecord, businessId: Id | null, itemId: Id | null) {
    // Without a business there is no menu to open, and the press does nothing. A missing item id
    // still opens the menu, just without an item to start at.
    if (businessId === null) return;
    navigation.navigate('BusinessMenu', {
      businessId,
      initialItemId: itemId ?? undefined,
      aiInitialItemId: itemId ?? undefined,
      initialItem: item,
      // Each press opens the item, also one that was opened before.
      aiDeepLinkToken: String(Date.now()),
      fromAssistant: true,
    });
  }

  async function add(line: MenuCartLine): Promise<CartOutcome> {
    // The callback turns the user's yes into 'replace' and a no into null. A failure becomes
    // 'refused', so that the user hears of it and the callers needn't catch it.
    const outcome = await putIntoCart(line, async () =>
      (await ask(REPLACE_CART)) ? 'replace' : null,
    ).catch(() => 'refused' as const);
    const result = RESULTS[outcome];
    if (result === 'added') {
      say('aiAssistant.addedToCart', true);
      // The chat names things in its own language, and the menu in all of them.
      void refreshCartPrices();
    }
    // This case has to be tested first: RESULTS counts it as 'refused' too, and the general words
    // would otherwise stand in place of the reason. An outcome of 'kept' says nothing, since the
    // user decided it.
    if (outcome === 'otherCurrency') {
      showMessage(text, getCurrencyRefusal(locale, line.businessName));
    } else if (result === 'refused') say('aiAssistant.couldNotAddItem');
    return result;
  }

  /** Tells whether the user agrees. */
  const ask = ({ title, body, no, yes, isDestructive }: Question) =>
    new Promise<boolean>((resolve) =>
      showDialog({
        title: text(title),
        text: body && text(body),
        buttons: [
          { text: text(no), style: 'cancel', onPress: () => resolve(false) },
          {
            text: text(yes),
            style: isDestructive ? 'destructive' : 'default',
            onPress: () => resolve(true),
          },
        ],
      }),
    );

  return {
    openItem: (item: AssistantItemPreview) => openItem(item.record, item.businessId, item.id),

    async addItem(item: AssistantItemPreview): Promise<CartOutcome> {
      // Has to come before the next check, which such an item fails as well: the user would hear
      // that it couldn't be added, and not be led to its choices.
      if (item.needsChoices) {
        say('aiAssistant.itemNeedsOptionsFirst');
        openItem(item.record, item.businessId, item.id);
        return 'kept';
      }
      // Stops an item without id, business or price, one that is unavailable or needs an age
      // check, and one whose price is too old, such as 30 hours.
      if (!canDirectAddAssistantItem(item)) {
        say('aiAssistant.couldNotAddItem');
        return 'refused';
      }
      const isSure = await ask(ADD_ITEM);
      // The check above has made sure of the item's id and business, which buildAssistantCartItem
      // takes for granted.
      return isSure ? add(buildAssistantCartItem(item, locale)) : 'kept';
    },

    async addProposal(proposal: CartActionProposal): Promise<CartOutcome> {
      const { id, price, businessId, itemId, itemName } = proposal;
      // An unknown price, or one that is a day old or more, doesn't go into the cart; the menu
      // shows today's. A price of 0 is known and passes, which a plain test for truth would
      // prevent.
      if (price === null || !isPriceCurrent(proposal)) {
        openItem({ name: itemName }, businessId, itemId);
        return 'kept';
      }
      // Unlike addItem, this doesn't ask ADD_ITEM first. putIntoCart can still ask whether to
      // replace the cart.
      const result = await add(buildProposedCartItem(proposal, locale));
      // The cart is the phone's own; the server only counts.
      if (result === 'added' && id)
        void confirmCartActionProposal(new Sender(), id).catch(() => undefined);
      // Doesn't wait for the confirmation, whose failure leaves the outcome as it is.
      return result;
    },

    openBusiness: (businessId: Id) =>
      navigation.navigate('BusinessMenu', { businessId, fromAssistant: true }),

    /** Opens the cart that the last item went into. */
    openCart() {
      // The baskets of several businesses go first: with even one group their checkout opens, and
      // the single cart is looked at only when there is none.
      if (useMultiBusinessCartStore.getState().groups.length) {
        return navigation.navigate('MultiBusinessCheckout');
      }
      const { businessId, items } = useCartStore.getState();
      // An empty cart has nothing to show, so the press does nothing.
      if (!businessId || !items.length) return;
      navigation.navigate('BusinessMenu', {
        businessId,
        openCart: true,
        fromAssistant: true,
        returnToRoute: 'AIAssistant',
        returnOnCartClose: true,
      });
    },
  };
}

/**
 * Holds keys and not words, so that the questions below can be constants and are put into the
 * user's language when the dialog opens.
 */
interface Question {
  title: MessageKey;
  body?: MessageKey;
  no: MessageKey;
  yes: MessageKey;
  isDestructive?: boolean;
}

const ADD_ITEM: Question = {
  title: 'aiAssistant.addConfirmTitle',
  no: 'aiAssistant.cancel',
  yes: 'aiAssistant.addToCart',
};

const REPLACE_CART: Question = {
  title: 'aiAssistant.replaceCartTitle',
  body: 'aiAssistant.replaceCartMessage',
  no: 'aiAssistant.keepCurrentCart',
  yes: 'aiAssistant.replaceCart',
  isDestructive: true,
};

/**
 * Names each outcome of putIntoCart, so a new one there doesn't compile until it is given a
 * meaning for the chat here.
 */
const RESULTS: Record<AddOutcome, CartOutcome> = {
  inCart: 'added',
  inBasket: 'added',
  basketUnavailable: 'refused',
  otherCurrency: 'refused',
  refused: 'refused',
  kept: 'kept',
};
