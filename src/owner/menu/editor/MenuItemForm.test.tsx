import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { showDialog } from '@/platform/dialogs';

import { answerRequests } from '../../../../testing/answerRequests';
import { settle } from '../../../../testing/settle';
import { showScreen } from '../../../../testing/showScreen';
import { readOwnMenu } from '../records/readOwnMenu';
import type { EditedItem } from './editedItem';
import { MenuItemForm } from './MenuItemForm';

jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));

const menu = readOwnMenu('7', {
  overview: null,
  categories: { categories: [{ id: 3, name: 'Drinks', items: [] }] },
  settings: null,
});
const tea: EditedItem = {
  unsaved: { typed: { name: 'Tea', price: '1000', global_category_id: '3' }, opened: {} },
};

/** Draws the form as its list does, and gives what takes it away. */
async function openForm(edited: EditedItem | null) {
  const onRestore = jest.fn();
  let show!: (edited: EditedItem | null) => void;
  function Menu() {
    const [shown, setShown] = useState(edited);
    useEffect(() => void (show = setShown), []);
    const nothing = () => undefined;
    return (
      <MenuItemForm
        edited={shown}
        businessId="7"
        menu={menu}
        isFashion={false}
        onRestore={onRestore}
        onClose={nothing}
        onSaved={nothing}
      />
    );
  }
  await showScreen('Main', () => <Menu />);
  return { onRestore, close: () => act(async () => show(null)) };
}

test('a form that ended with the session is there again, and one that was closed is not', async () => {
  await openForm(tea);
  // As somebody who has to sign in again.
  screen.unmount();
  const { typed } = tea.unsaved!;
  const again = await openForm(null);
  expect(again.onRestore.mock.calls).toMatchObject([[{ unsaved: { typed } }]]);
  screen.unmount();
  await (await openForm(tea)).close();
  screen.unmount();
  expect((await openForm(null)).onRestore).not.toHaveBeenCalled();
});

test('an item that is on its way when its menu is opened anew is filled in again only if it fails', async () => {
  let refuse = () => {};
  answerRequests(({ method }) =>
    method === 'POST'
      ? new Promise((_, reject) => (refuse = () => reject(new Error('No line'))))
      : { data: { categories: [] } },
  );
  const onRestore = jest.fn();
  const ignore = () => undefined;
  const props = { businessId: '7', menu, isFashion: false, onClose: ignore, onSaved: ignore };
  let openAnew!: () => void;
  function Menu() {
    const [isAnew, setAnew] = useState(false);
    useEffect(() => void (openAnew = () => setAnew(true)), []);
    return isAnew ? (
      <MenuItemForm key="anew" edited={null} onRestore={onRestore} {...props} />
    ) : (
      <MenuItemForm edited={tea} onRestore={ignore} {...props} />
    );
  }
  await showScreen('Main', () => <Menu />);
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Add Item' })));
  await act(async () => openAnew());
  expect(onRestore).not.toHaveBeenCalled();
  await act(async () => refuse());
  await settle();
  const { typed } = tea.unsaved!;
  expect(onRestore.mock.calls).toMatchObject([[{ unsaved: { typed }, wasSent: true }]]);
});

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
  const press = (name: string) =>
    act(async () => void fireEvent.press(screen.getByRole('button', { name })));
  await press('Add Item');
  await act(async () => navigation.navigate('MyOrders'));
  await act(async () => navigation.goBack());
  await press('Add Item');
  await press('Back');
  // Whoever leaves can't take it back.
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'This is being saved' }),
  );
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
  await act(async () => arrive());
  expect(onSaved.mock.calls).toEqual([[tea]]);
});
