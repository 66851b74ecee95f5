import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showScreen } from '../../testing/showScreen';
import { Sheet } from './Sheet';

test('a sheet never covers another screen than its own, and is there again on the way back', async () => {
  let navigation!: NavigationProp<ReactNavigation.RootParamList>;
  await showScreen('BusinessMenu', () => {
    navigation = useNavigation();
    return (
      <Sheet open onClose={() => undefined} label="Cart">
        <Text>Two kebabs</Text>
      </Sheet>
    );
  });
  screen.getByText('Two kebabs');
  // As a tapped message does.
  await act(async () => navigation.navigate('MyOrders'));
  screen.getByText('At MyOrders {}');
  expect(screen.queryByText('Two kebabs', { includeHiddenElements: true })).toBeNull();
  await act(async () => navigation.goBack());
  screen.getByText('Two kebabs');
});
