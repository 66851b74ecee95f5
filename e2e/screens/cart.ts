import type { AppScreen } from './openScreen';
import { SILVER_CUSTOMER } from './people';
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
const CART = { '@cart_items': { businessId: 101, items: linesOf(101) } };
const BASKET = {
  '@multi_business_cart_v1': {
    groups: [101, 103].map((businessId) => ({ businessId, items: linesOf(businessId) })),
  },
};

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
  {
    name: 'basket',
    phone: SILVER_CUSTOMER,
    kept: BASKET,
    path: [pressWords('Multi-business cart')],
  },
];
