/*
 * Opens the sheet with one fixed server reply and watches which callbacks it makes by itself. The
 * default address may be reported without a press, while closing the sheet takes the customer's
 * own choice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';
import { AddressSelectorSheet } from './AddressSelectorSheet';
import { readAddress } from './readAddress';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));

/**
 * Comes first in the list without being the default, so taking simply the first address would fail
 * the test.
 */
const work = { id: 1, label: 'Work' };
const home = { id: 2, label: 'Home', is_default: 1 };

async function open(reply: { status?: number; data?: object }, selectedId?: number) {
  const host = { onClose: jest.fn(), onSelect: jest.fn(), onAddAddress: jest.fn() };
  answerRequests(() => reply);
  await showScreen('MultiBusinessCheckout', () => (
    <AddressSelectorSheet visible selectedId={selectedId} {...host} />
  ));
  return host;
}

test('without a choice, the default address is taken, until the customer takes another', async () => {
  const host = await open({ data: [work, home] });
  // Compares the whole list of calls, so a second report of the default address would fail too.
  expect(host.onSelect.mock.calls).toEqual([[readAddress(home)]]);
  expect(host.onClose).not.toHaveBeenCalled();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/^Home/);

  await act(async () => void fireEvent.press(screen.getByText('Work')));
  expect(host.onSelect).toHaveBeenLastCalledWith(readAddress(work));
  expect(host.onClose).toHaveBeenCalled();
});

// The id 9 belongs to neither address. The last number in each row is how often adding an address
// is asked for.
test.each([
  ['a chosen address that is gone stays the choice', { data: [work, home] }, 9, 0],
  ['a customer without addresses is sent to add one', { data: [] }, undefined, 1],
  ['a failure sends nobody anywhere', { status: 500 }, undefined, 0],
])('%s', async (_, reply, selectedId, additions) => {
  const host = await open(reply, selectedId);
  expect(host.onSelect).not.toHaveBeenCalled();
  expect(host.onAddAddress).toHaveBeenCalledTimes(additions);
});
