/** The lists of photos that a business has, and what tells one from another. */
export const PHOTO_LISTS = {
  workSamples: {
    step: 6,
    list: 'portfolio',
    /** What the server calls the title and the picture of an entry. */
    title: 'title',
    file: 'image',
    /** Under each title stands a text. */
    described: true,
    /** Begins the name of a file that has none. */
    fileName: 'portfolio',
    photo: 'registerBusinessForm.workSamples.fields.image',
    frame: { height: 250 },
  },
  gallery: {
    step: 7,
    list: 'gallery',
    title: 'name',
    file: 'image',
    described: false,
    fileName: 'gallery',
    photo: 'registerBusinessForm.gallery.fields.image',
    // As wide as they are on a tablet, its photos stay whole.
    frame: { minHeight: 200, aspectRatio: 16 / 9 },
  },
  docs: {
    step: 8,
    list: 'docs',
    title: 'name',
    file: 'file',
    described: false,
    fileName: 'document',
    photo: 'registerBusinessForm.docs.fields.file',
    frame: { height: 320 },
  },
} as const;

export type PhotoListName = keyof typeof PHOTO_LISTS;
