import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Secrets, encrypted by the device. */
export const secureStore = {
  get: (name: string) => getItemAsync(name),
  set: (name: string, value: string) => setItemAsync(name, value),
  remove: (name: string) => deleteItemAsync(name),
};
