import type { PickedMedia } from './pickedMedia';

/** Adds a picked photo or video to a form, under `name` if the file has none of its own. */
export function appendFile(form: FormData, field: string, media: PickedMedia, name: string) {
  form.append(field, media.file as Blob, media.fileName || name);
}
