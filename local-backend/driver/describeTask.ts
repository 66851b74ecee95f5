/*
 * Turns orders into the tasks that a driver reads. It starts from the usual description of an
 * order, converts the total and the prices to dinars, adds the shop and the barcodes, and at the
 * end strips the fields that a driver shouldn't get.
 */
import { CURRENCIES } from '../../src/i18n/money';
import { cities } from '../data/places';
import { findBusiness } from '../directory/businesses';
import { positionOf } from '../directory/describeBusiness';
import { detailsOf } from '../directory/details';
import { neighbourhoods } from '../data/neighbourhoods';
import { findMenu } from '../menus/catalogue';
import { describeOrder } from '../orders/describeOrder';
import { IDS, withoutFields } from '../orders/withoutFields';
import type { Order } from '../records';
import type { State } from '../state';
import { addInvoice } from './invoices';

/**
 * Orders as their driver reads them: with the way to the business, what is on the goods, and what to
 * collect in dinars.
 */
export const describeTasks = (orders: Order[], state: State, host = '') =>
  orders.map((order) => {
    // The items are taken apart from the rest because each needs its own conversion and barcode.
    const { items, ...described } = describeOrder(order, state);
    const menu = findMenu(state, order.businessId);
    const { lat, lon } = order.deliverTo;
    // The number of dinars in one unit of the order's currency: at 1500, a total of 22 becomes
    // 33000.
    const { dinars } = CURRENCIES[order.currency];
    const task = {
      ...described,
      total: described.total * dinars,
      latitude: lat || null,
      longitude: lon || null,
      business: describeShop(order, state),
      items: items.map((item) => ({
        ...item,
        price: item.price * dinars,
        total: item.total * dinars,
        barcode: menu?.find(item.item_id)?.barcode,
      })),
      ...(order.partner && {
        source: 'external',
        external_invoice_no: order.partner.invoiceNumber,
        payment_method: order.partner.isPrepaid ? 'prepaid' : 'cash_on_delivery',
        invoice_image_url: `http://${host}/${addInvoice(order, state)}`,
      }),
    };
    // Stripping comes last, because the barcode lookup above still needs the item's id.
    return withoutFields(task, [...IDS, ...OTHER_MONEY]);
  });

/** The rest of the money is in the menu's currency, and no business of the driver's. */
const OTHER_MONEY = [
  'currency',
  'subtotal',
  'delivery_price',
  'effective_line_subtotal',
  'payable_items',
  'removed_items',
];

/**
 * The address is the one in the details of the business, or else the name of the nearest
 * neighbourhood in its city. With neither it stays undefined.
 */
export function describeShop({ businessId }: Order, state: State) {
  const business = findBusiness(state, businessId);
  const position = positionOf(business);
  const { place } = detailsOf(business);
  const city = cities.find(({ id }) => id === business.cityId);
  // A distance in degrees, good enough to rank places within one city but not to be shown as a
  // length.
  const distanceTo = (place: { lat: number; lon: number }) =>
    Math.hypot(place.lat - position.lat, place.lon - position.lon);
  // The filter makes a new array, so sorting it leaves the shared list of neighbourhoods in its
  // order.
  const [nearest] = neighbourhoods
    .filter(({ cityId }) => cityId === business.cityId)
    .sort((one, other) => distanceTo(one) - distanceTo(other));
  return {
    name: business.name.en,
    address: place?.address?.en ?? nearest?.name.en,
    city: city?.name.en,
    province: city?.province.name.en,
    lat: position.lat,
    lon: position.lon,
  };
}
