import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';

import type { RootParams, TabParams } from './routes';

export type Navigate = Pick<NavigationProp<RootParams>, 'navigate'>;

/**
 * Shows a tab. Screens on top of the tabs are closed: without `pop`, each visit would put another
 * set of tabs on the stack.
 */
export const openTab = (navigation: Navigate, tab: NavigatorScreenParams<TabParams>) =>
  navigation.navigate('Main', tab, { pop: true });
