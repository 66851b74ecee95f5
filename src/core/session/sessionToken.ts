import { secureStore } from '@/platform/secureStore';

const TOKEN_ENTRY = 'token';

/** Some phones can't encrypt any more. Then the session lasts as long as the app runs. */
let unsaved: string | null = null;

/** Rejects when the secure store can't be read; null when nobody is signed in. */
export const readStoredToken = async () => unsaved || (await secureStore.get(TOKEN_ENTRY)) || null;

/** The bearer token for a request. A store that can't be read counts as nobody signed in. */
export const readSessionToken = () => readStoredToken().catch(() => null);

export async function saveSession(token: string) {
  try {
    await secureStore.set(TOKEN_ENTRY, token);
    unsaved = null;
  } catch (error) {
    unsaved = token;
    console.warn('Error saving session:', error);
  }
}

export async function removeSession() {
  unsaved = null;
  try {
    await secureStore.remove(TOKEN_ENTRY);
  } catch (error) {
    console.warn('Error removing session:', error);
  }
}

export const hasStoredToken = async () => !!(await readSessionToken());
