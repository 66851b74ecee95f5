/**
 * Promotional texts for a grocery market. The name in `title` is repeated inside `visitSite`, so
 * both need the same spelling.
 */
export const palvo = {
  title: 'بالفو',
  badge: 'احتياجات يومية',
  description: 'توصيل سريع وسهل لأغراض البقالة والماركت. اطلب المنتجات الطازجة واحتياجاتك اليومية لتصلك مجاناً.',
  summary: 'بقالة، أساسيات، والمزيد',
  digitalMenu: 'منيو رقمي',
  orderManagement: 'إدارة الطلبات',
  analytics: 'الإحصائيات',
  cta: 'افتح السوق',
  visitSite: 'زيارة بالفو',
};
