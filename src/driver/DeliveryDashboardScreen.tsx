/*
 * Frames the driver's dashboard with a title and decides who gets it: a guest sees a sign-in
 * notice in its place. Since Dashboard isn't mounted for guests, its hooks for tasks, shift and
 * location don't run for them.
 */
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { SignInNotice } from '@/core/session/SignInNotice';
import { useSignInForGuests } from '@/core/session/useSignInForGuests';
import { useText } from '@/i18n/LocaleProvider';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Screen } from '@/kit/Screen';

import { Dashboard } from './Dashboard';

/** A driver's shift and deliveries. A message can lead anybody here. */
export default function DeliveryDashboardScreen() {
  const isGuest = useSignInForGuests();
  const text = useText();
  return (
    <Screen>
      <AboveKeyboard>
        <ScreenHead
          title={text('delivery.deliveryManagement')}
          subtitle={text('delivery.liveDeliveryOrders')}
        />
        {isGuest ? <SignInNotice icon="solar:delivery-linear" /> : <Dashboard />}
      </AboveKeyboard>
    </Screen>
  );
}
