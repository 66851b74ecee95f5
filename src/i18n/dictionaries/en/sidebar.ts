/**
 * Holds the texts for appointments awaiting payment; two labels end in a colon because a value or
 * list follows.
 */
export const sidebar = {
  pendingAppointments: 'Pending appointments for payment and final registration:',
  finalBill: 'Final Bill:',
  registerAndPay: 'Confirm and pay',
  showMore: 'Show more',
};
