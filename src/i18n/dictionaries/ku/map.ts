/**
 * Supplies the Kurdish map texts under the English keys. The same three location failures stay
 * apart here: not available in this build, no position from the phone, and permission still
 * needed.
 */
export const map = {
  viewBusinessPage: 'بینینی پەڕەی بزنس',
  showCentersOnMap: 'پیشاندانی بزنسەکان لەسەر نەخشە',
  businessInfo: 'زانیاریی بزنس',
  you: 'تۆ',
  myLocation: 'شوێنم',
  locationUnavailable: 'شوێن بەردەست نییە',
  locationUnavailableText: 'تایبەتمەندی شوێن لەم وەشانەدا بەردەست نییە',
  locationOffText: 'مۆبایلەکەت نەیزانی لە کوێیت. دڵنیابە کە شوێنی مۆبایلەکەت چالاکە.',
  locationRefused: 'مۆڵەتی شوێن پێویستە',
  locationRefusedText: 'تکایە ڕێگە بە دەستڕاگەیشتنی شوێن بدە بۆ پیشاندانی شوێنەکەت لەسەر نەخشە',
  yourLocation: 'شوێنی ئێستات',
};
