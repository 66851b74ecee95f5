import { Image } from 'expo-image';

/**
 * Fetches a picture ahead, so that the device has it when it is drawn. The library's own prefetching
 * also unpacks it in its full size, into a memory where no view of another size finds it.
 */
export async function prefetchPicture(address: string): Promise<unknown> {
  const speck = await Image.loadAsync(address, { maxWidth: 1, maxHeight: 1 });
  return speck.release();
}

/** Empties what the device keeps of pictures, which can have been somebody's own. */
export const dropPictures = () => Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
