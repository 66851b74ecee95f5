/*
 * Runs the phone's `openWhatsApp` against a mocked `Linking`: first WhatsApp's own address opens,
 * then it is refused and the web address has to follow.
 */
import { Linking } from 'react-native';

import { openWhatsApp } from './links';

const CHAT = 'whatsapp://send?phone=%2B9647500000000&text=Hello%2C%20I%20need%20support';
const WEB = 'https://wa.me/9647500000000?text=Hello%2C%20I%20need%20support';

test('a chat opens in WhatsApp where it is installed, else at its web address', async () => {
  // So Android answers about every app that the manifest doesn't name.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openWhatsApp('+964 750 000 0000', 'Hello, I need support');
  expect(openURL.mock.calls).toEqual([[CHAT]]);

  // Only the next call fails, so the second try within the same `openWhatsApp` resolves again.
  openURL.mockRejectedValueOnce(new Error('No Activity found'));
  await openWhatsApp('9647500000000', 'Hello, I need support');
  expect(openURL).toHaveBeenLastCalledWith(WEB);
});
