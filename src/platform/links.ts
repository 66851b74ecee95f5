import { Linking } from 'react-native';

import { settings } from './settings';

/** Opens a chat; rejects when the device can open neither WhatsApp nor its web address. */
export async function openWhatsApp(number: string, message = '') {
  const digits = number.replace(/\D/g, '');
  const text = encodeURIComponent(message);
  try {
    // Tried, not asked for: Android denies knowing of apps that the manifest doesn't name.
    await Linking.openURL(`whatsapp://send?phone=%2B${digits}&text=${text}`);
  } catch {
    await Linking.openURL(`${settings.whatsAppWeb}/${digits}?text=${text}`);
  }
}

export const openPhone = (number: string) => Linking.openURL(`tel:${number}`);

export const openWebPage = (address: string) => Linking.openURL(address);

/** Whether the device has a page for what the app may do. */
export const offersAppSettings: boolean = true;

/** Opens the device's page for what the app may do, and gives whether there is one. */
export const openAppSettings = () => Linking.openSettings().then(() => true);
