import type { SecretName } from './kept';

/**
 * For development only: a browser has no secure store, so secrets last as long as the tab and are
 * readable by every script of the page. The phone's bundle never holds this file.
 */
export const secureStore = {
  get: async (name: SecretName) => window.sessionStorage.getItem(name),
  set: async (name: SecretName, value: string) => window.sessionStorage.setItem(name, value),
  remove: async (name: SecretName) => window.sessionStorage.removeItem(name),
};
