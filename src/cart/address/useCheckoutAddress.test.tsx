/*
 * Tests how the checkout picks an address: by distance, by the last order, by default, or by hand.
 * The real hook runs on a real query client, while the user, the phone's location and the server's
 * answers are made up. Each test calls open, which mounts the hook and returns helpers to read its
 * state, change the server's list, mount it again or hand it an address. The phone stands at
 * latitude 36.19 throughout, and the addresses differ from it only in latitude.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { readAddress } from '@/addresses/readAddress';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useAuth } from '@/core/session/AuthProvider';
import * as location from '@/platform/location';

import { answerRequests, neverAnswer } from '../../../testing/answerRequests';
import { settle } from '../../../testing/settle';
import { findNearestAddressForLocation } from './addressChoice';
import { forgetLastOrderAddress, saveLastOrderAddressToStorage } from './lastOrderAddress';
import { useCheckoutAddress } from './useCheckoutAddress';

jest.mock('@/core/session/AuthProvider');
jest.mock('@/platform/location', () => ({
  offersLocation: true,
  mayLocate: jest.fn(),
  askToLocate: jest.fn(),
  getLastPosition: jest.fn(),
  getCurrentPosition: jest.fn(),
}));

// Query results are passed on in a microtask instead of through the library's zero timer.
notifyManager.setScheduler(queueMicrotask);

const phone = { latitude: 36.19, longitude: 44.01 };
/**
 * Takes the latitude as a number or as text, since both have to end up as a usable position.
 */
const north = (id: number, lat: unknown) => readAddress({ id, lat, lon: '44.01' });
/**
 * 0.0017 degrees of latitude is about 189 metres from the phone, so this one is near, but b with
 * 0.0011 degrees, about 122 metres, is nearer.
 */
const a = north(1, 36.1917);
const b = north(2, '36.1911');
const c = north(3, 35);
/**
 * 0.0018 degrees is just over 200 metres, so this one falls outside the radius by a hair.
 */
const d = north(4, 36.1918);
/**
 * Has no position, so distance can't choose it; only its default mark, a pick or its place in the
 * list can.
 */
const home = readAddress({ id: 5, is_default: 1 });

beforeEach(async () => {
  jest.mocked(useAuth).mockReturnValue({ user: { id: 1 } } as never);
  jest.mocked(location.mayLocate).mockResolvedValue(true);
  jest.mocked(location.getLastPosition).mockResolvedValue(phone);
  // The last order went to c, over 100 kilometres away, so c is chosen only when nothing near is
  // found.
  await saveLastOrderAddressToStorage(c);
});

test.each([
  ['the nearest', [a, b, c], phone, 2],
  ['the first of two as near', [a, { ...a, id: 9 }], phone, 1],
  ['none beyond 200 metres', [d], phone, undefined],
  ['none without a point', [readAddress({ id: 1, lat: 36.19 })], phone, undefined],
  ['none without knowing where the phone is', [a], null, undefined],
])('finds by distance: %s', (_, addresses, position, id) =>
  expect(findNearestAddressForLocation(addresses, position)?.id).toBe(id),
);

/** The checkout opens, in an app that knows these addresses. */
async function open(addresses: SavedAddress[], returned?: SavedAddress, status = 200) {
  // Each open has its own cache, which reopen shares. Without retries a 500 shows as a failure at
  // once, and the endless gcTime keeps the list while no hook is mounted.
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity } },
  });
  // The answer reads this object at each request, so change only has to swap the list and reload.
  const server = { addresses };
  const requests = answerRequests(() => ({
    status,
    data: { data: server.addresses },
  }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const start = () =>
    renderHook((props: { returned?: SavedAddress }) => useCheckoutAddress(props.returned), {
      wrapper,
      initialProps: { returned },
    });
  let hook = start();
  await settle();
  return {
    requests,
    seen: () => hook.result.current,
    chosen: () => hook.result.current.address?.id,
    async change(newAddresses: SavedAddress[]) {
      server.addresses = newAddresses;
      act(() => hook.result.current.reload());
      await settle();
    },
    async reopen() {
      hook.unmount();
      hook = start();
      await settle();
    },
    async bringBack(address: SavedAddress) {
      hook.rerender({ returned: address });
      await settle();
    },
  };
}

test('chooses the place where the customer is, else where the last order went, else the default', async () => {
  expect((await open([home, a, b, c])).chosen()).toBe(2);
  expect((await open([home, c, d])).chosen()).toBe(3);
  // The last order's address isn't in this list, so the default one is next.
  expect((await open([d, home])).chosen()).toBe(5);
  await forgetLastOrderAddress();
  // With no last order and no default, the first in the list is taken, though it is too far to
  // count as near.
  expect((await open([d, c])).chosen()).toBe(4);
});

test('asks nobody for the permission to locate', async () => {
  jest.mocked(location.mayLocate).mockResolvedValue(false);
  expect((await open([home, a, b, c])).chosen()).toBe(3);
  expect(location.askToLocate).not.toHaveBeenCalled();
});

test('keeps what the customer picks, until it is gone or the checkout opens anew', async () => {
  const checkout = await open([home, b, c]);
  act(() => checkout.seen().selectCheckoutAddress(c));
  // This pick has no id, so it is ignored and c stays chosen.
  act(() => checkout.seen().selectCheckoutAddress({ label: 'without an id' }));
  await checkout.change([home, b, { ...c, label: 'Office' }]);
  // The choice is looked up by id in the new list, so the changed label arrives without another
  // pick.
  expect(checkout.seen().address).toMatchObject({ id: 3, label: 'Office' });
  await checkout.change([home, b]);
  expect(checkout.chosen()).toBe(2);
  act(() => checkout.seen().selectCheckoutAddress(home));
  // A pick lives in the state of one mount, so the new one chooses by distance again.
  await checkout.reopen();
  expect(checkout.chosen()).toBe(2);
});

test('takes a new address before the list has it', async () => {
  const checkout = await open([home, b], a);
  // The list has finished loading without a, so a is dropped for the usual choice.
  expect(checkout.chosen()).toBe(2);
  answerRequests(neverAnswer);
  // Both calls share one act, so that the pick and the running request reach the same render. With
  // no request running, an address outside the list would be replaced at once.
  act(() => {
    checkout.seen().selectCheckoutAddress(d);
    checkout.seen().reload();
  });
  expect(checkout.seen()).toMatchObject({ address: { id: 4 }, loading: false });
  await checkout.bringBack(c);
  expect(checkout.chosen()).toBe(3);
});

test('an address that is known can be used at once, however long the server takes', async () => {
  const checkout = await open([home, b]);
  answerRequests(neverAnswer);
  // The list from the first mount is still cached, so b is there while the new request hangs.
  await checkout.reopen();
  expect(checkout.seen()).toMatchObject({ address: { id: 2 }, loading: false });
});

test('says when the addresses could not be loaded, and asks for none without a customer', async () => {
  const checkout = await open([home], undefined, 500);
  expect(checkout.seen()).toMatchObject({ address: null, loading: false, failed: true });
  jest.mocked(useAuth).mockReturnValue({ user: null } as never);
  const guest = await open([home]);
  expect(guest.requests).toEqual([]);
  expect(guest.seen()).toMatchObject({ addresses: [], address: null, loading: false });
});
