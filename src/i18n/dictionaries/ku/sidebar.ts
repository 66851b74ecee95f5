/**
 * Kurdish texts about appointments that wait for payment and final registration.
 */
export const sidebar = {
  pendingAppointments: 'ئەو نۆرانەی چاوەڕێی پارەدان و تۆمارکردنی کۆتایین:',
  finalBill: 'فاکتورەی کۆتایی:',
  registerAndPay: 'دڵنیاکردنەوە و پارەدان',
  showMore: 'زیاتر ببینە',
};
