import type { PickedMedia } from './pickedMedia';

const SHELF = 'unsent-';

const openShelf = (shelf: string) => caches.open(SHELF + shelf);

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
  const names = needed.map((one) => nameOf(copyOf(one)));
  await clear(await openShelf(shelf), (name) => names.includes(name));
}

/** Deletes what was picked, but for files that are needed. */
export async function dropFilesBut(isNeeded: (name: string) => boolean) {
  const shelves = (await caches.keys()).filter((name) => name.startsWith(SHELF));
  for (const shelf of shelves) await clear(await caches.open(shelf), isNeeded);
}

async function clear(copies: Cache, isNeeded: (name: string) => boolean) {
  for (const { url } of await copies.keys()) {
    if (!isNeeded(nameOf(url))) await copies.delete(url);
  }
}

const nameOf = (address: string) => address.split('/').at(-1)!;
