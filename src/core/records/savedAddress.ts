import type { Amount, Flag, Id, ServerRecord } from './serverRecord';

/** A customer's delivery address. */
export interface SavedAddress extends ServerRecord {
  id?: Id;
  /** What kind of place it is, or the name that the customer gave it. */
  label?: string | null;
  /** The detected address and the details, for reading. */
  address?: string | null;
  /** What the map calls the place. */
  detected_address?: string | null;
  /** What the customer wrote about it. */
  detailed_address?: string | null;
  /** Whom the driver calls, with the country's code. */
  mobile?: string | null;
  province_id?: Id | null;
  city_id?: Id | null;
  province?: string | null;
  city?: string | null;
  lat?: Amount;
  lon?: Amount;
  is_default?: Flag;
}
