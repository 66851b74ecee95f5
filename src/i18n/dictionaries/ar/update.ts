/**
 * Texts that offer a newer version; `cancelButton` says "later", so it postpones the update rather
 * than refusing it.
 */
export const update = {
  title: 'يتوفر تحديث جديد',
  message: 'يتوفر إصدار جديد من التطبيق. حدّثه لمواصلة الاستخدام.',
  whatsNew: 'ما الجديد؟',
  updateButton: 'تحديث الآن',
  cancelButton: 'لاحقاً',
};
