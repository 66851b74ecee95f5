import type { PickedMedia } from './pickedMedia';

/**
 * Adds a picked photo or video to a form, under `name` if the file has none of its own. The device
 * reads the file while the form is sent.
 */
export function appendFile(form: FormData, field: string, media: PickedMedia, name: string) {
  const part = { uri: media.uri, type: media.type, name: media.fileName || name };
  form.append(field, part as unknown as Blob);
}
