import { localPort } from './localPort';

/**
 * In development, the local backend as the Android emulator reaches it. A release has to name its
 * backend in EXPO_PUBLIC_API_HOST; without that it gets an address that no server answers.
 */
export function defaultHost() {
  return __DEV__ ? `http://10.0.2.2:${localPort}` : 'https://api.ziruzi.example';
}
