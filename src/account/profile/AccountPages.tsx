/*
 * Draws one section of six rows. Five of them open a route by name, and the last runs the handler
 * that useSupportChat gives. The counts of unread notifications and of followed entries come from
 * their own hooks and go to the rows as badges, so the page holds no state and needs nothing from
 * its parent.
 */
import { useNavigation } from '@react-navigation/native';

import { useNotifications } from '@/core/notifications/NotificationProvider';
import { useFollowingStore } from '@/favourites/useFollowingStore';
import { useText } from '@/i18n/LocaleProvider';
import { config } from '@/kit/theme';

import { HubRow } from './HubRow';
import { HubSection } from './HubSection';
import { useSupportChat } from './useSupportChat';

/**
 * Sets the wallet and the favourites apart. Rows without a colour take HubRow's purple.
 */
const AMBER = config.colors.amber;

/** The way to all that belongs to the user as a customer. */
export function AccountPages() {
  // The names passed to navigate must match routes that a navigator above this page can reach, or
  // the press opens nothing.
  const navigation = useNavigation();
  const { inboxUnreadCount } = useNotifications();
  // The selector gives the length, not the list. A new list of the same length therefore compares
  // as equal and is no reason to draw the page again.
  const favourites = useFollowingStore((store) => store.following.length);
  const openSupportChat = useSupportChat();
  const text = useText();
  return (
    <HubSection title={text('profile.mainActions')}>
      <HubRow
        title={text('userSidebar.myOrders')}
        subtitle={text('profile.ordersSubtitle')}
        icon="solar:bag-4-linear"
        onPress={() => navigation.navigate('MyOrders')}
      />
      <HubRow
        title={text('notifications.title')}
        subtitle={text('profile.notificationsSubtitle')}
        icon="solar:bell-linear"
        badge={inboxUnreadCount}
        onPress={() => navigation.navigate('Notifications')}
      />
      <HubRow
        title={text('wallet.title')}
        subtitle={text('profile.walletSubtitle')}
        icon="solar:wallet-2-linear"
        color={AMBER}
        onPress={() => navigation.navigate('Wallet')}
      />
      <HubRow
        title={text('userSidebar.addresses')}
        subtitle={text('profile.addressesSubtitle')}
        icon="solar:map-point-linear"
        onPress={() => navigation.navigate('Addresses')}
      />
      <HubRow
        title={text('favorites.title')}
        subtitle={text('favorites.description')}
        icon="solar:heart-bold"
        color={AMBER}
        badge={favourites}
        onPress={() => navigation.navigate('UserFollowings')}
      />
      <HubRow
        title={text('userSidebar.support')}
        subtitle={text('profile.supportSubtitle')}
        icon="solar:headphones-round-linear"
        onPress={openSupportChat}
      />
    </HubSection>
  );
}
