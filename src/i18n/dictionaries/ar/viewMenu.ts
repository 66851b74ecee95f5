export const viewMenu = {
  title: 'اطلب من القائمة',
  subtitle: 'اختر ما يعجبك من هاتفك مباشرة',
  badge: 'قائمة إلكترونية',
  bannerDescription: 'تصفّح القائمة كاملة مع الأسعار واطلب بلمسات قليلة.',
  cta: 'عرض القائمة',
  items: 'صنف',
  updatedToday: 'تم التحديث اليوم',
};
