import type { ImagePickerAsset } from 'expo-image-picker';

import { copyPhoto } from './copyPhoto';
import type { PickedMedia } from './pickedMedia';

/** What was picked, with photos as they may go out. One after the other, for they fill the memory. */
export async function copyPicked(
  assets: ImagePickerAsset[],
  read: (asset: ImagePickerAsset) => PickedMedia,
  onUnreadable?: () => void,
) {
  const media: PickedMedia[] = [];
  for (const asset of assets) {
    const picked = read(asset);
    try {
      const isPhoto = picked.mediaType === 'image';
      media.push(isPhoto ? await copyPhoto(picked, asset.width, asset.height) : picked);
    } catch (error) {
      // As it is, it could tell where it was taken.
      console.warn('A photo can not be read:', String(error));
      onUnreadable?.();
    }
  }
  return media;
}
