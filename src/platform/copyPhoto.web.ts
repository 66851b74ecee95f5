import type { PickedMedia } from './pickedMedia';
import { describeCopy, QUALITY, sizeWithin } from './photoCopy';

/** A copy of a photo that a server takes, and that doesn't tell where it was taken. */
export async function copyPhoto(photo: PickedMedia, width: number, height: number) {
  const size = sizeWithin(width, height) ?? { width, height };
  const canvas = Object.assign(document.createElement('canvas'), size);
  const bitmap = await createImageBitmap(photo.file!);
  canvas.getContext('2d')!.drawImage(bitmap, 0, 0, size.width, size.height);
  bitmap.close();
  const named = describeCopy(photo.type === 'image/png', photo.fileName);
  const file = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, named.type, QUALITY),
  );
  if (!file) throw new Error('The browser has no room for a copy.');
  return { ...photo, ...named, file, fileSize: file.size, uri: URL.createObjectURL(file) };
}
