/**
 * Fetches a picture ahead, so that it is there when it is drawn. The browser keeps it for as long as it
 * likes; React Native's own way would keep each one for good.
 */
export const prefetchPicture = (address: string): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = resolve;
    picture.onerror = reject;
    picture.src = address;
  });

/** Only the browser's owner can empty its cache. */
export const dropPictures = async () => undefined;
