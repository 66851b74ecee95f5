/*
 * Describes the pages of an owner's panel. `PANEL` leads to the dashboard and `DRAWER` goes one
 * press further, to the side menu that several pages are opened from. Two entries go straight to a
 * route instead, one of them without anybody signed in.
 */
import { openRoute } from '../openRoute';
import type { AppScreen } from './appScreen';
import { OWNER } from '../people';
import { pressWords } from './steps';

/**
 * A new page in the panel should start from one of these two lists, so that the way there is
 * written once.
 */
const PANEL: AppScreen['path'] = ['mobileNav.profile', 'navigation.businessManagement'];
const DRAWER: AppScreen['path'] = [...PANEL, 'navigation.sideMenu'];

export const ownerPanel: AppScreen[] = [
  { name: 'panel-guest', path: [openRoute('BusinessManagement')] },
  { name: 'panel-dashboard', phone: OWNER, path: PANEL },
  { name: 'panel-businesses', phone: OWNER, path: [...PANEL, 'dashboard.businessSettings'] },
  { name: 'panel-reviews', phone: OWNER, path: [...DRAWER, 'dashboard.reviewsDesc'] },
  { name: 'panel-stories', phone: OWNER, path: [...DRAWER, 'dashboard.postsStoriesDesc'] },
  { name: 'panel-drawer', phone: OWNER, path: DRAWER },
  { name: 'panel-accounting', phone: OWNER, path: [...DRAWER, 'dashboard.accounting'] },
  {
    name: 'panel-hotel',
    phone: OWNER,
    path: [openRoute('BusinessManagement', { screen: 'HotelManagement' }), pressWords('Amenities')],
  },
];
