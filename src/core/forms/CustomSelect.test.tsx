/*
 * Checks when a press on the field opens the list: loading blocks it only as long as there are no
 * options.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { showScreen } from '../../../testing/showScreen';
import CustomSelect from './CustomSelect';

const ERBIL = { value: '1', label: 'Erbil' };

test.each([
  { loading: true, options: [], opens: false },
  { loading: true, options: [ERBIL], opens: true },
  { loading: false, options: [], opens: true },
])('opens unless its first options are on their way: %j', async (given) => {
  const { opens, ...props } = given;
  await showScreen('Main', () => (
    <CustomSelect {...props} placeholder="City" onSelect={() => undefined} />
  ));
  // In the first case the field shows the loading notice instead of its placeholder, so the press
  // has to look for that text.
  fireEvent.press(screen.getByText(props.loading && !opens ? 'Loading...' : 'City'));
  expect(screen.getByRole('button', { expanded: opens })).toBeTruthy();
});
