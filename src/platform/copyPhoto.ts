import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedMedia } from './pickedMedia';
import { QUALITY, sizeWithin } from './photoCopy';

/** A copy of a photo that a server takes, and that doesn't tell where it was taken. */
export async function copyPhoto(photo: PickedMedia, width: number, height: number) {
  const work = ImageManipulator.manipulate(photo.uri);
  const size = sizeWithin(width, height);
  if (size) work.resize(size);
  const image = await work.renderAsync();
  const format = photo.type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await image.saveAsync({ compress: QUALITY, format });
  // They hold whole pictures.
  image.release();
  work.release();
  // So does what the picker has left.
  new File(photo.uri).delete();
  return { ...photo, uri, fileSize: new File(uri).size };
}
