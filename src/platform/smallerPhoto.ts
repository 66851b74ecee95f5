import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedMedia } from './pickedMedia';
import { QUALITY, sizeWithin } from './photoCopy';

/** A copy of a photo that a server takes; the photo itself when it is small enough. */
export async function makeSmaller(photo: PickedMedia, width: number, height: number) {
  const size = sizeWithin(width, height);
  if (!size) return photo;
  const resizing = ImageManipulator.manipulate(photo.uri).resize(size);
  const image = await resizing.renderAsync();
  const format = photo.type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await image.saveAsync({ compress: QUALITY, format });
  // They hold whole pictures.
  image.release();
  resizing.release();
  return { ...photo, uri, fileSize: new File(uri).size };
}
