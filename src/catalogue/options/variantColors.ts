import { firstText } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { fashionFilterSizeKey } from '../sizes/sizeLabels';
import { getLocalizedVariantLabel, getVariantColor, getVariantSize } from './variants';

/**
 * A variant's colour in the reader's language. Only its label is translated, such as "أزرق / M" for
 * "Blue / M"; where that speaks of something else, the colour is called as its owner wrote it.
 */
export function getLocalizedVariantColor(variant: ServerRecord, lang?: string) {
  const color = getVariantColor(variant);
  const size = fashionFilterSizeKey(getVariantSize(variant));
  const colorIn = (label: string) => {
    const parts = label.split(/\s*\/\s*|\s+[-–]\s+/);
    const others = parts.filter((part) => part && fashionFilterSizeKey(part) !== size);
    return others.length === 1 ? others[0]! : '';
  };
  const plain = PLAIN_LABELS.map((name) => firstText(variant[name])).filter(Boolean);
  const namesColor = plain.some((label) => colorIn(label).toLowerCase() === color.toLowerCase());
  return (color && namesColor && colorIn(getLocalizedVariantLabel(variant, lang))) || color;
}

const PLAIN_LABELS = ['label', 'label_en', 'name', 'name_en'];
