// The menus, the carts and where orders go, in one piece. Were they loaded one by one, the bundler
// would put what they share among the scripts that hold up the start.
export { default as AddressesScreen } from '@/addresses/AddressesScreen';
export { default as CheckoutAddressScreen } from '@/addresses/CheckoutAddressScreen';
export { default as MultiBusinessCheckoutScreen } from '@/cart/basket/MultiBusinessCheckoutScreen';
export { cartBars, clearUpAfterUser, restoreCarts } from '@/cart/cartLifetime';
export { default as BusinessMenuScreen } from '@/menu-screen/BusinessMenuScreen';
export { default as MyOrdersScreen } from '@/orders/MyOrdersScreen';
export { OrderFeedbackPrompt } from '@/orders/OrderFeedbackPrompt';
