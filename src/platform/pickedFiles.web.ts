import type { PickedMedia } from './pickedMedia';

const openCopies = () => caches.open('unsent');

const copyOf = ({ uri }: PickedMedia) => `/unsent/${nameOf(uri)}`;

const nameOf = (address: string) => address.split('/').at(-1)!;

/** Copies what was picked for a form that may be sent after the page was loaded again. */
export async function keepPicked(picked: PickedMedia) {
  await (await openCopies()).put(copyOf(picked), new Response(picked.file));
}

/** What an earlier run kept, as it can be sent in this one; null when it's lost. */
export async function findPicked(picked: PickedMedia): Promise<PickedMedia | null> {
  const copy = await (await openCopies()).match(copyOf(picked));
  if (!copy) return null;
  const file = await copy.blob();
  return { ...picked, file, uri: URL.createObjectURL(file) };
}

/** Deletes all copies but those of these. */
export async function dropPickedBut(needed: PickedMedia[]) {
  const names = needed.map(({ uri }) => nameOf(uri));
  await dropFilesBut((name) => names.includes(name));
}

/** Deletes what was picked, but for files that are needed. */
export async function dropFilesBut(isNeeded: (name: string) => boolean) {
  const copies = await openCopies();
  for (const { url } of await copies.keys()) {
    if (!isNeeded(nameOf(url))) await copies.delete(url);
  }
}
