import type { MenuOrder } from '@/core/records/order';
import type { AppLanguage } from '@/i18n/languages';

type Named = Pick<MenuOrder, 'business' | 'order_number' | 'id'>;

/** By its business, which says more than a number. */
export const getOrderName = (order: Named, language: AppLanguage) =>
  order.business.name[language] || getOrderNumber(order);

/** After an Arabic name, the sign would go to the number's other end without its mark. */
const getOrderNumber = ({ order_number, id }: Named) =>
  `\u200e#${String(order_number || id).replace(/^#/, '')}`;

/** "Dukan Kebab House · #50226" */
export const getFullOrderName = (order: Named, language: AppLanguage) =>
  `${getOrderName(order, language)} · ${getOrderNumber(order)}`;
