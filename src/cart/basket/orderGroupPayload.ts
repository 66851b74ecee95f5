import {
  normalizeMenuComboSelections,
  normalizeMenuOptionSelections,
} from '@/catalogue/options/selections';
import type { MenuCartLine } from '@/core/records/cartLine';
import { normalizePositiveId } from '@/core/records/positiveId';

import { toQuantity } from '../lines/cartLines';
import { MAX_NOTE_LENGTH, type MultiBusinessCartGroup } from '../stores/basketGroups';

interface Delivered {
  groups: MultiBusinessCartGroup[];
  addressId: unknown;
}

export type OrderGroupPayload = ReturnType<typeof buildOrderGroupPayload>;

/** What the server needs to place one order with several businesses. It knows the prices itself. */
export function buildOrderGroupPayload({
  groups,
  addressId,
  idempotencyKey,
}: Delivered & { idempotencyKey: string }) {
  return {
    idempotency_key: idempotencyKey,
    address_id: toId(addressId),
    payment_method: 'cash_on_delivery',
    businesses: groups.map((group) => {
      const note = group.note.trim().slice(0, MAX_NOTE_LENGTH);
      return {
        business_id: toId(group.businessId),
        items: group.items.map(toOrderedItem),
        ...(note && { note }),
      };
    }),
  };
}

/**
 * The same text exactly while the same things go to the same place, in whatever order they stand.
 * As long as it stays, a second try is the same order.
 */
export function buildOrderGroupFingerprint({ groups, addressId }: Delivered) {
  const businesses = groups
    .map((group) => ({
      business_id: toId(group.businessId),
      note: group.note.trim(),
      items: group.items
        .map((line) => JSON.stringify(toOrderedItem(line)))
        .sort()
        .map((item) => JSON.parse(item)),
    }))
    .sort((a, b) => (a.business_id ?? 0) - (b.business_id ?? 0));
  return JSON.stringify({ address_id: toId(addressId), businesses });
}

function toOrderedItem(line: MenuCartLine) {
  return {
    item_id: toId(line.item_id),
    quantity: toQuantity(line.qty),
    variant_id: toId(line.variant_id),
    option_selections: normalizeMenuOptionSelections(line.option_selections),
    combo_selections: normalizeMenuComboSelections(line.combo_selections),
    color: line.color || null,
    size: line.size || null,
  };
}

const toId = (value: unknown) => Number(normalizePositiveId(value)) || null;

/** By this the server knows a repeated order. */
export function createOrderGroupIdempotencyKey(now = Date.now, random = Math.random) {
  const time = Math.max(0, now()).toString(36);
  return `mobile-group-${time}-${randomPart(random)}${randomPart(random)}`.slice(0, 80);
}

function randomPart(random: () => number) {
  const value = Math.min(Math.max(Number(random()) || 0, 0), 0.999999999);
  return Math.floor(value * 0xffffffff)
    .toString(36)
    .padStart(7, '0');
}
