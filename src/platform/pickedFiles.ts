import { Directory, File, Paths } from 'expo-file-system';

import type { PickedMedia } from './pickedMedia';

const SHELF = 'unsent-';

/** Here the device clears nothing away. */
const folderOf = (shelf: string) => new Directory(Paths.document, SHELF + shelf);

const copyOf = (shelf: string, { uri }: PickedMedia) =>
  new File(folderOf(shelf), uri.split('/').at(-1)!);

/** Copies what was picked for a form that may be sent in a later run. */
export async function keepPicked(shelf: string, picked: PickedMedia) {
  folderOf(shelf).create({ idempotent: true });
  const copy = copyOf(shelf, picked);
  if (!copy.exists) await new File(picked.uri).copy(copy);
}

/** What an earlier run kept, as it can be sent in this one; null when it's lost. */
export async function findPicked(shelf: string, picked: PickedMedia): Promise<PickedMedia | null> {
  const { exists, uri } = copyOf(shelf, picked);
  return exists ? { ...picked, uri } : null;
}

/** Deletes all copies on a shelf but those of these. */
export async function dropPickedBut(shelf: string, needed: PickedMedia[]) {
  const names = needed.map((one) => copyOf(shelf, one).name);
  clear(folderOf(shelf), (name) => names.includes(name));
}

/** Where the picker, the copies of photos and the microphone leave their files. */
const WORKSHOPS = ['ImagePicker', 'ImageManipulator', 'Audio'];

/** Deletes what was picked or recorded, on a shelf or not, but for files that are needed. */
export async function dropFilesBut(isNeeded: (name: string) => boolean) {
  const shelves = new Directory(Paths.document).list().filter(({ name }) => name.startsWith(SHELF));
  const workshops = WORKSHOPS.map((name) => new Directory(Paths.cache, name));
  for (const folder of [...shelves, ...workshops]) {
    if (folder instanceof Directory) clear(folder, isNeeded);
  }
}

function clear(folder: Directory, isNeeded: (name: string) => boolean) {
  if (!folder.exists) return;
  for (const file of folder.list()) if (!isNeeded(file.name)) file.delete();
}
