/** Hermes, which runs the app's JavaScript, and what React Native gives it at the start. */
import { runInThisContext } from 'node:vm';

import { errors } from '../device';
import { appTimers } from './activity';
import { registerCallable } from './bridge';
import { expo } from './expo';
import { findModule } from './reactNative';
import { fabric } from './renderer';

/** What Node has and Hermes hasn't. */
const FOREIGN = [
  ...['window', 'document', 'navigator', 'localStorage', 'sessionStorage', 'crypto'],
  ...['fetch', 'Headers', 'Request', 'Response', 'FormData', 'Blob', 'File'],
  ...['URL', 'URLSearchParams', 'WebSocket', 'EventSource', 'Event', 'EventTarget'],
  ...['AbortController', 'AbortSignal', 'MessageChannel', 'BroadcastChannel', 'DOMException'],
  ...['ReadableStream', 'TransformStream', 'WritableStream', 'TextDecoder'],
  ...['TextDecoderStream', 'TextEncoderStream'],
  ...['structuredClone', 'setImmediate', 'clearImmediate', 'queueMicrotask'],
];

/** JSIExecutor.cpp, ReactInstance.cpp, UIManagerBinding.cpp, TurboModuleBinding.cpp */
const GLOBALS = {
  HermesInternal: {
    hasPromise: () => true,
    useEngineQueue: () => true,
    getRuntimeProperties: () => ({ 'OSS Release Version': '1' }),
    enablePromiseRejectionTracker() {},
  },
  __DEV__: false,
  RN$Bridgeless: true,
  RN$registerCallableModule: registerCallable,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
  requestAnimationFrame: appTimers.requestAnimationFrame,
  cancelAnimationFrame: appTimers.cancelAnimationFrame,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
  __turboModuleProxy: findModule,
  nativeFabricUIManager: fabric,
  expo,
};

/** The phone itself needs these in Node's way, so that only the app gets others. */
const OWN = {
  process: { env: { NODE_ENV: 'production', EXPO_OS: 'android' } },
  console: Object.fromEntries(
    ['log', 'info', 'debug', 'warn', 'error', 'trace', 'group', 'groupEnd', 'table', 'assert'].map(
      (name) => [name, (...parts: unknown[]) => void (name === 'error' && note(parts))],
    ),
  ),
  ...appTimers,
};

const note = (parts: unknown[]) => errors.push(parts.map(String).join(' ').slice(0, 1000));

export function runBundle(code: string) {
  process.on('uncaughtException', (error) => errors.push(String(error?.stack ?? error)));
  process.on('unhandledRejection', (error) => errors.push(`Not caught: ${String(error)}`));
  for (const name of FOREIGN) Reflect.deleteProperty(globalThis, name);
  Object.assign(globalThis, GLOBALS);
  const run = `(function (${Object.keys(OWN)}) {${code}\n})`;
  runInThisContext(run, { filename: 'app.js' }).apply(globalThis, Object.values(OWN));
}
