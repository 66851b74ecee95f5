import { cities } from '../data/places';
import { findBusiness } from '../directory/businesses';
import { positionOf } from '../directory/describeBusiness';
import { neighbourhoods } from '../data/neighbourhoods';
import { findMenu } from '../menus/catalogue';
import { describeOrder } from '../orders/describeOrder';
import type { Order } from '../records';
import type { State } from '../state';
import { addInvoice } from './invoices';

/** Orders as their driver reads them: with the way to the business, and what is on the goods. */
export const describeTasks = (orders: Order[], state: State, host = '') =>
  orders.map((order) => {
    const { items, business, ...described } = describeOrder(order, state);
    const menu = findMenu(state, order.businessId);
    const { lat, lon } = order.deliverTo;
    return {
      ...described,
      latitude: lat || null,
      longitude: lon || null,
      business: { ...business, ...describeShop(order, state) },
      items: items.map((item) => ({ ...item, barcode: menu?.find(item.item_id)?.barcode })),
      ...(order.partner && {
        source: 'external',
        external_invoice_no: order.partner.invoiceNumber,
        payment_method: order.partner.isPrepaid ? 'prepaid' : 'cash_on_delivery',
        invoice_image_url: `http://${host}/${addInvoice(order, state)}`,
      }),
    };
  });

export function describeShop({ businessId }: Order, state: State) {
  const business = findBusiness(state, businessId);
  const position = positionOf(business);
  const city = cities.find(({ id }) => id === business.cityId);
  const distanceTo = (place: { lat: number; lon: number }) =>
    Math.hypot(place.lat - position.lat, place.lon - position.lon);
  const [nearest] = neighbourhoods
    .filter(({ cityId }) => cityId === business.cityId)
    .sort((one, other) => distanceTo(one) - distanceTo(other));
  return {
    name: business.name.en,
    address: nearest?.name.en,
    city: city?.name.en,
    province: city?.province.name.en,
    ...position,
  };
}
