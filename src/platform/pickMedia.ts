import { launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker';

import { detectMediaType, type PickedMedia, type PickOptions } from './pickedMedia';

/** Lets the user pick from the device's photos. Android's own picker needs no permission for it. */
export async function pickMedia({ videos, several }: PickOptions = {}): Promise<PickedMedia[]> {
  try {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: videos ? ['images', 'videos'] : ['images'],
      allowsMultipleSelection: several,
      quality: 0.8,
    });
    return assets?.map(readAsset) ?? [];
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
      ? describeCopy(uri, fileName)
      : { type: mimeType || 'video/mp4', fileName }),
  };
}

/**
 * The device makes a smaller copy of a photo, a JPEG unless the photo is a PNG, and goes on naming
 * it after the original. A server would take the copy for a HEIC or a WebP, and can't show it.
 */
function describeCopy(uri: string, fileName?: string) {
  const [type, extension] = /\.png$/i.test(uri) ? ['image/png', 'png'] : ['image/jpeg', 'jpg'];
  const isRight = extension === 'png' ? /\.png$/i : /\.jpe?g$/i;
  if (!fileName || isRight.test(fileName)) return { type, fileName };
  return { type, fileName: `${fileName.replace(/\.\w+$/, '')}.${extension}` };
}
