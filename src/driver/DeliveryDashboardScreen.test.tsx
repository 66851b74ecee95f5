/*
 * Opens the delivery screen with no user signed in and follows what a guest meets: the sign-in
 * first, then, after going back, the notice that stands in place of the dashboard.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';

import DeliveryDashboardScreen from './DeliveryDashboardScreen';

jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ user: null, loading: false }),
}));

test('a guest whom a message leads here comes to the sign-in, and asks for no orders', async () => {
  const requests = answerRequests(() => ({}));
  let navigation: NavigationProp<ReactNavigation.RootParamList>;
  await showScreen('DeliveryDashboard', () => {
    navigation = useNavigation();
    return <DeliveryDashboardScreen />;
  });
  expect(screen.getByText(/^At Auth/)).toBeVisible();
  await act(async () => navigation.goBack());
  expect(screen.getByText('Please log in first')).toBeVisible();
  // Compared last, so it covers both the way to the sign-in and the return.
  expect(requests).toEqual([]);
});
