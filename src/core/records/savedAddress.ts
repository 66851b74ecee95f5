import type { Position } from '@/platform/position';

import type { Id } from './serverRecord';

/** A customer's delivery address. */
export interface SavedAddress {
  id?: Id;
  /** What kind of place it is, or the name that the customer gave it. */
  label?: string;
  /** The detected address and the details, for reading. */
  address?: string;
  /** What the map calls the place. */
  detected_address?: string;
  /** What the customer wrote about it. */
  detailed_address?: string;
  street_name?: string;
  street_no?: string;
  floor?: string;
  flat_no?: string;
  /** Whom the driver calls, with the country's code. */
  mobile?: string;
  province_id?: Id;
  city_id?: Id;
  province?: string;
  city?: string;
  position?: Position;
  is_default?: boolean;
}
