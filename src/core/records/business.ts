import type { Localized } from './localized';
import type { Id, ReadRecord } from './serverRecord';

/**
 * A business of the directory. A list can hold thousands, so what a card shows is read out of the
 * source when it is drawn, by `readBusinessRow` and its like. Nobody else looks into it.
 */
export interface Business extends ReadRecord {
  id?: Id;
  /** What tells it from others; older records lack an id. "" when nothing does. */
  key: string;
  /** Nothing when the server doesn't say. */
  is_open_now?: boolean;
}

/** A category of the directory. */
export interface BusinessCategory extends ReadRecord {
  id?: Id;
  slug: string;
  name: Localized;
  /** As the server calls it, in whatever language. */
  plain_name: string;
  /** Its slug, and what it is called in any language. By them it is recognised. */
  names: string[];
  /** The complete address of a picture. */
  icon?: string;
  /** The category that it belongs to. */
  parent_id?: Id;
  has_subcategories: boolean;
  business_count: number;
  /** How many of them have a menu; 0 when the server doesn't say. */
  menu_business_count: number;
  /** The directory asks for the age before it opens. */
  is_for_adults: boolean;
}

export interface CategoryWithBusinesses extends BusinessCategory {
  businesses: Business[];
}

/** A banner. */
export interface HomeSlide {
  id?: Id;
  title: string;
  /** The complete address of a picture. */
  image: string;
  /** A page on the web. What leads elsewhere is no link. */
  link?: string;
}
