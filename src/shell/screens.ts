import { lazyScreen } from '@/core/navigation/lazy';

// A screen that stands on two routes has one loader.
export const AddressesScreen = lazyScreen(async () => ({
  default: (await import('./ordering')).AddressesScreen,
}));
export const BusinessMenuScreen = lazyScreen(async () => ({
  default: (await import('./ordering')).BusinessMenuScreen,
}));
export const CategoryBusinessesScreen = lazyScreen(async () => ({
  default: (await import('./firstTab')).CategoryBusinessesScreen,
}));
export const CheckoutAddressScreen = lazyScreen(async () => ({
  default: (await import('./ordering')).CheckoutAddressScreen,
}));
export const LoginScreen = lazyScreen(() => import('@/account/signin/LoginScreen'));
export const MultiBusinessCheckoutScreen = lazyScreen(async () => ({
  default: (await import('./ordering')).MultiBusinessCheckoutScreen,
}));
export const MyOrdersScreen = lazyScreen(async () => ({
  default: (await import('./ordering')).MyOrdersScreen,
}));
export const NotificationsScreen = lazyScreen(
  () => import('@/core/notifications/NotificationsScreen'),
);
export const ProfileScreen = lazyScreen(() => import('@/account/profile/ProfileScreen'));
export const WalletScreen = lazyScreen(() => import('@/account/points/WalletScreen'));
