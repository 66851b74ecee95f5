/*
 * Drives the accounting screen through a failed load, a retry and two failed refreshes, to check
 * that amounts appear only from a complete answer and then outlast later failures.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { answerRequests } from '../../../../testing/answerRequests';
import { showScreen } from '../../../../testing/showScreen';
import { BusinessAccountingScreen } from './BusinessAccountingScreen';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));

test('without one whole answer there are no amounts; then they stay beside a failure', async () => {
  // Read anew at each request, so changing it alters the next answers. Only the statement's
  // request fails; the others succeed, and still no amount may show.
  let status = 503;
  answerRequests(({ url }) =>
    status !== 200 && url.includes('/statement')
      ? { status, data: { message: 'Down' } }
      : { data: { data: { summary: { gross_sales: 1200000 } } } },
  );
  await showScreen('Main', () => <BusinessAccountingScreen />);
  await screen.findByText('Could not load accounting data.');
  expect(screen.queryByText(/IQD/)).toBeNull();

  status = 200;
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  await screen.findByText('1,200,000 IQD');

  // Calls the handler directly, since a test can't pull the list down.
  const refresh = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  // Unlike the 503 above, a 403 has its own message shown.
  status = 403;
  await refresh();
  await screen.findByText('Down');
  expect(screen.getByText('1,200,000 IQD')).toBeTruthy();

  // A mere message is no account, whatever its status says.
  answerRequests(() => ({ data: { message: 'Busy' } }));
  await refresh();
  await screen.findByText('Could not load accounting data.');
  expect(screen.getByText('1,200,000 IQD')).toBeTruthy();
});
