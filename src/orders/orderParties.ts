import { firstOf } from '@/catalogue/items/fields';
import { getName } from '@/catalogue/items/itemNames';
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, isRecord, valueAt } from '@/core/api/records';
import type { MenuOrder, OrderBusiness } from '@/core/records/order';

const businessOf = (order: MenuOrder) =>
  firstOf(order, ['business', 'business_info'], isRecord) as OrderBusiness | undefined;

/** The business that an order is from; "" when nobody names it. */
export const getBusinessName = (order: MenuOrder, lang: string) =>
  getName(businessOf(order), lang) || firstText(order.business_name, order.menu_business_name);

export function getBusinessLogo(order: MenuOrder) {
  const business = businessOf(order);
  const pictures = ['image_url', 'logo', 'image', 'banner'].map((name) => business?.[name]);
  return resolveMediaUrl(...pictures, order.business_logo);
}

export function getBusinessBanner(order: MenuOrder) {
  const business = businessOf(order);
  return resolveMediaUrl(business?.banner, business?.logo, business?.image);
}

export const getBusinessPhone = (order: MenuOrder) =>
  firstOf(businessOf(order), ['whatsapp', 'phone', 'mobile'], Boolean) || order.business_phone;

/** The address as it is read. Some answers hold the customer's whole record of it. */
export function getDeliveryAddress(order: MenuOrder) {
  const address = firstOf(order, ['address', 'delivery_address', 'customer_address'], Boolean);
  const names = ['address', 'detailed_address', 'detected_address', 'label'];
  return isRecord(address) ? firstText(...names.map((name) => valueAt(address, name))) : address;
}
