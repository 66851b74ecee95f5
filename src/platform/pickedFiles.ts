import { Directory, File, Paths } from 'expo-file-system';

import type { PickedMedia } from './pickedMedia';

/**
 * Whether what was picked in an earlier run can still be sent: the device clears its copies when it
 * likes.
 */
export function isStillThere({ uri }: PickedMedia) {
  try {
    return new File(uri).exists;
  } catch {
    return false;
  }
}

/** Here the device clears nothing away. */
const shelf = () => new Directory(Paths.document, 'unsent');

const copyOf = ({ uri }: PickedMedia) => new File(shelf(), uri.split('/').at(-1)!);

/** Copies what was picked for a form that may be sent in a later run. */
export async function keepPicked(picked: PickedMedia) {
  shelf().create({ idempotent: true });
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
  if (!shelf().exists) return;
  for (const file of shelf().list()) if (!names.includes(file.name)) file.delete();
}
