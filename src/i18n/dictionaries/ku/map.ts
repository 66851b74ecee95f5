export const map = {
  viewBusinessPage: 'بینینی پەڕەی بزنس',
  showCentersOnMap: 'پیشاندانی سەنتەرەکان لەسەر نەخشە',
  businessInfo: 'زانیاریی بزنس',
  you: 'تۆ',
  myLocation: 'شوێنم',
};
