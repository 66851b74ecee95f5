/*
 * Describes the screens between a filled cart and a placed order, for one shop and for several at
 * once. An entry names who is signed in, what the phone has kept and the steps to take.
 * `openScreen` writes `kept` to localStorage as JSON before the app starts, so nothing has to be
 * put into a cart by hand. The steps of `path` come after that, in their order.
 */
import type { Page } from '@playwright/test';

import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';
import { pressWords, stopClocks } from './steps';

/** Drinks without options. All menus have the cola two places behind the ayran. */
const linesOf = (businessId: number, ayran: number) => [
  {
    businessId,
    item_id: businessId * 10000 + ayran,
    name: 'Ayran',
    price: 1000,
    qty: 1,
    image: 'pictures/item/glass-of-milk.svg',
  },
  {
    businessId,
    item_id: businessId * 10000 + ayran + 2,
    name: 'Zagros Cola',
    price: 750,
    qty: 3,
    image: 'pictures/item/can_ice_b3261e_Zagros.svg',
  },
];
/**
 * The key is the one under which the app finds its cart. Business 101 with place 19 gives the
 * items 1010019 and 1010021, for 1000 + 3 × 750 = 3250 in total.
 */
export const CART = { '@cart_items': { businessId: 101, items: linesOf(101, 19) } };
const BASKET = {
  '@multi_business_cart_v1': {
    groups: [
      { businessId: 101, items: linesOf(101, 19) },
      { businessId: 103, items: linesOf(103, 14) },
    ],
  },
};
const pressBasket = pressWords('Multi-business cart');

/** From now on, the server takes no orders for several businesses. */
async function endGroupedOrders(page: Page) {
  // A route catches just the requests made after it is set. With the button there, the app has
  // started, and what it asks from then on is answered with `enabled: false`.
  await page.getByRole('button', { name: 'Multi-business cart' }).first().waitFor();
  await page.route('**/order-groups/availability', (route) =>
    route.fulfill({ json: { enabled: false } }),
  );
}

/**
 * `stopClocks` stands before the press that leads to the review, because it replaces `setInterval`
 * for later calls and leaves running intervals alone.
 */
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
