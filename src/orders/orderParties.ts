import type { MenuOrder } from '@/core/records/order';
import type { AppLanguage } from '@/i18n/languages';

/** The business that an order is from; "" when nobody names it. */
export const getBusinessName = ({ business }: MenuOrder, language: AppLanguage) =>
  business.name[language];
