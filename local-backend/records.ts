import type { MenuKind } from './data/menus';
import type { DailyHours } from './menus/hours';

/** What the backend keeps. How a record looks on the wire is the business of the area that sends it. */

export type Language = 'en' | 'ar' | 'ckb';
export type Texts = Record<Language, string>;

export interface Person {
  id: number;
  phone: string;
  password: string;
  name: string;
  fname: string;
  gender: number;
  avatar: string | null;
  createdAt: string;
  favouriteBusinessIds: number[];
  inbox: InboxRow[];
  points: PointsRow[];
  addresses: Address[];
  driver?: { vehicle: string; status: string };
}

export interface Address {
  id: number;
  label: string;
  mobile: string;
  cityId: number;
  /** What the map calls the place, and what the customer wrote about it. */
  detected: string;
  details: string;
  lat: number;
  lon: number;
  isDefault: boolean;
}

export interface InboxRow {
  id: number;
  type: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
  read_at: string | null;
  created_at: string;
}

export interface PointsRow {
  id: number;
  transaction_type: 'order_reward' | 'order_discount' | 'bonus' | 'referral';
  earned_points: number;
  description: string;
  created_at: string;
  order_id?: number;
  order_amount_original?: number;
  order_currency?: 'IQD';
  order_amount_iqd?: number;
  point_rate?: number;
  user_level_at_order?: string;
}

export interface Order {
  id: number;
  customerId: number;
  businessId: number;
  /** Set on the parts of an order that goes to several businesses at once. */
  groupId?: number;
  driver?: { id: number; name: string; phone: string };
  placedAt: number;
  /** Index in the list of stages at the time when the backend started. */
  stage: number;
  /** A waiting order keeps its stage until its owner or driver acts; any other moves on with time. */
  waiting?: boolean;
  subtotal: number;
  deliveryPrice: number;
}

export interface Category {
  id: number;
  slug: string;
  name: Texts;
  picture: string;
  parentId?: number;
}

export interface City {
  id: number;
  slug: string;
  name: Texts;
  lat: number;
  lon: number;
}

export interface Province {
  id: number;
  name: Texts;
  cities: City[];
}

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
  phone: string;
  rating: number;
  ownerId?: number;
  /** Still in registration, so nobody but its owner sees it. */
  unfinished?: boolean;
  special?: boolean;
  discountPercent?: number;
}
