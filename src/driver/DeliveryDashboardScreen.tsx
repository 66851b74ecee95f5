import { useNavigation } from '@react-navigation/native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { useSignInForGuests } from '@/core/session/useSignInForGuests';
import { useText } from '@/i18n/LocaleProvider';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';

import { Dashboard } from './Dashboard';

/** A driver's shift and deliveries. A message can lead anybody here. */
export default function DeliveryDashboardScreen() {
  const isGuest = useSignInForGuests();
  const text = useText();
  const navigation = useNavigation();
  return (
    <Screen>
      <AboveKeyboard>
        <ScreenHead
          title={text('delivery.deliveryManagement')}
          subtitle={text('delivery.liveDeliveryOrders')}
        />
        {isGuest ? (
          <Notice
            icon="solar:delivery-linear"
            title={text('profile.loginRequired')}
            button={{ text: text('auth.login'), onPress: () => navigation.navigate('Auth') }}
          />
        ) : (
          <Dashboard />
        )}
      </AboveKeyboard>
    </Screen>
  );
}
