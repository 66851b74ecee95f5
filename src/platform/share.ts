import { Share } from 'react-native';

/** Offers a text to other apps. A dismissed or failed share changes nothing here. */
export async function shareText(message: string) {
  await Share.share({ message }).catch(() => undefined);
}
