import './src/i18n/allEnglishTexts';
import { configure } from '@testing-library/react-native';

import { startClock } from './testing/clock';

startClock();

// What is put off beyond the end of a test, such as forgetting an answer, holds nobody up.
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = new Proxy(globalThis[name], {
    apply: (original, _, values) => Reflect.apply(original, globalThis, values).unref(),
  });
  Object.assign(globalThis, { [name]: start });
}

// As long as a busy machine may need; a test that passes doesn't wait for it.
configure({ asyncUtilTimeout: 30_000 });

// In development, the app tells there of taps that it leaves out.
console.info = () => undefined;

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@/core/api/transport', () => jest.requireActual('./testing/answerRequests'));

jest.mock('@/platform/notifications', () =>
  jest.requireActual('./testing/notificationsDouble').createNotificationsDouble(),
);

jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (name: string) => entries.get(name) ?? null,
    setItemAsync: async (name: string, value: string) => void entries.set(name, value),
    deleteItemAsync: async (name: string) => void entries.delete(name),
  };
});

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// They take the phone's own part of themselves apart as soon as they are loaded.
jest.mock('expo-audio', () => ({}));
jest.mock('expo-video', () => ({}));
