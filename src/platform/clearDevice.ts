import { tellStores } from './forgetting';
import { KEPT, type Belonging, type KeptName } from './kept';
import { keyValueStore } from './keyValueStore';
import { dropFilesBut } from './pickedFiles';
import { dropPictures } from './prefetchPicture';

/** Removes what goes with every session. Never rejects. */
export const forgetSession = () =>
  clearAway(async (name) => {
    if (isOf('session', name)) await keyValueStore.remove(name);
  });

/** Removes all that the device keeps of somebody who has deleted their account. Never rejects. */
export async function forgetPerson(userKey: string) {
  tellStores(userKey);
  await clearAway(async (name) => {
    if (isOf('phone', name) || isOf('duties', name)) return;
    if (isOf('person', name)) await removePart(name, userKey);
    // What isn't on the list is from another version of the app.
    else await keyValueStore.remove(name);
  });
  await dropPictures().catch(report);
}

/** Goes through all entries, and then through the files: one is needed as long as an entry names it. */
async function clearAway(removeIfDue: (name: KeptName) => Promise<void>) {
  try {
    for (const name of await keyValueStore.names()) await removeIfDue(name).catch(report);
    const texts = await Promise.all((await keyValueStore.names()).map(keyValueStore.get));
    await dropFilesBut((file) => texts.some((text) => text?.includes(file)));
  } catch (error) {
    report(error);
  }
}

const isOf = (belonging: Belonging, name: string) =>
  KEPT[belonging].some((known) =>
    known.endsWith('*') ? name.startsWith(known.slice(0, -1)) : name === known,
  );

async function removePart(name: KeptName, userKey: string) {
  if (name.endsWith(`:${userKey}`)) return keyValueStore.remove(name);
  // Of the same kind, but somebody else's.
  if (name.includes(':')) return;
  const parts = Object.entries(readParts(await keyValueStore.get(name)));
  const others = parts.filter(([part]) => !part.startsWith(`${userKey}/`));
  if (others.length) await keyValueStore.set(name, JSON.stringify(Object.fromEntries(others)));
  else await keyValueStore.remove(name);
}

/** What can't be read is of no use to anybody. */
function readParts(text: string | null): object {
  try {
    return JSON.parse(text ?? '{}') ?? {};
  } catch {
    return {};
  }
}

const report = (error: unknown) => console.warn('Error clearing the device:', String(error));
