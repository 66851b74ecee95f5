/**
 * Holds the texts of the banner that invites a customer to open the online menu and order.
 */
export const viewMenu = {
  title: 'Order from the menu',
  subtitle: 'Pick what you like, right from your phone',
  badge: 'Online menu',
  bannerDescription: 'See the whole menu with prices and order in a few taps.',
  cta: 'View menu',
  items: 'items',
  updatedToday: 'Updated today',
};
