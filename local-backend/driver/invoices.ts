/*
 * Draws the invoice of an order as an SVG picture and stores it in the uploads of the state, where
 * the returned path points. The drawing is made at the first call and found again by its name
 * afterwards.
 */
import { findBusiness } from '../directory/businesses';
import type { Order } from '../records';
import type { State } from '../state';

/** Puts a picture of a partner's invoice among the uploads, and gives its path. */
export function addInvoice(order: Order, state: State): string {
  const name = `invoice-${order.id}.svg`;
  // The name comes from the order's id, so a later call keeps the first drawing even if the order
  // has changed since.
  if (!state.uploads.has(name)) {
    state.uploads.set(name, {
      type: 'image/svg+xml',
      content: Buffer.from(drawInvoice(order, findBusiness(state, order.businessId).name.en)),
    });
  }
  return `uploads/${name}`;
}

function drawInvoice({ partner, subtotal, deliverTo }: Order, shop: string) {
  const amount = `${subtotal.toLocaleString('en-US')} IQD`;
  const lines = [
    [shop, 26, 700],
    [`Invoice ${partner?.invoiceNumber}`, 18, 400],
    [`For ${deliverTo.name}`, 18, 400],
    [`Total ${amount}`, 24, 700],
    [partner?.isPrepaid ? 'PAID' : 'Cash on delivery', 20, 700],
  ] as const;
  // Lines stand 40 apart, from y = 76 for the shop to 236 for the payment, within a height of 360.
  const texts = lines.map(
    ([text, size, weight], index) =>
      `<text x="40" y="${76 + index * 40}" font-size="${size}" font-weight="${weight}">${text}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 360" font-family="sans-serif" fill="#1B1235">
<path fill="#FFF" d="M0 0h480v360H0z"/><path fill="#6252A3" d="M0 0h480v24H0z"/>${texts.join('')}</svg>`;
}
