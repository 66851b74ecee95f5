import { useNavigation } from '@react-navigation/native';

import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import { endOrderDoubt } from '../sheet/orderDoubt';

/** What a checkout has to say or to ask. `leave` closes it before another screen is shown. */
export function useOrderDialogs(leave: () => void) {
  const text = useText();
  const navigation = useNavigation();
  const ok = { text: text('common.ok') };

  function leaveFor(route: 'Auth' | 'MyOrders') {
    leave();
    navigation.navigate(route);
  }

  return {
    say: (message: string) => showDialog({ title: '', text: message, buttons: [ok] }),

    sayCartNeedsRefresh: () =>
      showDialog({
        title: text('menuPage.cartBusinessMismatchTitle'),
        text: text('menuPage.cartBusinessMismatch'),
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

    /** Nobody knows whether the last order arrived. Only who tries again is offered to go on. */
    sayOrderIsInDoubt(orderAgain?: () => void) {
      const settle = (next: () => void) => () => {
        void endOrderDoubt();
        next();
      };
      showDialog({
        title: text('menuPage.orderInDoubtTitle'),
        text: text('menuPage.orderInDoubt'),
        buttons: [
          orderAgain
            ? { text: text('menus.orderAgainTitle'), onPress: settle(orderAgain) }
            : { text: text('menuPage.close'), style: 'cancel' },
          { text: text('user.myOrders'), onPress: settle(() => leaveFor('MyOrders')) },
        ],
      });
    },
  };
}
