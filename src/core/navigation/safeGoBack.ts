import type { TabName } from './routes';

interface Navigation {
  canGoBack: () => boolean;
  goBack: () => void;
  navigate: (name: 'Main', params: { screen: TabName }) => void;
}

/** Back, or to a tab when the screen is the first one, as after a tapped notification. */
export function safeGoBack(navigation: Navigation | null, screen: TabName = 'MenusTab') {
  if (!navigation) return;
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.navigate('Main', { screen });
}
