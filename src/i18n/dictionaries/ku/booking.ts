/**
 * Holds the Kurdish booking texts: the four booking states, a fallback for an unknown value, and
 * the labels for dates, guests and price.
 */
export const booking = {
  pending: 'لە چاوەڕوانیدایە',
  confirmed: 'پەسەندکراوە',
  completed: 'تەواو بووە',
  cancelled: 'هەڵوەشێنرایەوە',
  checkIn: 'هاتن',
  checkOut: 'ڕۆیشتن',
  guests: 'میوانەکان',
  totalPrice: 'کۆی گشتیی نرخ',
  noBookings: 'هێشتا هیچ حجزێک نییە',
  unknown: 'نەزانراو',
};
