import type { AppScreen } from './openScreen';
import { OWNER } from './people';

const PANEL: AppScreen['path'] = ['mobileNav.profile', 'navigation.businessManagement'];
const DRAWER: AppScreen['path'] = [...PANEL, 'navigation.sideMenu'];

export const ownerPanel: AppScreen[] = [
  { name: 'panel-drawer', phone: OWNER, path: DRAWER },
  { name: 'panel-accounting', phone: OWNER, path: [...DRAWER, 'dashboard.accounting'] },
];
