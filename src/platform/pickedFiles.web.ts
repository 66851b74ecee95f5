import type { PickedMedia } from './pickedMedia';

/** A page that is loaded again has lost the files that it was given. */
export const isStillThere = (_: PickedMedia) => false;

const openShelf = () => caches.open('unsent');

const copyOf = ({ uri }: PickedMedia) => `/unsent/${uri.split('/').at(-1)}`;

/** Copies what was picked for a form that may be sent after the page was loaded again. */
export async function keepPicked(picked: PickedMedia) {
  await (await openShelf()).put(copyOf(picked), new Response(picked.file));
}

/** What an earlier run kept, as it can be sent in this one; null when it's lost. */
export async function findPicked(picked: PickedMedia): Promise<PickedMedia | null> {
  const copy = await (await openShelf()).match(copyOf(picked));
  if (!copy) return null;
  const file = await copy.blob();
  return { ...picked, file, uri: URL.createObjectURL(file) };
}

/** Deletes all copies but those of these. */
export async function dropPickedBut(needed: PickedMedia[]) {
  const shelf = await openShelf();
  const names = needed.map(copyOf);
  for (const { url } of await shelf.keys()) {
    if (!names.includes(new URL(url).pathname)) await shelf.delete(url);
  }
}
