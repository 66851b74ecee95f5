import { launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker';

import { expectPhotos } from './comingPhotos';
import { copyPicked } from './copyPicked';
import { detectMediaType, type PickedMedia, type PickOptions } from './pickedMedia';

/** Lets the user pick from the device's photos, in the browser's own window for files. */
export async function pickMedia({ videos, several, onUnreadable }: PickOptions = {}): Promise<
  PickedMedia[]
> {
  try {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: videos ? ['images', 'videos'] : ['images'],
      allowsMultipleSelection: several,
    });
    // Some browsers never tell that their window was closed without a choice.
    return await expectPhotos(() => copyPicked(assets ?? [], readAsset, onUnreadable));
  } catch {
    // The device let nobody pick, or can't read what was picked.
    return [];
  }
}

function readAsset(asset: ImagePickerAsset): PickedMedia {
  const { uri, file, fileSize, mimeType: type = '', duration } = asset;
  const fileName = asset.fileName ?? undefined;
  return {
    uri,
    type,
    fileName,
    fileSize,
    file,
    mediaType: detectMediaType({ uri, type, fileName, mediaType: asset.type }),
    // A browser counts in seconds, and some files have no end.
    durationMs: duration && Number.isFinite(duration) ? duration * 1000 : undefined,
  };
}
