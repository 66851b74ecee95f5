/*
 * Reads, writes and deletes secrets by name, all asynchronously; a name that was never set reads
 * as null.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { SecretName } from './kept';

/** Secrets, encrypted by the device. */
export const secureStore = {
  get: (name: SecretName) => getItemAsync(name),
  set: (name: SecretName, value: string) => setItemAsync(name, value),
  remove: (name: SecretName) => deleteItemAsync(name),
};
