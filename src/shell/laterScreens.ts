// The one door to all that lies behind the first tab and the sign-in. Were screens loaded one by
// one, the bundler would put what any two of them share among the scripts that hold up the start.
import '@/i18n/allEnglishTexts';

export { default as WalletScreen } from '@/account/points/WalletScreen';
export { default as ProfileScreen } from '@/account/profile/ProfileScreen';
export { default as AddressesScreen } from '@/addresses/AddressesScreen';
export { default as CheckoutAddressScreen } from '@/addresses/CheckoutAddressScreen';
export { default as AIAssistantScreen } from '@/assistant/AIAssistantScreen';
export { default as ExploreMapScreen } from '@/business/explore/ExploreMapScreen';
export { default as MultiBusinessCheckoutScreen } from '@/cart/basket/MultiBusinessCheckoutScreen';
export { default as BookmarksScreen } from '@/business/bookmarks/BookmarksScreen';
export { default as FollowingScreen } from '@/business/favourites/FollowingScreen';
export { default as BusinessDetailScreen } from '@/business/page/BusinessDetailScreen';
export { cartBars, clearUpAfterUser, resumeCarts } from '@/cart/cartLifetime';
export { default as BusinessesScreen } from '@/directory/business-list/BusinessesScreen';
export { default as CategoriesScreen } from '@/directory/categories/CategoriesScreen';
export { default as FAQScreen } from '@/directory/faq/FAQScreen';
export { default as HomeScreen } from '@/directory/home/HomeScreen';
export { default as FootballChallengeScreen } from '@/football/FootballChallengeScreen';
export { default as NotificationsScreen } from '@/core/notifications/NotificationsScreen';
export { default as DeliveryDashboardScreen } from '@/driver/DeliveryDashboardScreen';
export { default as BusinessMenuScreen } from '@/menu-screen/BusinessMenuScreen';
export { default as BusinessManagementScreen } from '@/owner/panel/BusinessManagementScreen';
export { default as MyOrdersScreen } from '@/orders/MyOrdersScreen';
export { OrderFeedbackPrompt } from '@/orders/OrderFeedbackPrompt';
