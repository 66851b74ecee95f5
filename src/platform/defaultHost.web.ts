import { localPort } from './localPort';

/**
 * The exported web app is served by its backend, so the page's own origin is the backend. Under
 * the development server the backend runs beside it, on its own port.
 */
export function defaultHost() {
  return __DEV__ ? `http://${window.location.hostname}:${localPort}` : window.location.origin;
}
