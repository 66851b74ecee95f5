import type { ImagePickerAsset } from 'expo-image-picker';

import type { PickedMedia } from './pickedMedia';
import { makeSmaller } from './smallerPhoto';

/** What was picked, with photos that a server takes. One after the other, for they fill the memory. */
export async function makeAllSmaller(
  assets: ImagePickerAsset[],
  read: (asset: ImagePickerAsset) => PickedMedia,
) {
  const media: PickedMedia[] = [];
  for (const asset of assets) {
    const picked = read(asset);
    const isPhoto = picked.mediaType === 'image';
    media.push(
      // The device can't read every photo, and the server perhaps can.
      isPhoto ? await makeSmaller(picked, asset.width, asset.height).catch(() => picked) : picked,
    );
  }
  return media;
}
