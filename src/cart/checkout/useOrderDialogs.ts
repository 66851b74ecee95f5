import { useNavigation } from '@react-navigation/native';

import { askFirst } from '@/core/chrome/askFirst';
import { showAlert, showMessage } from '@/core/chrome/showAlert';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import { noteQuestion, settleDoubts } from './ordersInDoubt';

/** What a checkout has to say or to ask. `leave` closes it before another screen is shown. */
export function useOrderDialogs(leave: () => void) {
  const text = useText();
  const navigation = useNavigation();

  function leaveForOrders() {
    leave();
    navigation.navigate('MyOrders');
  }

  function leaveToSignIn(businessId: Id) {
    leave();
    navigation.navigate('Auth', {
      returnToRoute: 'BusinessMenu',
      returnToParams: { businessId, openCart: true, fromGlobalCart: true },
    });
  }

  /** Nobody knows whether the last order arrived. Tells whether the customer wants another. */
  const askAboutDoubt = (isOffered: boolean) =>
    new Promise<boolean>((resolve) => {
      const settle = (isWanted: boolean) => () => {
        void noteQuestion().then(() => resolve(isWanted));
        if (!isWanted) leaveForOrders();
      };
      const close = () => resolve(false);
      showDialog({
        title: text('menuPage.orderInDoubtTitle'),
        text: text('menuPage.orderInDoubt'),
        buttons: [
          isOffered
            ? { text: text('menus.orderAgainTitle'), onPress: settle(true) }
            : { text: text('menuPage.close'), style: 'cancel', onPress: close },
          { text: text('user.myOrders'), onPress: settle(false) },
        ],
        onDismiss: close,
      });
    });

  return {
    say: (message: string) => showMessage(text, message),

    sayCartNeedsRefresh: () =>
      showAlert(text, 'menuPage.cartBusinessMismatch', 'menuPage.cartBusinessMismatchTitle'),

    /** Nothing was sent. The customer finds the new prices in the cart; some have no total. */
    sayCostsChanged: (total?: string) =>
      showMessage(
        text,
        total
          ? text('menuPage.pricesChanged', undefined, { total: total.replace(' ', '\u00a0') })
          : text('menuPage.pricesChangedInCart'),
        text('menuPage.pricesChangedTitle'),
      ),

    sayCurrencyChanged: () =>
      showAlert(text, 'menuPage.currencyChanged', 'menuPage.pricesChangedTitle'),

    /** Signed in, the customer finds the cart of that business open. */
    askToSignIn: (businessId: Id) =>
      askFirst(text, {
        title: text('menuPage.loginToOrderTitle'),
        question: text('menuPage.loginToOrderMsg'),
        action: text('menuPage.login'),
        onYes: () => leaveToSignIn(businessId),
      }),

    /** Why an order has no outcome of its own. One that was found before has been told already. */
    explainSilence(reason: 'unknown' | 'busy' | 'found') {
      if (reason === 'unknown') void askAboutDoubt(false);
      if (reason === 'busy') showAlert(text, 'menuPage.otherOrderOnItsWay');
    },

    /** Before another order: false while nobody knows about the last one, and it isn't wanted twice. */
    async mayOrder() {
      const doubts = await settleDoubts();
      return doubts === 'none' || (doubts === 'open' && askAboutDoubt(true));
    },
  };
}
