/**
 * General failure messages, worded without technical detail so that they can stand alone.
 */
export const errors = {
  networkError: 'مشكلة في الاتصال بالإنترنت',
  pageNotFound: 'الصفحة غير موجودة',
  screenFailed: 'حدث خطأ ما',
};
