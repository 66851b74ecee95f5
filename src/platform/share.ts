import { Share } from 'react-native';

/**
 * Offers a text to other apps, and gives whether the device could. To dismiss the offer is no
 * failure, although some platforms report it as one.
 */
export async function shareText(message: string, title?: string) {
  try {
    await Share.share({ message, title });
    return true;
  } catch (error) {
    const { name, message } = error as Error;
    return name === 'AbortError' || message === 'User did not share';
  }
}
