/*
 * Describes the screens of a driver, from the list of deliveries to the reasons for a failed one.
 * The paths share the way to the dashboard and go on from there.
 */
import type { AppScreen } from './appScreen';
import { DRIVER } from '../people';

const toDashboard = ['mobileNav.profile', 'delivery.deliveryManagement'] as const;

export const driver: AppScreen[] = [
  { name: 'deliveries', phone: DRIVER, path: [...toDashboard] },
  {
    name: 'delivery-under-way',
    phone: DRIVER,
    path: [
      // Who doesn't say where they are can't begin a shift.
      async (page) => {
        // Both calls act on the browser context, so the permission and the place are there before
        // `delivery.startShift` is pressed.
        await page.context().grantPermissions(['geolocation']);
        await page.context().setGeolocation({ latitude: 36.19, longitude: 44.01 });
      },
      ...toDashboard,
      'delivery.startShift',
      'delivery.activeDelivery',
    ],
  },
  {
    name: 'delivery-reasons',
    phone: DRIVER,
    path: [...toDashboard, 'delivery.activeDelivery', 'delivery.notDelivered'],
  },
  { name: 'deliveries-past', phone: DRIVER, path: [...toDashboard, 'delivery.deliveryHistory'] },
];
