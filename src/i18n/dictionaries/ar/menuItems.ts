/**
 * Labels for items on a menu. `{time}` must keep its name in every language, and the `=` form in
 * `orderedTimes` is the dual "twice".
 */
export const menuItems = {
  unavailableNow: 'غير متاح حالياً',
  availableAgainAt: 'متاح مجدداً الساعة {time}',
  products: 'المنتجات',
  buyAgain: 'اطلب مرة أخرى',
  buyAgainHint: 'أصناف سبق أن طلبتها',
  orderedBefore: 'طلبته من قبل',
  orderedTimes: '{count} {count|=مرتان|مرات|مرة}',
};
