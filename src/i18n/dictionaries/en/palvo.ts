/**
 * Holds the promotional texts for a grocery market: a badge, a long description and a short
 * summary, feature names, and two separate button labels, cta and visitSite.
 */
export const palvo = {
  title: 'Palvo',
  badge: 'Daily needs',
  description: 'Fast and easy grocery & market delivery. Order fresh products and daily essentials — delivered to you for free.',
  summary: 'Groceries, essentials, and more',
  digitalMenu: 'Digital Menu',
  orderManagement: 'Order Management',
  analytics: 'Analytics',
  cta: 'Open Market',
  visitSite: 'Visit Palvo',
};
