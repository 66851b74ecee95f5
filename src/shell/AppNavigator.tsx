import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { AuthParams, RootParams } from '@/core/navigation/routes';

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

const Root = createNativeStackNavigator<RootParams>();
const Auth = createNativeStackNavigator<AuthParams>();

export function AppNavigator() {
  return (
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Main" component={MainTabs} />
      <Root.Screen name="Auth" component={AuthStack} />
      <Root.Screen name="BusinessDetail" component={BusinessDetailScreen} />
      <Root.Screen name="Bookmarks" component={BookmarksScreen} />
      <Root.Screen name="UserFollowings" component={FollowingScreen} />
      <Root.Screen name="BusinessManagement" component={BusinessManagementScreen} />
      <Root.Screen name="Profile" component={ProfileScreen} />
      <Root.Screen name="Categories" component={CategoriesScreen} />
      <Root.Screen name="FAQ" component={FAQScreen} />
      <Root.Screen name="Menus" component={MenusTab} />
      <Root.Screen name="CategoryBusinesses" component={CategoryBusinessesScreen} />
      <Root.Screen name="Wallet" component={WalletScreen} />
      <Root.Screen name="FootballChallenge" component={FootballChallengeScreen} />
      <Root.Screen name="Notifications" component={NotificationsScreen} />
      <Root.Screen name="Addresses" component={AddressesScreen} />
      <Root.Screen name="BusinessMenu" component={BusinessMenuScreen} />
      <Root.Screen name="CheckoutAddress" component={CheckoutAddressScreen} />
      <Root.Screen name="MultiBusinessCheckout" component={MultiBusinessCheckoutScreen} />
      <Root.Screen name="MyOrders" component={MyOrdersScreen} />
      <Root.Screen name="DeliveryDashboard" component={DeliveryDashboardScreen} />
      <Root.Screen name="AIAssistant" component={AIAssistantScreen} />
    </Root.Navigator>
  );
}

function AuthStack() {
  return (
    <Auth.Navigator screenOptions={{ headerShown: false }}>
      <Auth.Screen name="Login" component={LoginScreen} />
    </Auth.Navigator>
  );
}
