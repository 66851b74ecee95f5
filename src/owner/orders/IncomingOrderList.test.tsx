/*
 * Checks what an owner reads above and on the orders, and what happens when an order was already
 * answered elsewhere. The first test renders the list with given orders; the second runs the whole
 * tab against answered requests.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { showDialog } from '@/platform/dialogs';

import { answerRequests } from '../../../testing/answerRequests';
import { settle } from '../../../testing/settle';
import { showScreen } from '../../../testing/showScreen';
import { readIncomingOrder } from './incomingOrder';
import { IncomingOrderList } from './IncomingOrderList';
import { OwnerOrdersTab } from './OwnerOrdersTab';

// A signed-in user who is already loaded, so that the screen needs no session.
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ user: { id: 4 }, loading: false }),
}));
jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));

const CHECKED = 'Ziruzi is checking. After that you can confirm or reject.';

// The last number is how often the sentence about checking appears. In the third case it is 2, as
// the general advice and the note on the pending order say the same.
test.each([
  ['Please confirm or reject them below.', ['admin_confirmed', 'admin_confirmed'], 0],
  ['1 of them can be confirmed or rejected below.', ['admin_confirmed', 'pending'], 1],
  [CHECKED, ['pending', 'delivered'], 2],
])('an owner reads "%s" of %j', async (advice, statuses, checked) => {
  const orders = statuses.map((status, i) => readIncomingOrder({ id: i + 1, status }));
  await showScreen('MenuOrders', () => (
    <IncomingOrderList
      orders={orders}
      businessName="Nan"
      waiting={2}
      failed={false}
      loading={false}
      reload={jest.fn()}
      onStatus={jest.fn()}
    />
  ));
  expect(screen.getByText('2 need confirmation')).toBeVisible();
  // The advice may appear more than once, so the first match is taken.
  expect(screen.getAllByText(advice)[0]).toBeVisible();
  expect(screen.queryAllByText(CHECKED)).toHaveLength(checked);
});

test('an order that was answered on another phone says so, and shows how', async () => {
  // Read anew at each request, so changing it later changes what the next load returns.
  let status = 'admin_confirmed';
  answerRequests(({ method }) =>
    method === 'PUT' ? { status: 409, data: { message: 'No' } } : { data: [{ id: 7, status }] },
  );
  await showScreen('MenuOrders', () => <OwnerOrdersTab businessId={101} businessName="Nan" />);
  // Must change before the press: the 409 refuses the confirmation, and the orders loaded after it
  // have to show the new state.
  status = 'business_confirmed';
  fireEvent.press(screen.getByText('Confirm Order'));
  await settle();
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ text: expect.stringMatching(/already been answered/) }),
  );
  expect(screen.getByText('Business Confirmed')).toBeVisible();
  expect(screen.queryByText('Confirm Order')).toBeNull();
});
