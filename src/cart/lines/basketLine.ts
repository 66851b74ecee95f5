/*
 * Rebuilds a cart line field by field in the shape the basket keeps, so fields that aren't listed
 * are dropped. Callers have to expect null for a line without a usable item or business.
 */
import { describeSelections } from '@/catalogue/options/selections';
import { toAmount } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import { normalizePositiveId } from '@/core/records/positiveId';

import { normalizeDeliveryRules } from '../checkout/deliveryFee';
import { getItemBusinessId } from './cartLine';
import { toQuantity } from './cartLines';

/** A line as the basket keeps it; nothing when it names no item or no business. */
export function normalizeBasketLine(line: MenuCartLine) {
  const itemId = normalizePositiveId(line.item_id);
  const businessId = getItemBusinessId(line);
  if (!itemId || !businessId) return null;

  // A missing variant would become 0 or NaN as a number, and `||` turns both into null, so no
  // variant is written in one way only.
  return {
    item_id: Number(itemId),
    name: toText(line.name) ?? `Item #${itemId}`,
    price: toAmount(line.price),
    qty: toQuantity(line.qty),
    variant_id: Number(normalizePositiveId(line.variant_id)) || null,
    label: toText(line.label),
    color: toText(line.color),
    size: toText(line.size),
    ...describeSelections(line.option_selections, line.combo_selections),
    option_selection_label: toText(line.option_selection_label),
    combo_selection_label: toText(line.combo_selection_label),
    image: toText(line.image),
    businessId,
    businessName: toText(line.businessName) ?? '',
    deliveryRules: line.deliveryRules ? normalizeDeliveryRules(line.deliveryRules) : null,
    names: line.names,
    labels: line.labels,
    businessNames: line.businessNames,
  };
}

/**
 * Empty texts become null too, so that `??` can put in the fallback for a name. A 0 is kept, as
 * "0".
 */
const toText = (value: unknown) => (value == null || value === '' ? null : String(value));
