export const palvo = {
  title: 'بالفو',
  badge: 'احتياجات يومية',
  description: 'توصيل سريع وسهل من البقالة والسوق. اطلب المنتجات الطازجة واحتياجاتك اليومية، وتصلك مجانًا.',
  digitalMenu: 'قائمة رقمية',
  orderManagement: 'إدارة الطلبات',
  analytics: 'الإحصاءات',
  cta: 'افتح السوق',
  visitSite: 'زيارة بالفو',
};
