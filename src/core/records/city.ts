import type { Position } from '@/platform/position';

import type { Id, Translations } from './serverRecord';

interface NamedPlace {
  id?: Id;
  name: string;
  name_translations?: Translations;
}

/** A city that is served. */
export interface City extends NamedPlace {
  slug?: string;
  province_id?: Id;
  /** All that the server calls it. By them it is found again in what others call a place. */
  names: string[];
  position?: Position;
}

export interface Province extends NamedPlace {
  cities: City[];
}
