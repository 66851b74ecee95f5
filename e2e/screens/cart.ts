import type { Page } from '@playwright/test';

import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';
import { pressWords, stopClocks } from './steps';

/** Drinks, of a business that has them without options. */
const linesOf = (businessId: number) =>
  [19, 21].map((place) => ({
    businessId,
    item_id: businessId * 10000 + place,
    name: 'Zagros Cola',
    price: 2000,
    qty: place - 18,
    image: 'pictures/item/package.svg',
  }));
export const CART = { '@cart_items': { businessId: 101, items: linesOf(101) } };
const BASKET = {
  '@multi_business_cart_v1': {
    groups: [101, 103].map((businessId) => ({ businessId, items: linesOf(businessId) })),
  },
};
const pressBasket = pressWords('Multi-business cart');

/** From now on, the server takes no orders for several businesses. */
async function endGroupedOrders(page: Page) {
  await page.getByRole('button', { name: 'Multi-business cart' }).first().waitFor();
  await page.route('**/order-groups/availability', (route) =>
    route.fulfill({ json: { enabled: false } }),
  );
}

export const cart: AppScreen[] = [
  { name: 'cart', phone: SILVER_CUSTOMER, kept: CART, path: ['globalCart.reviewCart'] },
  {
    name: 'cart-addresses',
    phone: SILVER_CUSTOMER,
    kept: CART,
    path: ['globalCart.reviewCart', 'menuPage.change'],
  },
  {
    name: 'order-review',
    phone: SILVER_CUSTOMER,
    kept: CART,
    path: ['globalCart.reviewCart', stopClocks, 'menuPage.placeOrder'],
  },
  {
    name: 'order-placed',
    phone: SILVER_CUSTOMER,
    kept: CART,
    path: ['globalCart.reviewCart', 'menuPage.placeOrder', 'menuPage.sendNow'],
  },
  { name: 'basket', phone: SILVER_CUSTOMER, kept: BASKET, path: [pressBasket] },
  {
    name: 'basket-off',
    phone: SILVER_CUSTOMER,
    kept: BASKET,
    path: [endGroupedOrders, pressBasket],
  },
];
