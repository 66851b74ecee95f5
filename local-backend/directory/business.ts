import type { Texts } from '../records';

/** A business, as it is kept. Records are replaced, never changed in place: see `changeBusiness`. */
export interface Business {
  id: number;
  slug: string;
  name: Texts;
  about: Texts;
  picture: string;
  categoryIds: number[];
  cityId: number;
  /** What it sells; nothing for a business without a menu. */
  menu?: MenuKind;
  /** Day and night, when left out. */
  hours?: DailyHours;
  /** Opened or closed by a test, whatever its hours say. */
  isOpen?: boolean;
  isMenuActive?: boolean;
  phone: string;
  rating: number;
  ownerId?: number;
  /** Still in registration, so nobody but its owner sees it. */
  unfinished?: boolean;
  special?: boolean;
  discountPercent?: number;
}

/**
 * Daily opening hours, counted from the hour in which the backend started. So whoever is open or
 * closed in the sample data is it at any time of the day.
 */
export interface DailyHours {
  from: number;
  to: number;
}

/** The sample menu that a business begins with. */
export type MenuKind =
  | 'grill'
  | 'fishGrill'
  | 'burgers'
  | 'pizzas'
  | 'coffeeHouse'
  | 'teaHouse'
  | 'sweets'
  | 'nuts'
  | 'cornerShop'
  | 'market'
  | 'hypermarket'
  | 'bakery'
  | 'healthy'
  | 'smokers'
  | 'womenswear'
  | 'menswear'
  | 'pharmacy'
  | 'cosmetics'
  | 'pets'
  | 'flowers'
  | 'electronics';
