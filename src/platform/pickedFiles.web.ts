import type { PickedMedia } from './pickedMedia';

const openShelf = (shelf: string) => caches.open(`unsent-${shelf}`);

const copyOf = ({ uri }: PickedMedia) => `/unsent/${uri.split('/').at(-1)}`;

/** Copies what was picked for a form that may be sent after the page was loaded again. */
export async function keepPicked(shelf: string, picked: PickedMedia) {
  await (await openShelf(shelf)).put(copyOf(picked), new Response(picked.file));
}

/** What an earlier run kept, as it can be sent in this one; null when it's lost. */
export async function findPicked(shelf: string, picked: PickedMedia): Promise<PickedMedia | null> {
  const copy = await (await openShelf(shelf)).match(copyOf(picked));
  if (!copy) return null;
  const file = await copy.blob();
  return { ...picked, file, uri: URL.createObjectURL(file) };
}

/** Deletes all copies on a shelf but those of these. */
export async function dropPickedBut(shelf: string, needed: PickedMedia[]) {
  const copies = await openShelf(shelf);
  const names = needed.map(copyOf);
  for (const { url } of await copies.keys()) {
    if (!names.includes(new URL(url).pathname)) await copies.delete(url);
  }
}
