import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts kept on the device under a name. Not for secrets: see secureStore. */
export const keyValueStore = {
  get: (name: string) => AsyncStorage.getItem(name),
  set: (name: string, value: string) => AsyncStorage.setItem(name, value),
  remove: (name: string) => AsyncStorage.removeItem(name),
};
