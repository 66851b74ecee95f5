/**
 * Notification texts; `abandonedCartTitle` and `abandonedCartBody` are two halves of one message
 * and should be reworded together.
 */
export const notifications = {
  abandonedCartTitle: 'ما زالت في سلتك أصناف تنتظرك',
  abandonedCartBody: 'أكمل طلبك قبل أن يفوتك.',
  empty: 'لا توجد إشعارات',
  readAll: 'تحديد الكل كمقروء',
  title: 'الإشعارات',
};
