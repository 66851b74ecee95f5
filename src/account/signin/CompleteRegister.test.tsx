/*
 * Renders the registration step on its own and drives its fields through their labels, covering
 * state updates in one batch and the order in which the keyboard moves on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { showScreen } from '../../../testing/showScreen';
import { CompleteRegister } from './CompleteRegister';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({}) }));

test('fields that are filled all at once, as by autofill, keep their texts', async () => {
  await showScreen('Login', () => (
    <CompleteRegister userInfo={{ phone: '' }} setUserInfo={jest.fn()} setStep={jest.fn()} />
  ));
  const filled = { 'First Name': 'Rozhin', 'Last Name': 'Karim', Password: 'ziruzi123' };
  // One act holds back the redraw until the three changes are made. Updates built from the drawn
  // form would keep just the last of them.
  act(() => {
    for (const [label, value] of Object.entries(filled)) {
      fireEvent.changeText(screen.getByLabelText(label), value);
    }
  });
  for (const [label, value] of Object.entries(filled)) {
    expect(screen.getByLabelText(label).props.value).toBe(value);
  }
});

test("the keyboard's key for the next field opens the list of genders", async () => {
  await showScreen('Login', () => (
    <CompleteRegister userInfo={{ phone: '' }} setUserInfo={jest.fn()} setStep={jest.fn()} />
  ));
  const lastName = screen.getByLabelText('Last Name');
  await act(async () => void fireEvent(lastName, 'submitEditing'));
  await act(async () => void fireEvent.press(screen.getByRole('radio', { name: 'Female' })));
  // With a gender chosen, the same key goes on to the password, so the list must stay closed.
  await act(async () => void fireEvent(lastName, 'submitEditing'));
  expect(screen.queryByRole('radio')).toBeNull();
  screen.getByLabelText('Gender: Female');
});
