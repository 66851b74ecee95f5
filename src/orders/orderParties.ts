import { pickName } from '@/catalogue/items/itemNames';
import type { MenuOrder } from '@/core/records/order';

/** The business that an order is from; "" when nobody names it. */
export const getBusinessName = ({ business }: MenuOrder, lang: string) => pickName(business, lang);
