/*
 * Checks where putIntoCart leaves a line and what it asks the customer on the way. Each test
 * starts signed in, with business 7 in the cart and an empty basket; a mocked question gives the
 * customer's answer, and answerRequests decides what the server says of orders with several
 * businesses. The stores are real and shared by all tests, so they are cleared before each one.
 */
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { queryClient } from '@/core/api/queryClient';
import { saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';

import { answerRequests, neverAnswer } from '../../testing/answerRequests';
import { putIntoCart, type ConflictAnswer } from './putIntoCart';

/**
 * No currency is given, which putIntoCart counts as IQD; a test that needs dollars adds them.
 */
const lineOf = (businessId: string) => ({ item_id: 5, businessId, price: 1000, qty: 1 });
const cart = () => useCartStore.getState().items.map((line) => line.businessId);
const basket = () => useMultiBusinessCartStore.getState().groups.map((group) => group.businessId);

/**
 * Read when a request is answered, not when the handler is set, so a test can still change it
 * after the setup.
 */
let isBasketOffered = true;
beforeEach(async () => {
  queryClient.clear();
  isBasketOffered = true;
  answerRequests(() => (isBasketOffered ? { data: { enabled: true } } : { status: 500 }));
  await saveSession('token');
  // Without a user, putIntoCart would take the customer for a guest and add to a basket without
  // asking the server.
  useUserStore.getState().setUser({ id: 1 });
  useMultiBusinessCartStore.getState().clearCart();
  useCartStore.getState().clearCart();
  useCartStore.getState().addItem(lineOf('7'));
});
afterAll(() => queryClient.clear());

// Null leaves business 7 alone, a replacement leaves only 8, and a basket takes both lines and
// empties the cart.
test.each<[ConflictAnswer, string, string[], string[]]>([
  [null, 'kept', ['7'], []],
  ['replace', 'inCart', ['8'], []],
  ['multi', 'inBasket', [], ['7', '8']],
])(
  'to the question about a cart of another business, %p',
  async (answer, outcome, inCart, inBasket) => {
    const ask = jest.fn(async () => answer);
    expect(await putIntoCart(lineOf('8'), ask)).toBe(outcome);
    expect(ask).toHaveBeenCalledWith({ with: 'cart', basketAvailable: true });
    expect(cart()).toEqual(inCart);
    expect(basket()).toEqual(inBasket);
  },
);

test.each([
  ['the server takes one', false, 'IQD'],
  ['all of it is in dinars', true, 'USD'],
] as const)(
  'an order with several businesses is offered only when %s',
  async (_, isOffered, currency) => {
    // A status of 500 makes the availability null, and only a plain true offers the basket.
    isBasketOffered = isOffered;
    const ask = jest.fn(async () => null);
    await putIntoCart({ ...lineOf('8'), currency }, ask);
    expect(ask).toHaveBeenCalledWith({ with: 'cart', basketAvailable: false });
  },
);

describe('a basket', () => {
  beforeEach(async () => {
    // The outer setup has run by now, so the cart of 7 and this line become a basket of 7 and 8.
    await putIntoCart(lineOf('8'), async () => 'multi');
    // What the server said of such orders is old by then.
    jest.useFakeTimers({ now: Date.now() + 60000 });
  });
  afterEach(() => jest.useRealTimers());

  test('takes nothing more while nobody can tell whether it can be ordered', async () => {
    isBasketOffered = false;
    expect(await putIntoCart(lineOf('9'), jest.fn())).toBe('basketUnavailable');
    expect(basket()).toEqual(['7', '8']);
  });

  test('takes more on a slow line, as it did before', async () => {
    answerRequests(neverAnswer);
    const adding = putIntoCart(lineOf('9'), jest.fn());
    // Longer than the 4000 ms that putIntoCart waits; after that the availability stored with the
    // basket counts, which was true.
    await jest.advanceTimersByTimeAsync(5000);
    expect(basket()).toEqual(['7', '8', '9']);
    await adding;
  });

  test('takes no dollars, which would keep it from being ordered', async () => {
    const dollars = { ...lineOf('9'), currency: 'USD' as const };
    expect(await putIntoCart(dollars, jest.fn())).toBe('otherCurrency');
    expect(basket()).toEqual(['7', '8']);
  });

  // In the last row business 8 is already in the basket, and the cart still ends with a single
  // line of it.
  test.each<[string, ConflictAnswer, string, string[], string[]]>([
    ['9', null, 'kept', [], ['7', '8']],
    ['9', 'replace', 'inCart', ['9'], []],
    ['8', 'replace', 'inCart', ['8'], []],
  ])(
    'that can not be ordered makes way for business %s, if the answer is %p',
    async (businessId, answer, outcome, inCart, inBasket) => {
      // A clear no, unlike a failed request, leads to the question instead of basketUnavailable.
      answerRequests(() => ({ data: { enabled: false } }));
      const ask = jest.fn(async () => answer);
      expect(await putIntoCart(lineOf(businessId), ask)).toBe(outcome);
      expect(ask).toHaveBeenCalledWith({ with: 'basket' });
      expect(cart()).toEqual(inCart);
      expect(basket()).toEqual(inBasket);
    },
  );
});
