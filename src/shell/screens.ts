import type { ComponentType } from 'react';

import { lazyScreen } from '@/core/navigation/lazy';

type LaterScreens = typeof import('./laterScreens');

export const AddressesScreen = later((screens) => screens.AddressesScreen);
export const AIAssistantScreen = later((screens) => screens.AIAssistantScreen);
export const BookmarksScreen = later((screens) => screens.BookmarksScreen);
export const BusinessDetailScreen = later((screens) => screens.BusinessDetailScreen);
export const BusinessManagementScreen = later((screens) => screens.BusinessManagementScreen);
export const BusinessMenuScreen = later((screens) => screens.BusinessMenuScreen);
export const BusinessesScreen = later((screens) => screens.BusinessesScreen);
export const CategoriesScreen = later((screens) => screens.CategoriesScreen);
export const CheckoutAddressScreen = later((screens) => screens.CheckoutAddressScreen);
export const DeliveryDashboardScreen = later((screens) => screens.DeliveryDashboardScreen);
export const FAQScreen = later((screens) => screens.FAQScreen);
export const FollowingScreen = later((screens) => screens.FollowingScreen);
export const FootballChallengeScreen = later((screens) => screens.FootballChallengeScreen);
export const HomeScreen = later((screens) => screens.HomeScreen);
export const ExploreMapScreen = later((screens) => screens.ExploreMapScreen);
export const MultiBusinessCheckoutScreen = later((screens) => screens.MultiBusinessCheckoutScreen);
export const MyOrdersScreen = later((screens) => screens.MyOrdersScreen);
export const NotificationsScreen = later((screens) => screens.NotificationsScreen);
export const ProfileScreen = later((screens) => screens.ProfileScreen);
export const WalletScreen = later((screens) => screens.WalletScreen);

export const CategoryBusinessesScreen = lazyScreen(async () => ({
  default: (await import('./firstTab')).CategoryBusinessesScreen,
}));
export const LoginScreen = lazyScreen(() => import('@/account/signin/LoginScreen'));

/** A screen that is loaded through the one door. One that stands on two routes has one loader. */
function later<Props extends object>(choose: (screens: LaterScreens) => ComponentType<Props>) {
  return lazyScreen<Props>(async () => ({ default: choose(await import('./laterScreens')) }));
}
