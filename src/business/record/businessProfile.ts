import type { Localized } from '@/core/records/localized';
import type { Id } from '@/core/records/serverRecord';
import type { Position } from '@/platform/position';

// Texts are "" where the business says nothing.

/** A business with all that its own page shows. */
export interface BusinessProfile {
  /** As the server sent it. */
  id?: Id;
  /** Whose it is. */
  user_id?: string;
  name: Localized;
  description: Localized;
  province_name: Localized;
  city_name: Localized;
  address: Localized;
  /** What the map calls the place that the owner has picked. */
  map_address: Localized;
  position?: Position;
  mobile: string;
  phone: string;
  whatsapp: string;
  instagram: string;
  website: string;
  /** The addresses of its photos. The first is its cover. */
  gallery: string[];
  portfolio: WorkSample[];
  /** The address of the picture for the way to its menu. */
  menu_picture?: string;
  has_menu: boolean;
  menu_link: string;
  cats: CategoryLabel[];
  /** What it offers at the moment. */
  prices: ServicePrice[];
  followers_count: number;
  reviews_count: number;
  /** An average of 0 to 5 stars, whatever its name says. */
  reviews_rating_sum: number;
}

export interface WorkSample {
  title: Localized;
  des: Localized;
  img?: string;
}

/** A category of the directory, as it stands on a business. */
export interface CategoryLabel {
  id?: Id;
  slug: string;
  name: Localized;
  has_subcategories: boolean;
}

/** A service of a business, with its price. */
export interface ServicePrice {
  id?: Id;
  service_name: Localized;
  price: number;
  /** What it costs in place of that; 0 without a discount. */
  discount: number;
  duration_minutes: number;
}
