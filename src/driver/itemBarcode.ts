import type { OrderLine } from '@/core/records/order';
import { getLineItem } from '@/orders/orderedItems';

const NAMES = ['barcode', 'item_barcode', 'product_barcode', 'sku'];

/** What can be compared with the goods on the shelf; empty for a line without one. */
export const getItemBarcode = (line: OrderLine) =>
  [...NAMES.map((name) => line[name]), getLineItem(line)?.barcode]
    // Barcodes of digits also come as numbers.
    .map((code) => String(code ?? '').trim())
    .find(Boolean) ?? '';
