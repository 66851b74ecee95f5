/**
 * Labels for unpaid appointments; the two that end in a colon introduce a value or list after
 * them.
 */
export const sidebar = {
  pendingAppointments: 'مواعيد بانتظار الدفع والتسجيل النهائي:',
  finalBill: 'الفاتورة النهائية:',
  registerAndPay: 'تأكيد ودفع',
  showMore: 'عرض المزيد',
};
