import { Image } from 'react-native';

/** Fetches a picture ahead, so that it is there when it is drawn. */
export const prefetchPicture = (address: string): Promise<unknown> => Image.prefetch(address);

/** Only the browser's owner can empty its cache. */
export const dropPictures = async () => undefined;
