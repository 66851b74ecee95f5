import { useNavigation } from '@react-navigation/native';

import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import type { rememberAttempts } from './orderAttempts';

/**
 * What a checkout has to say or to ask. `leave` closes it before another screen is shown, and
 * `attempts` are those of its kind of order.
 */
export function useOrderDialogs(leave: () => void, attempts: ReturnType<typeof rememberAttempts>) {
  const text = useText();
  const navigation = useNavigation();
  const ok = { text: text('common.ok') };

  function leaveFor(route: 'Auth' | 'MyOrders') {
    leave();
    navigation.navigate(route);
  }

  /** Nobody knows whether the last order arrived. Tells whether the customer wants another. */
  const askAboutDoubt = (isOffered: boolean) =>
    new Promise<boolean>((resolve) => {
      const settle = (isWanted: boolean) => () => {
        void attempts.noteDoubt().then(() => resolve(isWanted));
        if (!isWanted) leaveFor('MyOrders');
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
    say: (message: string) => showDialog({ title: '', text: message, buttons: [ok] }),

    sayCartNeedsRefresh: () =>
      showDialog({
        title: text('menuPage.cartBusinessMismatchTitle'),
        text: text('menuPage.cartBusinessMismatch'),
        buttons: [ok],
      }),

    /** Nothing was sent. The customer finds the new prices in the cart. */
    sayCostsChanged: (total: string) =>
      showDialog({
        title: text('menuPage.pricesChangedTitle'),
        text: text('menuPage.pricesChanged', undefined, { total }),
        buttons: [ok],
      }),

    askToSignIn: () =>
      showDialog({
        title: text('menuPage.loginToOrderTitle'),
        text: text('menuPage.loginToOrderMsg'),
        buttons: [
          { text: text('menuPage.cancel'), style: 'cancel' },
          { text: text('menuPage.login'), onPress: () => leaveFor('Auth') },
        ],
      }),

    sayOrderIsInDoubt: () => askAboutDoubt(false),

    /** Before another order: false while nobody knows about the last one, and it isn't wanted twice. */
    mayOrder: async () => !(await attempts.isInDoubt()) || askAboutDoubt(true),
  };
}
