/**
 * Texts for the map and for finding the user on it. Three failures are kept apart: this build
 * lacks the feature (`locationUnavailableText`), the phone gave no position (`locationOffText`),
 * or permission is needed (`locationRefusedText`).
 */
export const map = {
  viewBusinessPage: 'عرض صفحة النشاط التجاري',
  showCentersOnMap: 'عرض الأنشطة التجارية على الخريطة',
  businessInfo: 'معلومات النشاط التجاري',
  you: 'أنت',
  myLocation: 'موقعي',
  locationUnavailable: 'الموقع غير متاح',
  locationUnavailableText: 'ميزة الموقع غير متوفرة في هذا الإصدار',
  locationOffText: 'لم يحدد هاتفك مكانك. تأكد من أن خدمة الموقع مفعّلة.',
  locationRefused: 'إذن الموقع مطلوب',
  locationRefusedText: 'يرجى السماح بالوصول إلى الموقع لعرض موقعك على الخريطة',
  yourLocation: 'موقعك الحالي',
};
