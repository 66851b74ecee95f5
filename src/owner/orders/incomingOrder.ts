import { firstText, readId, readWord, valueAt } from '@/core/api/values';
import type { MenuOrder } from '@/core/records/order';
import { perRecord } from '@/core/records/perRecord';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { Currency } from '@/i18n/money';
import { findOrderCurrency, readOrder } from '@/orders/readOrder';

/** An order as the business gets it. The server decides what it tells of the customer. */
export interface IncomingOrder extends MenuOrder {
  customer_id?: Id;
  /** Else its menu's currency holds; see `inMenuCurrency`. */
  says_currency: boolean;
  /** Texts are "" where the server says nothing. */
  place: DeliveryPlace;
}

export interface DeliveryPlace {
  label: string;
  address: string;
  details: string;
  province: string;
  city: string;
  /** When it isn't the customer's own. */
  phone: string;
}

export const readIncomingOrder = perRecord((record: ServerRecord): IncomingOrder => {
  const order = readOrder(record);
  const at = (...paths: string[]) => firstText(...paths.map((path) => valueAt(record, path)));
  const phone = readWord(
    record.address_phone,
    record.delivery_phone,
    valueAt(record, 'address.mobile'),
    valueAt(record, 'address.phone'),
  );
  return {
    ...order,
    // Those on where to deliver are for the driver alone.
    notes: at('notes', 'note', 'customer_note', 'order_note'),
    customer_id: readId(
      record.user_id,
      record.customer_id,
      valueAt(record, 'user.id'),
      valueAt(record, 'customer.id'),
    ),
    says_currency: !!findOrderCurrency(record),
    place: {
      label: at('address_label', 'label', 'address.label', 'customer_address.label'),
      address: at(
        'detected_address',
        'delivery_address',
        'customer_address',
        'address.detected_address',
        'address',
      ),
      details: at(
        'detailed_address',
        'address_details',
        'address_detail',
        'address.detailed_address',
      ),
      province: at('province', 'province_name', 'address.province', 'address.province_name'),
      city: at('city', 'city_name', 'address.city', 'address.city_name'),
      phone: phone === order.customer.phone ? '' : phone,
    },
  };
});

export const inMenuCurrency = (order: IncomingOrder, currency: Currency): IncomingOrder =>
  order.says_currency ? order : { ...order, currency };
