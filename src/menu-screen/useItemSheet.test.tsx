/*
 * Draws the hook inside a screen and checks what the sheet tells when its item's record can't be
 * loaded. Each render hands the hook's result to a mock, and the tests act on the latest one and
 * read it back. An item that was pressed, or whose record was loaded before, stays open through
 * the failure.
 */
import { focusManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { Text } from 'react-native';

import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { showDialog } from '@/platform/dialogs';

import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { settle } from '../../testing/settle';
import { showScreen } from '../../testing/showScreen';
import { useItemSheet } from './useItemSheet';

jest.mock('@/platform/dialogs');

const draw = jest.fn();
const lastDrawn = () => draw.mock.lastCall![0] as ReturnType<typeof useItemSheet>;

function Menu() {
  draw(useItemSheet('7'));
  return <Text>Menu</Text>;
}

const dress = { id: 6, name: 'Dress', price: 15000, has_variants: true };

test.each([
  ['a web page', '<html>Sign in</html>'],
  ['nothing', null],
  ['something else', { ok: true }],
])('%s in place of an item is none', async (_, data) => {
  answerRequests(() => ({ data }));
  await showScreen('BusinessMenu', () => <Menu />, { businessId: 7 });
  // Pressed rather than linked, so the failed load doesn't count as lost: the sheet stays open
  // with what was pressed.
  act(() => lastDrawn().openItemSheet(readMenuItem(dress)));
  await settle();
  expect(lastDrawn().sheet).toMatchObject({ open: true, item: { id: 6 }, details: 'error' });
});

test('an item that a link led to stays when it can not be brought up to date', async () => {
  answerRequests(() => ({ data: dress }));
  await showScreen('BusinessMenu', () => <Menu />, { businessId: 7, initialItemId: 6 });
  await settle();
  const requests = answerRequests(refuseConnection);
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60000);
  // The customer was in another app for a while.
  act(() => focusManager.setFocused(false));
  act(() => focusManager.setFocused(true));
  await settle();
  expect(requests).toHaveLength(1);
  // The first load left data behind, so this is a failed refetch and no loading error, and the
  // link isn't given up.
  expect(lastDrawn().sheet).toMatchObject({ open: true, details: 'success' });
  expect(showDialog).not.toHaveBeenCalled();
  now.mockRestore();
  // The manager is shared, so the forced focus has to end here.
  focusManager.setFocused(undefined);
});
