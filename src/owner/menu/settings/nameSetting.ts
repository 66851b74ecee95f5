/*
 * Turns the path of a field in the draft into words for the owner. "whatsapp" alone gives its
 * label, while a path into a day or a rule gives the name of that row and, if there is one, the
 * label of the field.
 */
import type { MessageKey, TextLookup } from '@/i18n/i18n';

export const RULE_LABELS = {
  min_order: 'menuSettings.minOrder',
  max_order: 'menuSettings.maxOrder',
  delivery_price: 'menuSettings.deliveryPrice',
} as const;

const LABELS: Record<string, MessageKey> = {
  ...RULE_LABELS,
  open: 'menuSettings.opens',
  close: 'menuSettings.closes',
  whatsapp: 'menuSettings.whatsapp',
  banner: 'menuSettings.menuBanner',
};

/** What owners call a setting, by the names that lead to it in the form's draft. */
export function nameSetting(text: TextLookup, [field = '', row, part = '']: string[]) {
  if (!row) return text(LABELS[field]!);
  // Rules are counted from one: "rule-0" is number 1.
  const rowName =
    field === 'working_hours'
      ? text(`menuSettings.${row}` as MessageKey)
      : `${text('menuSettings.deliveryRules')} ${Number(row.replace(/\D/g, '')) + 1}`;
  return [rowName, part && text(LABELS[part]!)].filter(Boolean).join(' · ');
}
