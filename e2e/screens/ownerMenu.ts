import type { AppScreen } from './openScreen';
import { OWNER } from './people';
import { press } from './steps';

const MENU: AppScreen['path'] = [
  'mobileNav.profile',
  'navigation.businessManagement',
  'navigation.sideMenu',
  'dashboard.menuManagementDesc',
];

export const ownerMenu: AppScreen[] = [
  { name: 'owner-menu-businesses', phone: OWNER, path: MENU },
];
void press;
