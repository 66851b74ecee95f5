import { openEntry } from '@/platform/deviceEntry';
import { secureStore } from '@/platform/secureStore';

import { noteNextHolder } from './holder';

const entry = openEntry(secureStore, 'token');
/** What was stored last in this run. */
let latest: string | null = null;

/** Rejects when the secure store can't be read; null when nobody is signed in. */
export const readStoredToken = async () => (await entry.get()) || null;

/** The bearer token for a request. A store that can't be read counts as nobody signed in. */
export const readSessionToken = () => readStoredToken().catch(() => null);

export async function saveSession(token: string) {
  // A sign-in stores its token before it knows whose it is, and again when it does.
  if (token !== latest) noteNextHolder();
  latest = token;
  try {
    await entry.set(token);
  } catch (error) {
    console.warn('Error saving session:', error);
  }
}

export async function removeSession() {
  noteNextHolder();
  latest = null;
  try {
    await entry.remove();
  } catch (error) {
    console.warn('Error removing session:', error);
  }
}

export const hasStoredToken = async () => !!(await readSessionToken());
