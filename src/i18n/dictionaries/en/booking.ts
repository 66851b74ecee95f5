/**
 * Status words and field labels for a stay, kept short enough to stand beside a value; `unknown`
 * names no particular status.
 */
export const booking = {
  pending: 'Pending',
  confirmed: 'Confirmed',
  completed: 'Completed',
  cancelled: 'Cancelled',
  checkIn: 'Check-in',
  checkOut: 'Check-out',
  guests: 'Guests',
  totalPrice: 'Total price',
  noBookings: 'No bookings yet',
  unknown: 'Unknown',
};
