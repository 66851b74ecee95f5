/*
 * Turns a stored record of unknown shape into a cart line, field by field. Each value goes through
 * a reader that checks its type, and where a fact has had several names, these are tried in order.
 * The lists of texts by language are optional, and a line without them is shown with its plain
 * name and label.
 */
import { readDeliveryRules } from '@/catalogue/menus/deliveryRules';
import { describeSelections } from '@/catalogue/options/selections';
import { firstText, isRecord, readId, readNumber, readWord, valueAt } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import { readFlag } from '@/core/records/explicitFlags';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';
import { normalizeCurrency } from '@/i18n/money';

/** Reads a line as the device kept it. Older versions of the app had other names for some facts. */
export function readCartLine(line: ServerRecord): MenuCartLine {
  // Empty texts become null through `||`. The quantity uses `??` instead, so a stored `qty` of 0
  // counts as 0 and doesn't fall through to `quantity`, while a record with only `quantity: 3` is
  // read as 3. The keys of the selections are built again from the selections, not taken from the
  // record.
  return {
    item_id: readId(line.item_id, line.itemId, line.id),
    name: firstText(line.name, line.item_name) || null,
    price: readNumber(line.price) ?? null,
    qty: readNumber(line.qty ?? line.quantity),
    variant_id: readId(line.variant_id) ?? null,
    label: readWord(line.label) || null,
    color: readWord(line.color) || null,
    size: readWord(line.size) || null,
    ...describeSelections(line.option_selections, line.combo_selections),
    option_selection_label: readWord(line.option_selection_label) || null,
    combo_selection_label: readWord(line.combo_selection_label) || null,
    is_available_now: readFlag(line.is_available_now),
    available_again_at: firstText(line.available_again_at) || null,
    image: firstText(line.image) || null,
    businessId: readId(line.businessId, line.business_id, valueAt(line, 'business.id')),
    businessName: firstText(...BUSINESS_NAMES.map((place) => valueAt(line, place))) || null,
    businessType: firstText(line.businessType) || null,
    deliveryRules: readDeliveryRules(line.deliveryRules ?? line.delivery_rules),
    currency: normalizeCurrency(line.currency),
    names: readTexts(line.names),
    labels: readTexts(line.labels),
    businessNames: readTexts(line.businessNames),
  };
}

/**
 * Undefined when there is no record of texts, so that the plain text of the line is used.
 */
const readTexts = (texts: unknown) =>
  isRecord(texts) ? readLocalized((language) => firstText(texts[language])) : undefined;

/**
 * The order decides when a record has more than one of these. `business` comes before the paths
 * inside it, for it can be the name itself or a record that holds the name.
 */
const BUSINESS_NAMES = [
  'businessName',
  'business_name',
  'businessTitle',
  'business_title',
  'storeName',
  'store_name',
  'business',
  'business.name',
  'business.name_en',
  'business.title',
];
