import { Directory, File, Paths } from 'expo-file-system';

import type { PickedMedia } from './pickedMedia';

/** Here the device clears nothing away. */
const folderOf = (shelf: string) => new Directory(Paths.document, `unsent-${shelf}`);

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
  const folder = folderOf(shelf);
  if (!folder.exists) return;
  const names = needed.map((one) => copyOf(shelf, one).name);
  for (const file of folder.list()) if (!names.includes(file.name)) file.delete();
}
