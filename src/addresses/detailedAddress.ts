import type { TextLookup } from '@/i18n/i18n';

/** What a customer adds to the point on the map. */
export interface DetailedAddressFields {
  street_name?: string;
  street_no?: string;
  floor?: string;
  flat_no?: string;
  landmark?: string;
  type?: string;
  nickname?: string;
}

/**
 * The lines of a stored `detailed_address`, in their order. The labels are English in every
 * language: by them the fields are read back, also by older versions of the app.
 */
const LABELS = {
  street_name: 'Street Name',
  street_no: 'Street No',
  floor: 'Floor',
  flat_no: 'Flat No',
  landmark: 'Landmark',
  type: 'Type',
  nickname: 'Nickname',
} satisfies Record<keyof DetailedAddressFields, string>;

const LABEL_TEXTS = {
  street_name: 'streetName',
  street_no: 'streetNo',
  floor: 'floor',
  flat_no: 'flatNo',
  landmark: 'landmarkLabel',
  type: 'addressType',
  nickname: 'nickname',
} as const satisfies Record<keyof DetailedAddressFields, string>;

const FIELDS = Object.keys(LABELS) as (keyof DetailedAddressFields)[];

/** Each field on a line of its own. A line break inside a value would end it there. */
export function buildDetailedAddressFromFields(fields: DetailedAddressFields, type = '') {
  const values = { ...fields, type };
  return FIELDS.filter((name) => values[name])
    .map((name) => `${LABELS[name]}: ${onOneLine(values[name]!)}`.trim())
    .join('\n');
}

/** The labelled lines of a stored text. */
export function parseDetailedAddressFields(text?: string | null): DetailedAddressFields {
  const fields: DetailedAddressFields = {};
  for (const line of linesOf(text)) {
    const name = labelledField(line);
    const value = line.slice(line.indexOf(':') + 1).trim();
    if (name && value) fields[name] = value;
  }
  return fields;
}

/** What the app calls a field in its own language. */
export const labelOf = (name: keyof DetailedAddressFields, text: TextLookup) =>
  text(`addresses.${LABEL_TEXTS[name]}`).replace(/\.$/, '');

/** A stored text for reading, with its labels in the app's language. */
export const translateLabels = (address: string, text: TextLookup) =>
  linesOf(address)
    .map((line) => {
      const name = labelledField(line);
      const label = name && labelOf(name, text);
      return label ? label + line.slice(line.indexOf(':')) : line;
    })
    .join('\n');

/** What stands outside of the labelled lines, such as directions typed as free text. */
export const getFreeDirections = (text?: string | null) =>
  onOneLine(
    linesOf(text)
      .filter((line) => !labelledField(line))
      .join('\n'),
  );

/** A value as text; none, false and 0 are no text. */
export const cleanAddressPart = (value: unknown) => String(value || '').trim();

/** Parts of an address in one line, without those that only repeat another. */
export function buildAddressFromParts(parts: unknown[]) {
  const kept = new Map<string, string>();
  for (const part of parts.map(cleanAddressPart)) {
    const key = part.toLowerCase();
    if (part && !kept.has(key)) kept.set(key, part);
  }
  return [...kept.values()].join(', ');
}

/** The text that cards show: the place, and below it what the customer added. */
export const buildCombinedAddressForPayload = (detected: string, detailed: string) =>
  [detected, detailed].map(cleanAddressPart).filter(Boolean).join('\n');

const linesOf = (text?: string | null) => (text ?? '').split(/\r?\n/);

const onOneLine = (text: string) => text.trim().replace(/\s*[\r\n]+\s*/g, ' ');

function labelledField(line: string) {
  const label = line.slice(0, Math.max(0, line.indexOf(':')));
  const name = label
    .trim()
    .toLowerCase()
    .replace(/ no\.$/, ' no');
  return FIELDS.find((field) => LABELS[field].toLowerCase() === name);
}
