/**
 * Supplies the notification list texts and the title and body of the unfinished cart reminder.
 */
export const notifications = {
  abandonedCartTitle: 'You still have items in your cart',
  abandonedCartBody: 'Complete your order before you miss it.',
  empty: 'No notifications',
  readAll: 'Mark all as read',
  title: 'Notifications',
};
