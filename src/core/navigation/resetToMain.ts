import { navigationRef } from './navigationRef';
import type { TabName } from './routes';

/** The tabs become the only screen. */
export function resetToMain(screen?: TabName) {
  navigationRef.reset({ index: 0, routes: [{ name: 'Main', params: screen && { screen } }] });
}
