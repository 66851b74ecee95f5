/*
 * Drives the whole hotel editor by its visible texts and labels, moving between its parts as an
 * owner would. One test follows a room from the empty list through a refused save, a good one and
 * an abandoned edit; the other checks what the editor starts with.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { showDialog } from '@/platform/dialogs';

import { showScreen } from '../../../../testing/showScreen';
import HotelManagementScreen from './HotelManagementScreen';

// With the dialogs mocked, showDialog records its calls, so the test can check the title it was
// given.
jest.mock('@/platform/dialogs');

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));
const pressText = (name: string) => fireEvent.press(screen.getByText(name));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

test('a room keeps its place and what was typed, until it is closed without saving', async () => {
  await showScreen('Main', () => <HotelManagementScreen />);
  pressText('Rooms');
  pressText('No rooms yet. Tap to add.');
  type('Room Name *', 'Twin');
  pressText('Save Room');
  // A name without a price isn't enough to save. The form stays open, as the next lines go on
  // typing in it.
  expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ title: 'Required' }));
  type('Price (IQD) *', '85,000');
  // Reading stops at the comma, so "85,000" leaves 85.
  expect(screen.getByLabelText('Price (IQD) *').props.value).toBe('85');
  type('Price (IQD) *', '85000');
  type('Discount Price', '75000');
  pressText('Save Room');
  // Both amounts show because 75000 is below 85000.
  expect(screen.getByText('IQD 75,000')).toBeTruthy();
  expect(screen.getByText('IQD 85,000')).toBeTruthy();

  press('Edit Twin');
  expect(screen.getByText('Edit Room')).toBeTruthy();
  type('Room Name *', 'Suite');
  // "Suite" was never saved, so "Twin" must still be there after a visit to another part.
  press('Close');
  pressText('Gallery');
  pressText('Rooms');
  expect(screen.getByText('Twin')).toBeTruthy();
});

test('a hotel starts with what its business says, and with six amenities', async () => {
  await showScreen('Main', () => (
    <HotelManagementScreen business={{ stars: 0, tagline: 'Ours' }} />
  ));
  expect(screen.getByLabelText('Tagline').props.value).toBe('Ours');
  pressText('Amenities');
  expect(screen.getByText('Amenities & Facilities (6)')).toBeTruthy();
  // Pressing an amenity that is already chosen takes it out, from six to five.
  pressText('Free WiFi');
  expect(screen.getByText('Amenities & Facilities (5)')).toBeTruthy();
});
