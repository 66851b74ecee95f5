import { firstText, readId, readRecord, toAmount, valueAt } from '@/core/api/values';
import type { Localized } from '@/core/records/localized';
import { readLocalized } from '@/core/records/readLocalized';
import { readTranslated } from '@/core/records/readTranslated';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { readCategoryName, type CategoryName } from '../categories/categoryName';

/** A service that a business offers, as its owner sees it. */
export interface ServicePrice {
  id?: Id;
  name: Localized;
  /** The category of the directory that it belongs to. */
  category?: CategoryName;
  price: number;
  /** What it costs in place of that; 0 without a discount. */
  discount: number;
  duration_minutes: number;
  safe_payment: boolean;
  /** Nobody can book it at the moment. */
  is_off: boolean;
}

export function readServicePrice(service: ServerRecord): ServicePrice {
  const category = readCategoryName(readRecord(service.service_category, service.category));
  const name = readTranslated(service, 'service_name');
  const otherName = firstText(service.name, valueAt(service, 'service.name'));
  return {
    id: readId(service.id),
    name: readLocalized(
      (language) => name[language] || otherName || (category?.name[language] ?? ''),
    ),
    category,
    price: toAmount(service.price),
    discount: toAmount(service.discount),
    duration_minutes: toAmount(service.duration_minutes),
    safe_payment: service.safe_payment === 1,
    is_off: service.status === 'disable',
  };
}
