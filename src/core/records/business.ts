import type { Amount, Flag, Id, ServerRecord, Translations } from './serverRecord';

/** A business as the directory, its page and its owner see it. */
export interface Business extends ServerRecord {
  id?: Id;
  slug?: string | null;
  name?: string | null;
  name_translations?: Translations | null;
  logo?: string | null;
  gallery?: { img?: string | null }[] | null;
  /** The address of its menu on the web site; nothing for a business without one. */
  menu_link?: string | null;
  is_open_now?: Flag;
  next_open_at?: string | null;
  lat?: Amount;
  lon?: Amount;
}

/** A category of the directory. */
export interface BusinessCategory extends ServerRecord {
  id?: Id;
  slug?: string | null;
  name?: string | null;
  name_translations?: Translations | null;
  icon?: string | null;
  parent?: Id | { id?: Id } | null;
  has_subcategories?: Flag;
  business_count?: Amount;
}

/** A business belongs to its categories through a list of these. */
export interface BusinessCategoryLink extends ServerRecord {
  categories?: BusinessCategory | null;
  category?: BusinessCategory | null;
  category_id?: Id | null;
}

export interface CategoryWithBusinesses extends BusinessCategory {
  businesses?: Business[] | null;
}

/** A banner. Its picture is a complete address. */
export interface HomeSlide {
  id?: Id;
  title?: string | null;
  description?: string | null;
  image: string;
  link?: unknown;
}
