/** What the owner panel's drawer leads to. The hotel editor has no entry. */
export const PANEL_SECTIONS = [
  {
    title: 'dashboard.centerManagement',
    entries: [
      // Back to the customers' side of the app.
      { name: 'home', icon: 'solar:home-2-linear', route: undefined },
      { name: 'dashboard', icon: 'solar:widget-5-linear', route: 'Dashboard' },
      { name: 'newCenter', icon: 'solar:map-point-add-linear', route: 'NewBusiness' },
      { name: 'yourCenters', icon: 'solar:buildings-2-linear', route: 'AllBusinesses' },
    ],
  },
  {
    title: 'dashboard.reviews',
    entries: [
      { name: 'reviews', icon: 'solar:star-linear', route: 'Reviews' },
      { name: 'postsStories', icon: 'solar:gallery-bold', route: 'PostsStories' },
    ],
  },
  {
    title: 'dashboard.menuManagement',
    entries: [
      { name: 'menuManagement', icon: 'solar:document-text-linear', route: 'MenuManagement' },
      { name: 'menuOrders', icon: 'solar:bag-check-linear', route: 'MenuOrders' },
      { name: 'accounting', icon: 'solar:wallet-money-linear', route: 'BusinessAccounting' },
    ],
  },
] as const;

/**
 * The union of all entries above, derived from the constant, so a new entry joins the type without
 * a change here. It relies on as const: without it, name and route would widen from exact literals
 * to plain strings. The route may be undefined, as for home, so callers have to check it before
 * they navigate.
 */
export type DrawerEntry = (typeof PANEL_SECTIONS)[number]['entries'][number];
