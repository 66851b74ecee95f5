import type { Texts } from '../records';

/** A business, as it is kept. Records are replaced, never changed in place: see `changeBusiness`. */
export interface Business extends Partial<BusinessDetails> {
  id: number;
  slug: string;
  name: Texts;
  about: Texts;
  /** Its logo: a drawing's name or the address of an upload, as in all records; empty without one. */
  picture: string;
  categoryIds: number[];
  cityId: number;
  /** What it sells; nothing for a business without a menu. */
  menu?: MenuKind;
  /** Day and night, when left out. */
  hours?: DailyHours;
  /** The hours that its owner has set in place of those. */
  week?: Week;
  isAlwaysOpen?: boolean;
  /** Opened or closed by a test, whatever its hours say. */
  isOpen?: boolean;
  isMenuActive?: boolean;
  phone: string;
  /** A second number and those of other services, as the owner wrote them; empty without one. */
  secondPhone?: string;
  whatsapp?: string;
  telegram?: string;
  instagram?: string;
  website?: string;
  /** A menu on some other page. */
  menuLink?: string;
  takesBookings?: boolean;
  /** The picture that its owner chose to stand for it. */
  banner?: string;
  /** What its owner has set for its menu: the picture over it, a number, and what delivery costs. */
  menuBanner?: string;
  menuWhatsapp?: string;
  deliveryRules?: DeliveryRule[];
  /** What its reviews from before the start come to, and how many there are when it matters. */
  rating: number;
  reviewCount?: number;
  ownerId?: number;
  /** As long as it isn't approved, so that nobody but its owner sees it. */
  registration?: Registration;
  special?: boolean;
  discountPercent?: number;
}

/**
 * What the page of a business shows, and what its owner edits. As long as nobody has, a sample
 * business has what others of its trade have: `detailsOf` tells.
 */
export interface BusinessDetails {
  place: Place | null;
  /** The first is its cover. */
  photos: Photo[];
  workSamples: WorkSample[];
  services: Service[];
  staff: Employee[];
  documents: Photo[];
}

export interface Registration {
  /** The next of 1, 2, 5, 6, 7 and 8; 9 once all are there. */
  step: number;
  isComplete?: boolean;
  /** Why the administration refused it. */
  rejection?: string;
}

export interface Place {
  lat: number;
  lon: number;
  /** As its owner wrote it, and as the map calls the point. */
  address?: Texts;
  mapAddress?: Texts;
  detectedAddress?: string;
}

export interface Photo {
  id: number;
  name: string;
  picture: string;
}

export interface WorkSample {
  id: number;
  title: Texts;
  about: Texts;
  picture: string;
}

export interface Service {
  id: number;
  name: Texts;
  categoryId?: number;
  price: number;
  /** What it costs instead; 0 without a discount. */
  reducedPrice: number;
  paysSafely: boolean;
  minutes: number;
  isOff?: boolean;
}

export interface Employee {
  id: number;
  name: string;
  serviceId?: number;
  isOff?: boolean;
}

/**
 * Daily opening hours, counted from the hour in which the backend started. So whoever is open or
 * closed in the sample data is it at any time of the day.
 */
export interface DailyHours {
  from: number;
  to: number;
}

/** By the clock of Baghdad. Who closes earlier than they open closes on the next day. */
export type Week = Record<Weekday, { open: string; close: string; isClosed: boolean }>;
export type Weekday =
  'saturday' | 'sunday' | 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday';

/** Delivery costs this much for goods worth as much as from `minimum` to `maximum`. */
export interface DeliveryRule {
  minimum: number;
  maximum: number | null;
  price: number;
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
