/*
 * Tests the basket store against a mocked key-value store and fake timers. Each test starts its
 * own run of the app with startApp, acts through the store's methods, and then compares the state
 * with what was written to or removed from the device. The time that passes matters, since edits
 * are written after 250 ms while taking over a cart or clearing the basket doesn't wait.
 */
import type { MenuCartLine } from '@/core/records/cartLine';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names start with "mock". The store is required later, in startApp, when this object exists.
 */
const mockDevice = { get: jest.fn(), set: jest.fn(), remove: jest.fn() };
jest.mock('@/platform/keyValueStore', () => ({ keyValueStore: mockDevice }));

const line: MenuCartLine = { item_id: 1, businessId: '12', price: 1500, qty: 2 };
const foreign: MenuCartLine = { item_id: 5, businessId: '7', qty: 1 };

/** The basket of a new run of the app. */
function startApp() {
  // The store lives in its module, so a fresh module is a fresh run with an empty basket. What
  // comes back is getState itself, so each basket() reads the state of that moment.
  jest.resetModules();
  const { useMultiBusinessCartStore } =
    require('./useMultiBusinessCartStore') as typeof import('./useMultiBusinessCartStore');
  return useMultiBusinessCartStore.getState;
}

const written = () => mockDevice.set.mock.calls.map(([, text]) => JSON.parse(text));

beforeEach(() => {
  // Must come before the store is used, so that its delayed saves wait for the timers that the
  // tests advance.
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue();
  mockDevice.set.mockReset().mockResolvedValue(undefined);
  mockDevice.remove.mockReset().mockResolvedValue(undefined);
  // Unless a test says otherwise, the device has nothing kept.
  mockDevice.get.mockReset().mockResolvedValue(null);
});

test('writes a burst of changes once, and nothing after the basket was emptied', () => {
  const basket = startApp();
  basket().addItem(line);
  // The note comes at 200 ms, before the 250 ms are over, so at 450 ms there is one write with
  // both the line and the note. The new quantity is only 100 ms old when the basket is cleared, so
  // it is never written, and the key is removed instead.
  jest.advanceTimersByTime(200);
  basket().setBusinessNote(12, 'No onions');
  jest.advanceTimersByTime(250);
  expect(written()).toMatchObject([{ groups: [{ businessId: '12', note: 'No onions' }] }]);
  basket().updateQty(line, 5);
  jest.advanceTimersByTime(100);
  basket().clearCart();
  jest.runAllTimers();
  expect(written()).toHaveLength(1);
  expect(mockDevice.remove.mock.calls).toEqual([['@multi_business_cart_v1']]);
});

test('a line added while the device still reads is all there is, and the basket is loaded', async () => {
  const basket = startApp();
  // Not awaited yet, so that the line is added while the read is still pending.
  const loading = basket().loadCart();
  basket().addItem(foreign);
  await loading;
  expect(basket()).toMatchObject({ loaded: true, groups: [{ businessId: '7' }] });
});

// The numbers are the groups expected afterwards and the removals on the device. Content that was
// read but has no valid line is removed; text that can't be parsed and a failed read are left
// alone. Restoring writes nothing in either case.
test.each([
  ['sound', async () => JSON.stringify({ groups: [{ businessId: 7, items: [foreign] }] }), 1, 0],
  ['without a valid line', async () => '{"groups":[{"businessId":7,"items":[{}]}]}', 0, 1],
  ['that is none', async () => '{"groups', 0, 0],
  ['that can not be read', () => Promise.reject(new Error('disk')), 0, 0],
])('restores a basket %s', async (_, read, groups, removed) => {
  const basket = startApp();
  mockDevice.get.mockImplementation(read);
  await basket().loadCart();
  expect(basket().loaded).toBe(true);
  expect(basket().groups).toHaveLength(groups);
  expect(mockDevice.remove).toHaveBeenCalledTimes(removed);
  expect(written()).toEqual([]);
});

test('takes over the cart that the user was asked about, and no other', () => {
  const basket = startApp();
  const cart = { singleItems: [line], singleBusinessId: '12', newItem: foreign };
  // 13 is not the '12' of the cart, so this is refused before anything changes. The later 12
  // matches because ids are compared as text.
  expect(basket().activateFromSingleCart({ ...cart, expectedBusinessId: 13 })).toEqual({
    added: false,
    code: 'single_cart_changed',
  });
  expect(basket().groups).toEqual([]);
  expect(written()).toEqual([]);
  expect(basket().activateFromSingleCart({ ...cart, expectedBusinessId: 12 }).added).toBe(true);
  expect(basket().groups).toHaveLength(2);
  // No timer has been advanced here, which proves that the takeover is written at once.
  expect(written()).toEqual([{ groups: basket().groups }]);
});

test("keeps the server's limits while it allows such orders", () => {
  const basket = startApp();
  basket().setAvailability({ enabled: true, limits: { max_businesses: 1 } });
  basket().addItem(line);
  // The line of business 12 already fills the limit of one. Once the feature is off, the
  // availability is null and its limits go with it, so the same line is accepted.
  expect(basket().addItem(foreign).code).toBe('multi_cart_business_limit');
  basket().setAvailability({ enabled: false, limits: { max_businesses: 1 } });
  expect(basket()).toMatchObject({ featureEnabled: false, availability: null });
  expect(basket().addItem(foreign).added).toBe(true);
});

test('learns what a business is called and charges, and forgets neither', () => {
  const basket = startApp();
  const rules = [{ min_order: 0, max_order: null, delivery_price: 1000 }];
  basket().addItem(line);
  basket().updateBusinessMetadata('12', { businessName: 'Naz', deliveryRules: rules });
  // The number 12 finds the group '12', and an empty name or null rules are skipped instead of
  // overwriting what is known.
  basket().updateBusinessMetadata(12, { businessName: '', deliveryRules: null });
  expect(basket().groups).toMatchObject([{ businessName: 'Naz', deliveryRules: rules }]);
});
