/**
 * Texts that invite a customer to open a menu. `items` is the noun alone, with the same forms as
 * `globalCart.items`, and leaves out the number.
 */
export const viewMenu = {
  title: 'اطلب من المنيو',
  subtitle: 'اختر ما يعجبك من هاتفك مباشرة',
  badge: 'منيو إلكتروني',
  bannerDescription: 'تصفّح المنيو كاملاً مع الأسعار واطلب بلمسات قليلة.',
  cta: 'عرض المنيو',
  items: '{count|أصناف|صنفاً|صنف}',
  updatedToday: 'تم التحديث اليوم',
};
