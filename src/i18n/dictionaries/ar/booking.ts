/**
 * Status words and field labels for a stay; the statuses are masculine to agree with الحجز, the
 * Arabic word for a booking.
 */
export const booking = {
  pending: 'قيد الانتظار',
  confirmed: 'مؤكد',
  completed: 'مكتمل',
  cancelled: 'ملغى',
  checkIn: 'الوصول',
  checkOut: 'المغادرة',
  guests: 'الضيوف',
  totalPrice: 'السعر الإجمالي',
  noBookings: 'لا توجد حجوزات بعد',
  unknown: 'غير معروف',
};
