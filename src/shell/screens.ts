import { lazyScreen } from './LazyScreen';

// A screen that stands on two routes has one loader.
export const AddressesScreen = lazyScreen(() => import('@/addresses/AddressesScreen'));
export const BusinessMenuScreen = lazyScreen(() => import('@/menu-screen/BusinessMenuScreen'));
export const CheckoutAddressScreen = lazyScreen(() => import('@/addresses/CheckoutAddressScreen'));
export const LoginScreen = lazyScreen(() => import('@/account/signin/LoginScreen'));
export const NotificationsScreen = lazyScreen(
  () => import('@/core/notifications/NotificationsScreen'),
);
export const ProfileScreen = lazyScreen(() => import('@/account/profile/ProfileScreen'));
export const WalletScreen = lazyScreen(() => import('@/account/points/WalletScreen'));
