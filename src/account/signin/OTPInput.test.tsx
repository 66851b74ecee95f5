/*
 * Renders OTPInput in the Login screen and types into its boxes, checking which codes reach
 * onFinish and how often.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { showScreen } from '../../../testing/showScreen';
import { OTPInput } from './OTPInput';

const confirm = jest.fn();
beforeEach(() => confirm.mockClear());

/**
 * `code` just fills the boxes at the start. Later digits live in OTPInput's own state, as onChange
 * does nothing here.
 */
async function showBoxes(code: string) {
  await showScreen('Login', () => (
    <OTPInput value={code} onChange={jest.fn()} onFinish={confirm} onSubmit={jest.fn()} />
  ));
  return screen.getByLabelText('Verification code 6');
}

test('a digit typed behind a refused code replaces its last one', async () => {
  // The sixth box holds 6, so of 67 the 7 is kept.
  fireEvent.changeText(await showBoxes('123456'), '67');
  expect(confirm.mock.calls).toEqual([['123457']]);
});

test('a code is confirmed once, even if the keyboard reports the key after its digit', async () => {
  const last = await showBoxes('12345');
  fireEvent.changeText(last, '6');
  fireEvent(last, 'keyPress', { nativeEvent: { key: '6' }, preventDefault: jest.fn() });
  expect(confirm.mock.calls).toEqual([['123456']]);
});

test('a refused code is confirmed again at a correction, or at the end of a new one', async () => {
  await showBoxes('111111');
  const type = (box: number, digit: string) =>
    fireEvent.changeText(screen.getByLabelText(`Verification code ${box}`), digit);
  type(3, '2');
  // After box 1 the boxes read 312111: full, yet no confirmation is expected before box 6.
  for (let box = 1; box <= 6; box++) type(box, '3');
  expect(confirm.mock.calls).toEqual([['112111'], ['333333']]);
});
