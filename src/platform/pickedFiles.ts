import { Directory, File, Paths } from 'expo-file-system';

import type { PickedMedia } from './pickedMedia';

/** Here the device clears nothing away. */
const getFolder = () => new Directory(Paths.document, 'unsent');

const copyOf = ({ uri }: PickedMedia) => new File(getFolder(), uri.split('/').at(-1)!);

/** Copies what was picked for a form that may be sent in a later run. */
export async function keepPicked(picked: PickedMedia) {
  getFolder().create({ idempotent: true });
  const copy = copyOf(picked);
  if (!copy.exists) await new File(picked.uri).copy(copy);
}

/** What an earlier run kept, as it can be sent in this one; null when it's lost. */
export async function findPicked(picked: PickedMedia): Promise<PickedMedia | null> {
  const { exists, uri } = copyOf(picked);
  return exists ? { ...picked, uri } : null;
}

/** Deletes all copies but those of these. */
export async function dropPickedBut(needed: PickedMedia[]) {
  const names = needed.map((one) => copyOf(one).name);
  clear(getFolder(), (name) => names.includes(name));
}

/** Where the picker, the copies of photos and the microphone leave their files. */
const WORKSHOPS = ['ImagePicker', 'ImageManipulator', 'Audio'];

/** Deletes what was picked or recorded, kept or not, but for files that are needed. */
export async function dropFilesBut(isNeeded: (name: string) => boolean) {
  const workshops = WORKSHOPS.map((name) => new Directory(Paths.cache, name));
  for (const folder of [getFolder(), ...workshops]) clear(folder, isNeeded);
}

function clear(folder: Directory, isNeeded: (name: string) => boolean) {
  if (!folder.exists) return;
  for (const file of folder.list()) if (!isNeeded(file.name)) file.delete();
}
