export const update = {
  title: 'يتوفر تحديث جديد',
  message: 'يتوفر إصدار جديد من التطبيق. يرجى التحديث لمواصلة استخدامه.',
  whatsNew: 'ما الجديد؟',
  updateButton: 'تحديث الآن',
  cancelButton: 'لاحقاً',
};
