import { Image } from 'expo-image';

/** Fetches a picture ahead, so that it is there when it is drawn. */
export const prefetchPicture = (address: string): Promise<unknown> => Image.prefetch(address);
