/*
 * Follows a list of photos from the stored rows through readEntries and withNewPhoto to the fields
 * that listParts gives to the form.
 */
import type { PickedMedia } from '@/platform/pickedMedia';

import { buildForm } from '../buildForm';
import { listParts, NO_PHOTO, readEntries, withNewPhoto } from './photoEntries';

test('a list goes up in its order: new pictures as files, the others by their paths', () => {
  const stored = [
    { id: 1, title: 'Licence', des: '', path: 'docs/a.jpg' },
    { id: 2, title: '', des: '', path: 'docs/b.jpg' },
    { id: 3, title: 'Of another business', des: '', path: 'docs/c.jpg' },
  ];
  const [first, second, strange] = readEntries(stored);
  // With neither a file name nor a type, it has to go up as document_1.jpg, named by the list and
  // its index, and as image/jpeg.
  const nameless = { uri: 'file:///1', type: '' } as PickedMedia;
  const card = { uri: 'file:///2', type: 'image/png', fileName: 'id.png' } as PickedMedia;
  const entries = withNewPhoto([first!, { ...second!, picked: nameless }, strange!], {
    ...NO_PHOTO,
    title: ' ID ',
    photo: card,
  });
  const append = jest.spyOn(FormData.prototype, 'append').mockReturnValue(undefined);
  buildForm(listParts('docs', entries, stored.slice(0, 2)));
  // The third stored photo is not among the two known ones. It is dropped before the rows are
  // numbered, so the new one gets the index 2 and not 3.
  expect(append.mock.calls).toEqual([
    ['docs[0][name]', 'Licence'],
    ['docs[0][file]', 'docs/a.jpg'],
    ['docs[1][name]', ''],
    ['docs[1][file]', { uri: 'file:///1', type: 'image/jpeg', name: 'document_1.jpg' }],
    ['docs[2][name]', 'ID'],
    ['docs[2][file]', { uri: 'file:///2', type: 'image/png', name: 'id.png' }],
  ]);
});
