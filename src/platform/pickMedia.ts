import { launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker';

import { expectPhotos } from './comingPhotos';
import { copyPicked } from './copyPicked';
import { describeCopy, QUALITY } from './photoCopy';
import { detectMediaType, type PickedMedia, type PickOptions } from './pickedMedia';

/** Lets the user pick from the device's photos. Android's own picker needs no permission for it. */
export const pickMedia = (options?: PickOptions) => expectPhotos(() => pick(options));

async function pick({ videos, several, onUnreadable }: PickOptions = {}): Promise<PickedMedia[]> {
  try {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: videos ? ['images', 'videos'] : ['images'],
      allowsMultipleSelection: several,
      quality: QUALITY,
    });
    return await copyPicked(assets ?? [], readAsset, onUnreadable);
  } catch {
    // The device let nobody pick, or can't read what was picked.
    return [];
  }
}

function readAsset(asset: ImagePickerAsset): PickedMedia {
  const { uri, mimeType } = asset;
  const fileName = asset.fileName ?? undefined;
  const mediaType = detectMediaType({ uri, fileName, type: mimeType, mediaType: asset.type });
  return {
    uri,
    mediaType,
    fileSize: asset.fileSize,
    durationMs: asset.duration || undefined,
    ...(mediaType === 'image'
      ? describeCopy(/\.png$/i.test(uri), fileName)
      : { type: mimeType || 'video/mp4', fileName }),
  };
}
