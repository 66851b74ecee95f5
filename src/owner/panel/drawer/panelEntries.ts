import type { PanelParams } from '@/core/navigation/routes';
import type { MessageKey } from '@/i18n/i18n';

type PanelRoute = keyof PanelParams;

export interface DrawerEntry {
  name: MessageKey;
  about: MessageKey;
  icon: string;
  /** Nothing for the way back to the customers' side of the app. */
  route?: PanelRoute;
}

export interface DrawerSection {
  title: MessageKey;
  entries: DrawerEntry[];
}

/** What the owner panel's drawer leads to. The hotel editor has no entry. */
export const PANEL_SECTIONS: DrawerSection[] = [
  {
    title: 'dashboard.centerManagement',
    entries: [
      { name: 'navigation.home', about: 'dashboard.homeDesc', icon: 'solar:home-2-linear' },
      {
        name: 'dashboard.dashboard',
        about: 'dashboard.dashboardDesc',
        icon: 'solar:widget-5-linear',
        route: 'Dashboard',
      },
      {
        name: 'dashboard.newCenter',
        about: 'dashboard.newCenterDesc',
        icon: 'solar:map-point-add-linear',
        route: 'NewBusiness',
      },
      {
        name: 'dashboard.yourCenters',
        about: 'dashboard.yourCentersDesc',
        icon: 'solar:buildings-2-linear',
        route: 'AllBusinesses',
      },
    ],
  },
  {
    title: 'dashboard.reviews',
    entries: [
      {
        name: 'dashboard.reviews',
        about: 'dashboard.reviewsDesc',
        icon: 'solar:star-linear',
        route: 'Reviews',
      },
      {
        name: 'dashboard.postsStories',
        about: 'dashboard.postsStoriesDesc',
        icon: 'solar:gallery-bold',
        route: 'PostsStories',
      },
    ],
  },
  {
    title: 'dashboard.menuManagement',
    entries: [
      {
        name: 'dashboard.menuManagement',
        about: 'dashboard.menuManagementDesc',
        icon: 'solar:document-text-linear',
        route: 'MenuManagement',
      },
      {
        name: 'dashboard.menuOrders',
        about: 'dashboard.menuOrdersDesc',
        icon: 'solar:bag-check-linear',
        route: 'MenuOrders',
      },
      {
        name: 'dashboard.accounting',
        about: 'dashboard.accountingDesc',
        icon: 'solar:wallet-money-linear',
        route: 'BusinessAccounting',
      },
    ],
  },
];
