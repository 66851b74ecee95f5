import { File } from 'expo-file-system';

import type { PickedMedia } from './pickedMedia';

/**
 * Whether what was picked in an earlier run can still be sent: the device clears its copies when it
 * likes.
 */
export function isStillThere({ uri }: PickedMedia) {
  try {
    return new File(uri).exists;
  } catch {
    return false;
  }
}
