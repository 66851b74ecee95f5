export const map = {
  viewBusinessPage: 'عرض صفحة النشاط التجاري',
  showCentersOnMap: 'عرض الأنشطة التجارية على الخريطة',
  businessInfo: 'معلومات النشاط التجاري',
  you: 'أنت',
  myLocation: 'موقعي',
};
