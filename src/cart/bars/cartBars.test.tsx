/*
 * Tests both cart bars as the customer sees them, on the real stores. The first two tests fill the
 * single cart's store directly and check the words and the navigation; the last fills the basket
 * and checks that its bar waits for a user and for the server's answer. The stores are
 * module-wide, so what one test puts in them is still there for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { queryClient } from '@/core/api/queryClient';
import { LocaleProvider } from '@/i18n/LocaleProvider';

import { answerRequests } from '../../../testing/answerRequests';
import { readCartLine } from '../lines/readCartLine';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { GlobalMiniCartBar } from './GlobalMiniCartBar';
import { GlobalMultiBusinessCartBar } from './GlobalMultiBusinessCartBar';

/**
 * Read anew at each useAuth call, so a test can change the user between two renders.
 */
let mockUser: object | null = { id: 1 };
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: mockUser }) }));

const navigate = jest.fn();
const navigation = { navigate };

async function draw(bar: ReactElement) {
  const drawn = render(bar, { wrapper: LocaleProvider });
  // Lets promises that are already settled finish their state updates before anything is checked.
  await act(async () => undefined);
  return drawn;
}

// The name is trimmed and 2500.5 is shown as 2,501; a price of 0 shows no amount, and without a
// name the title is "Cart"; 2 at 12.5 make $25.
test.each([
  ['Kebab, 1 item · 2,501 IQD', { businessName: ' Kebab ', price: 2500.5 }],
  ['Cart, 2 items', { price: 0, qty: 2 }],
  ['Kani, 2 items · $25', { business: { name: 'Kani' }, price: 12.5, qty: 2, currency: 'USD' }],
])('the bar says "%s"', async (words, line) => {
  const item = readCartLine({ item_id: 1, businessId: 12, qty: 1, ...line });
  useCartStore.setState({ items: [item], businessId: '12' });
  await draw(<GlobalMiniCartBar navigation={navigation} />);
  const [title, summary] = screen.getAllByText(/./).map(({ props }) => props.children);
  // The direction mark and the no-break space are taken out so that the table can use plain
  // characters. Given a string, replace changes just the first match.
  expect(`${title}, ${summary}`.replace('\u200e', '').replace('\u00a0', ' ')).toBe(words);
});

test('the way back from the cart is kept without records, and a cart of nobody leads nowhere', async () => {
  // The record and the list in here must not appear in returnToParams below.
  const place = { businessId: 7, item: { id: 1 }, sizes: [1] };
  const bar = (
    <GlobalMiniCartBar
      navigation={navigation}
      currentRouteName="BusinessDetail"
      currentRouteParams={place}
    />
  );
  useCartStore.setState({ items: [{ item_id: 1, businessId: 12, qty: 1 }], businessId: '12' });
  await draw(bar);
  fireEvent.press(screen.getByText('Review cart'));
  expect(navigate.mock.calls).toEqual([
    [
      'BusinessMenu',
      {
        businessId: '12',
        openCart: true,
        fromGlobalCart: true,
        returnOnCartClose: true,
        returnToRoute: 'BusinessDetail',
        returnToParams: { businessId: 7 },
      },
    ],
  ]);

  // The items stay, so the bar is still drawn, but it is disabled and the press adds no second
  // call.
  act(() => useCartStore.setState({ businessId: null }));
  fireEvent.press(screen.getByText('Review cart'));
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('the basket shows once its user can order it', async () => {
  mockUser = null;
  const requests = answerRequests(() => ({ data: { enabled: true } }));
  const { addItem } = useMultiBusinessCartStore.getState();
  addItem({ item_id: 1, businessId: 12, qty: 3 });
  addItem({ item_id: 1, businessId: 7, qty: 2 });
  const { rerender } = await draw(<GlobalMultiBusinessCartBar navigation={navigation} />);
  // Without a user the server isn't asked, so the basket isn't known to be on offer and its bar
  // stays away.
  expect(requests).toEqual([]);
  expect(screen.queryByText('Multi-business cart')).toBeNull();

  mockUser = { id: 1 };
  // Changing mockUser draws nothing by itself; the rerender makes the bar see it.
  rerender(<GlobalMultiBusinessCartBar navigation={navigation} />);
  // 3 and 2 make 5 items. The bar joins its words with no-break spaces, which the query turns into
  // plain ones before it compares.
  expect(await screen.findByText('One order · 2 restaurants · 5 items')).toBeTruthy();
  queryClient.clear();
});
