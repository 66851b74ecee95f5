import { tellFailure } from '@/core/api/failureReason';
import { BackendError } from '@/core/api/http';
import type { TextLookup } from '@/i18n/i18n';

import {
  addGalleryImage,
  addPortfolioItem,
  deleteGalleryImage,
  deletePortfolioItem,
  editGalleryImage,
  editPortfolioItem,
} from '../../panel/businessPanelApi';
import { buildForm, type FormPart } from '../buildForm';
import type { NewPhoto } from '../photos/photoEntries';

/** The lists of photos that an approved business can still change, entry by entry. */
export const PHOTO_REQUESTS = {
  workSamples: { add: addPortfolioItem, edit: editPortfolioItem, remove: deletePortfolioItem },
  gallery: { add: addGalleryImage, edit: editGalleryImage, remove: deleteGalleryImage },
};

export type EditedList = keyof typeof PHOTO_REQUESTS;

/** One photo with its words. One without a new picture keeps the one that it has. */
export function photoForm(list: EditedList, first: FormPart, { title, des, photo }: NewPhoto) {
  const words: FormPart[] =
    list === 'gallery'
      ? [['name', title]]
      : [
          ['title', title],
          ['des', des],
        ];
  return buildForm([
    first,
    ...words,
    ...(photo ? [['image', photo, 'image.jpg'] as FormPart] : []),
  ]);
}

/** The news of a photo that was not added; for the gallery, with what the support team needs. */
export function refusedPhoto(text: TextLookup, list: EditedList, failure: Error) {
  const told = tellFailure(text, failure, `registerBusinessForm.${list}.toastAddError`);
  return {
    kind: 'error' as const,
    title: told.title,
    ...(list === 'gallery'
      ? { text: quoteAnswer(failure) ?? told.text, duration: 6000 }
      : { duration: 3000 }),
  };
}

/** The beginning of the answer. A photo that is too large has a text of its own. */
function quoteAnswer(error: Error) {
  const response = error instanceof BackendError ? error.response : undefined;
  if (!response || response.status === 413) return undefined;
  const { status, data } = response;
  const reply = typeof data === 'string' ? data : JSON.stringify(data ?? '');
  return `server ${status}: ${reply.slice(0, 120)}`;
}
