import { keyValueStore } from '@/platform/keyValueStore';

const LAUNCHED_ENTRY = 'hasLaunched';
/** Earlier versions of the app kept the numbers of deleted accounts on the device. */
const DELETED_ACCOUNTS_ENTRY = 'deleted_accounts';

/** Only the backend knows whether an account was deleted, so this clears what the device kept. */
export async function isAccountDeleted(_phone: string) {
  await keyValueStore.remove(DELETED_ACCOUNTS_ENTRY).catch(() => undefined);
  return false;
}

// No screen calls what follows yet.

export async function isFirstLaunch() {
  try {
    return (await keyValueStore.get(LAUNCHED_ENTRY)) === null;
  } catch (error) {
    console.warn('Error checking first launch:', error);
    return true;
  }
}

export async function setHasLaunched() {
  try {
    await keyValueStore.set(LAUNCHED_ENTRY, 'true');
  } catch (error) {
    console.warn('Error setting has launched:', error);
  }
}
