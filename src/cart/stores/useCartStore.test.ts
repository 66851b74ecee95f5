/*
 * Runs the cart store on a fake device and a fake clock, to see what it writes, when, and what it
 * brings back. A test gets a new store from `startApp`, calls its methods, and then reads the
 * state or the texts handed to `mockDevice.set`. What the device answers has to be set before
 * `loadCart` asks for it.
 */
import type { MenuCartLine } from '@/core/records/cartLine';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables whose names
 * begin with `mock`. The factory runs when the store is required, after this is set.
 */
const mockDevice = { get: jest.fn(), set: jest.fn(), remove: jest.fn() };
jest.mock('@/platform/keyValueStore', () => ({ keyValueStore: mockDevice }));

jest.mock('../reminder/abandonedCartReminder');

let mockLeaveApp: () => void;
jest.mock('@/platform/appState', () => ({
  onAppState: (callback: (foreground: boolean) => void) => (mockLeaveApp = () => callback(false)),
}));

const EMPTY = { items: [], businessId: null };
const line: MenuCartLine = { item_id: 1, businessId: '12', price: 1500, qty: 2 };
const foreign: MenuCartLine = { item_id: 5, businessId: '7', qty: 1 };

/** The cart of a new run of the app. */
function startApp() {
  // Without the reset, `require` would return the cached store with the lines of the test before.
  // The result is `getState` itself, so `cart()` reads the current state at each call.
  jest.resetModules();
  return (require('./useCartStore') as typeof import('./useCartStore')).useCartStore.getState;
}

const written = () => mockDevice.set.mock.calls.map(([, text]) => JSON.parse(text));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue();
  mockDevice.set.mockReset().mockResolvedValue(undefined);
  mockDevice.get.mockReset().mockResolvedValue(null);
});

// The last change comes at 400 ms and starts the wait of 600 ms again: nothing is written at 999
// ms, everything at 1000 ms. An id of '1', an empty color and an undefined variant still mean the
// same line.
test('writes a burst of changes once, a moment after the last', () => {
  const cart = startApp();
  cart().addItem(line);
  jest.advanceTimersByTime(200);
  cart().updateQty({ ...line, item_id: '1', color: '' }, 3);
  jest.advanceTimersByTime(200);
  cart().updateQty({ ...line, variant_id: undefined }, 4);
  jest.advanceTimersByTime(599);
  expect(written()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(written()).toEqual([{ items: [{ ...line, qty: 4 }], businessId: '12' }]);
  expect(cart().getSubtotal()).toBe(6000);
  expect(cart().getTotalCount()).toBe(4);
});

test('writes an emptied cart at once, and nothing older after it', () => {
  const cart = startApp();
  cart().addItem(line);
  // The write of the added line is still waiting here. If it weren't dropped, it would put the
  // line back on the device after the empty cart.
  jest.advanceTimersByTime(100);
  cart().clearCart();
  expect(written()).toEqual([EMPTY]);
  jest.runAllTimers();
  expect(written()).toHaveLength(1);
});

test('writes the last change when the app leaves the screen', () => {
  const cart = startApp();
  cart().addItem(line);
  mockLeaveApp();
  expect(written()).toEqual([{ items: [line], businessId: '12' }]);
  jest.runAllTimers();
  expect(written()).toHaveLength(1);
});

test('brings back the cart of the last run, once', async () => {
  const cart = startApp();
  mockDevice.get.mockResolvedValue(JSON.stringify({ items: [line], businessId: 12 }));
  await cart().loadCart();
  expect(cart()).toMatchObject({ items: [line], businessId: '12' });
  // The device still answers with the old cart, so a second restore would undo this.
  cart().updateQty(line, 0);
  await cart().loadCart();
  expect(cart()).toMatchObject(EMPTY);
});

test('a line added before the last cart is back is all there is', async () => {
  const cart = startApp();
  // Holds the read open until `answer` is called, so that the line gets in during the load. The
  // second store has its line before the load begins.
  let answer = (_text: string) => {};
  mockDevice.get.mockReturnValue(new Promise<string>((resolve) => (answer = resolve)));
  const loading = cart().loadCart();
  cart().addItem(foreign);
  answer(JSON.stringify({ items: [line], businessId: 12 }));
  await loading;
  expect(cart()).toMatchObject({ items: [foreign], businessId: '7' });

  const early = startApp();
  early().addItem(foreign);
  await early().loadCart();
  expect(early()).toMatchObject({ items: [foreign], businessId: '7' });
});

// The last column is what gets written: nothing after a failed read, an empty cart over one that
// was read but can't be used.
test.each([
  ['that can not be read', () => Promise.reject(new Error('disk')), []],
  ['that is none', async () => '{"items":[', [EMPTY]],
  [
    'of two businesses',
    async () => JSON.stringify({ items: [line, foreign], businessId: 12 }),
    [EMPTY],
  ],
])('starts empty after a cart %s', async (_, read, rewritten) => {
  const cart = startApp();
  mockDevice.get.mockImplementation(read);
  await cart().loadCart();
  jest.runAllTimers();
  expect(cart()).toMatchObject(EMPTY);
  expect(written()).toEqual(rewritten);
});

test('guards a cart from the lines of another business as the caller asks', () => {
  const cart = startApp();
  cart().addItem(line);
  expect(cart().tryAddItemForBusiness(foreign)).toMatchObject({
    added: false,
    code: 'cart_business_conflict',
    businessId: '12',
  });
  expect(cart().replaceCartWithItem(foreign, { expectedBusinessId: 13 })).toMatchObject({
    code: 'cart_business_changed',
  });
  expect(cart().items).toEqual([line]);
  expect(cart().addItem(foreign)).toEqual({
    added: true,
    code: null,
    businessId: '7',
    replaced: true,
  });
  expect(() => cart().addItem({ item_id: 1 })).toThrow('cart_item_scope_invalid');
  expect(cart()).toMatchObject({ items: [foreign], businessId: '7' });
});

test('finds the line to change by its choices', () => {
  const cart = startApp();
  // 9 and 4 are the same choices as 4 and 9 below. The line without choices is another one and
  // keeps its 2.
  const choices = [{ option_group_id: 3, option_ids: [9, 4] }];
  cart().addItem(line);
  cart().addItem({ ...line, option_selections: choices });
  const sameChoices = [{ option_group_id: 3, option_ids: [4, 9] }];
  cart().updateQty({ ...line, option_selections: sameChoices }, 7);
  expect(cart().items.map(({ qty }) => qty)).toEqual([2, 7]);
  cart().removeItem(line);
  expect(cart().items).toEqual([{ ...line, qty: 7, option_selections: choices }]);
});
