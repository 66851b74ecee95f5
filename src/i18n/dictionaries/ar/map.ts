export const map = {
  viewBusinessPage: 'عرض صفحة النشاط التجاري',
  showCentersOnMap: 'عرض المراكز على الخريطة',
  businessInfo: 'معلومات النشاط التجاري',
  you: 'أنت',
  myLocation: 'موقعي',
};
