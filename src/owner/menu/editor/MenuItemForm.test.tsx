/*
 * Checks what becomes of a typed item while its save is under way, after that save fails, and when
 * its form is left or covered. A small screen runs the form over real drafts and hands its state
 * out to variables, through which the tests open items and look at the result. Requests are
 * answered by the tests themselves, so that a save can be held open while something else happens.
 * Drafts outlive a screen and would leak from one test into the next, so they are dropped before
 * each one.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { dropDraft, findDrafts, keepDraft } from '@/core/forms/drafts';

import { answerRequests } from '../../../../testing/answerRequests';
import { settle } from '../../../../testing/settle';
import { showScreen } from '../../../../testing/showScreen';
import { readOwnMenu } from '../records/readOwnMenu';
import type { ItemDraft } from './itemDraft';
import { MenuItemForm } from './MenuItemForm';
import { useItemForms, type ItemForms } from './useItemForms';

// No dialog opens here, so leaving a form waits for no answer from the user.
jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));

const categories = [
  { id: 3, name: 'Drinks', items: [{ id: 4, name: 'Coffee', price: 2000, is_hidden: true }] },
];
const menu = readOwnMenu('7', { overview: null, categories, settings: null });
const tea: Partial<ItemDraft> = {
  name: 'Tea',
  price: '1000',
  place: { category: '3', part: '' },
};

/**
 * Filled in by Menu once it is rendered, so it can be read after showScreen and not before.
 */
let forms: ItemForms;
let navigation: NavigationProp<ReactNavigation.RootParamList>;

function Menu() {
  const all = useItemForms('7');
  const here = useNavigation<typeof navigation>();
  // It runs after each render, having no list of dependencies. With an empty list, `forms.edited`
  // would stay as it was at first.
  useEffect(() => {
    forms = all;
    navigation = here;
  });
  return <MenuItemForm forms={all} businessId="7" menu={menu} isFashion={false} />;
}

const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const nameField = () => screen.getByLabelText('Name (EN) *').props.value as string;

beforeEach(() => {
  for (const { form } of findDrafts('1', '')) dropDraft('1', form);
});

/** Begins to save a new item. Its answer comes later. */
async function sendTea() {
  // Set when the POST goes out. Until "Add Item" has been pressed there is nothing to call.
  let answer!: (reply: object) => void;
  const requests = answerRequests(({ method }) =>
    method === 'POST' ? new Promise((resolve) => (answer = resolve)) : { data: categories },
  );
  // Kept before the screen is shown: opening a new item then brings it back, which fills in the
  // form without typing.
  keepDraft('1', '7/menu item/tea', tea);
  await showScreen('Main', () => <Menu />);
  await act(async () => forms.open());
  expect(nameField()).toBe('Tea');
  await press('Add Item');
  return {
    posts: () => requests.filter(({ method }) => method === 'POST'),
    answer: async (reply: object) => {
      await act(async () => answer(reply));
      await settle();
    },
  };
}

test('while a new item is on its way, another one can be filled in, which the end of the save leaves alone', async () => {
  const { answer } = await sendTea();
  await press('Back');
  await act(async () => forms.open());
  // Tea is still being sent, so the new form starts blank and doesn't take up its draft.
  expect(nameField()).toBe('');
  fireEvent.changeText(screen.getByLabelText('Name (EN) *'), 'Soup');
  await answer({ data: { id: 9 } });
  expect(nameField()).toBe('Soup');
  expect(findDrafts<ItemDraft>('1', '7/')).toMatchObject([{ typed: { name: 'Soup' } }]);
});

test('a save that fails after its form was left keeps everything', async () => {
  const { answer } = await sendTea();
  await press('Back');
  await answer({ status: 422 });
  await act(async () => forms.open());
  expect(nameField()).toBe('Tea');
});

test('an item that is on its way when another screen covers its form is sent once', async () => {
  const { posts, answer } = await sendTea();
  await act(async () => navigation.navigate('MyOrders'));
  await act(async () => navigation.goBack());
  await press('Add Item');
  // The second press comes while the first POST still waits, and adds none.
  expect(posts()).toHaveLength(1);
  await answer({ data: { id: 9 } });
  expect(forms.edited).toBeNull();
});

test('what an earlier save has left of an item is there when it is edited', async () => {
  answerRequests(() => ({ data: categories }));
  // The stored price is 2000 and the draft says 2500, which is why the price is named as not
  // saved. As the draft belongs to item 4, a new item opens blank.
  keepDraft<ItemDraft>('1', '7/menu item/coffee', { itemId: 4, price: '2500', is_awaited: true });
  await showScreen('Main', () => <Menu />);
  await act(async () => forms.open());
  expect(nameField()).toBe('');
  await act(async () => forms.open(menu.categories[0]!.items[0]));
  expect(nameField()).toBe('Coffee');
  expect(screen.getByText('Not saved yet: Price')).toBeTruthy();
  expect(screen.getByText(/Customers don’t see this item/)).toBeTruthy();
});

test('an item that is saved without a change is not sent as a new one', async () => {
  const requests = answerRequests(() => ({ data: categories }));
  await showScreen('Main', () => <Menu />);
  await act(async () => forms.open(menu.categories[0]!.items[0]));
  await press('Save Changes');
  await settle();
  expect(forms.edited).toBeNull();
  // Reading the menu again is allowed; anything that writes is not.
  expect(requests.filter(({ method }) => method !== 'GET')).toEqual([]);
});
