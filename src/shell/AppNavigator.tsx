/*
 * Turns one table of routes into the screens of the root stack. The table's type asks for an entry
 * for each route name, so a route without a screen doesn't compile. The keys become the list of
 * routes, and the navigator draws one screen for each, without a header. Signing in has a stack of
 * its own, nested as the route Auth.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { AuthParams, RootParams, RouteName } from '@/core/navigation/routes';

import { MainTabs } from './MainTabs';
import { MenusTab } from './MenusTab';
import {
  AddressesScreen,
  AIAssistantScreen,
  BookmarksScreen,
  BusinessDetailScreen,
  BusinessManagementScreen,
  BusinessMenuScreen,
  CategoriesScreen,
  CategoryBusinessesScreen,
  CheckoutAddressScreen,
  DeliveryDashboardScreen,
  FAQScreen,
  FollowingScreen,
  FootballChallengeScreen,
  LoginScreen,
  MultiBusinessCheckoutScreen,
  MyOrdersScreen,
  NotificationsScreen,
  ProfileScreen,
  WalletScreen,
} from './screens';

/**
 * Both navigators are made once, outside of the components. Made anew in each drawing, they would
 * be new component types, and React would throw away the screens and their state.
 */
const Root = createNativeStackNavigator<RootParams>();
const Auth = createNativeStackNavigator<AuthParams>();

/** What stands on each route; the app begins with the first. */
const SCREENS: Record<RouteName, ComponentType> = {
  Main: MainTabs,
  Auth: AuthStack,
  BusinessDetail: BusinessDetailScreen,
  Bookmarks: BookmarksScreen,
  UserFollowings: FollowingScreen,
  BusinessManagement: BusinessManagementScreen,
  Profile: ProfileScreen,
  Categories: CategoriesScreen,
  FAQ: FAQScreen,
  Menus: MenusTab,
  CategoryBusinesses: CategoryBusinessesScreen,
  Wallet: WalletScreen,
  FootballChallenge: FootballChallengeScreen,
  Notifications: NotificationsScreen,
  Addresses: AddressesScreen,
  BusinessMenu: BusinessMenuScreen,
  CheckoutAddress: CheckoutAddressScreen,
  MultiBusinessCheckout: MultiBusinessCheckoutScreen,
  MyOrders: MyOrdersScreen,
  DeliveryDashboard: DeliveryDashboardScreen,
  AIAssistant: AIAssistantScreen,
};
/**
 * Object.keys keeps the order in which such names are written. No initial route is named below, so
 * the stack opens the first one, Main; another entry moved above it would become the start.
 */
const ROUTES = Object.keys(SCREENS) as RouteName[];

export function AppNavigator() {
  return (
    <Root.Navigator screenOptions={{ headerShown: false }}>
      {ROUTES.map((name) => (
        <Root.Screen key={name} name={name} component={SCREENS[name]} />
      ))}
    </Root.Navigator>
  );
}

/**
 * Has to stay a function declaration: the table above refers to it while the module loads, when a
 * constant defined down here couldn't be read yet.
 */
function AuthStack() {
  return (
    <Auth.Navigator screenOptions={{ headerShown: false }}>
      <Auth.Screen name="Login" component={LoginScreen} />
    </Auth.Navigator>
  );
}
