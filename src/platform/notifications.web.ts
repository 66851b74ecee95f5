import { createNotificationsDouble } from './notificationsDouble';

const double = createNotificationsDouble();

export const { deviceNotifications } = double;

// A browser gets no messages. A test that listens before the app starts can play them.
window.dispatchEvent(new CustomEvent('notifications', { detail: double }));
