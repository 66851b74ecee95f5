import { lazyScreen } from '@/core/navigation/lazy';
import type { MenusPageProps } from '@/first-tab/MenusPage';
import { MenusScreen } from '@/first-tab/MenusScreen';

const MenusPage = lazyScreen<MenusPageProps>(async () => ({
  default: (await import('./firstTab')).MenusPage,
}));

/** The app opens here. The frame is part of the start; the page follows behind the intro. */
export const MenusTab = () => <MenusScreen Page={MenusPage} />;
