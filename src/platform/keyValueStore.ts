import AsyncStorage from '@react-native-async-storage/async-storage';

import type { KeptName } from './kept';

/** Texts kept on the device under a name of `KEPT`. Not for secrets: see secureStore. */
export const keyValueStore = {
  get: (name: KeptName) => AsyncStorage.getItem(name),
  set: (name: KeptName, value: string) => AsyncStorage.setItem(name, value),
  remove: (name: KeptName) => AsyncStorage.removeItem(name),
  /** What is there, also from other versions of the app. */
  names: async () => [...(await AsyncStorage.getAllKeys())] as KeptName[],
};
