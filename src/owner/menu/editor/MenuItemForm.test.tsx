import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { answerRequests } from '../../../../testing/answerRequests';
import { showScreen } from '../../../../testing/showScreen';
import { readOwnMenu } from '../records/readOwnMenu';
import type { EditedItem } from './editedItem';
import { MenuItemForm } from './MenuItemForm';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));

const menu = readOwnMenu('7', {
  overview: null,
  categories: { categories: [{ id: 3, name: 'Drinks', items: [] }] },
  settings: null,
});
const tea: EditedItem = {
  unsaved: { typed: { name: 'Tea', price: '1000', global_category_id: '3' }, opened: {} },
};

test('an item that is on its way when another screen covers its form is sent once', async () => {
  let arrive = () => {};
  const requests = answerRequests(({ method }) =>
    method === 'POST'
      ? new Promise((resolve) => (arrive = () => resolve({ data: { id: 9 } })))
      : { data: { categories: [] } },
  );
  const onSaved = jest.fn();
  let navigation!: NavigationProp<ReactNavigation.RootParamList>;
  await showScreen('Main', () => {
    navigation = useNavigation();
    return (
      <MenuItemForm
        edited={tea}
        businessId="7"
        menu={menu}
        isFashion={false}
        onRestore={() => undefined}
        onClose={() => undefined}
        onSaved={onSaved}
      />
    );
  });
  const save = () =>
    act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Add Item' })));
  await save();
  await act(async () => navigation.navigate('MyOrders'));
  await act(async () => navigation.goBack());
  await save();
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
  await act(async () => arrive());
  expect(onSaved.mock.calls).toEqual([[tea]]);
});
