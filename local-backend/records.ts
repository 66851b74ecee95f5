import type { Stage } from './orders/stages';
import type { Currency } from '../src/i18n/money';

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
  order_currency?: Order['currency'];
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
  /** Who took it; nobody in particular when left out. */
  driver?: { id: number; name: string; phone: string };
  /** Where a test has put the driver. */
  driverPosition?: { lat: number; lon: number };
  placedAt: number;
  /** Where it stood at a time; `progressOf` tells where it is by now. */
  stage: Stage;
  stageSince: number;
  /** So many times slower than usual. */
  slowness?: number;
  /** The clock takes it no further than this stage: there its owner or driver has to act. */
  waitsAt?: Stage;
  /** By the business, or at the customer's door. */
  rejection?: { reason: string; at: number; atTheDoor?: boolean };
  /** The driver has this part of a group. */
  isCollected?: boolean;
  /** It comes from a partner's own shop, with an invoice and without lines. */
  partner?: { invoiceNumber: string; isPrepaid: boolean };
  lines: OrderLine[];
  currency: Currency;
  subtotal: number;
  deliveryPrice: number;
  /** Points are worth a dinar each, whatever the currency. */
  pointsUsed: number;
  deliverTo: DeliveryPlace;
  notes?: string;
  /** The customer has their points for it. */
  rewarded?: boolean;
  rated?: boolean;
}

export interface DeliveryPlace {
  /** Whom the driver asks for. */
  name: string;
  phone: string;
  address: string;
  lat: number;
  lon: number;
}

export interface OrderLine {
  itemId: number;
  quantity: number;
  /** For one, with its choices and after discounts. */
  price: number;
  variantId?: number;
  optionIds: number[];
  comboItemIds: number[];
  /** What the business changed on the invoice afterwards. */
  change?: { kind: 'removed'; reason: string } | { kind: 'added'; replacesItemId?: number };
}

export interface OrderGroup {
  id: number;
  customerId: number;
  /** What its driver counted at the door. */
  amountCollected?: number;
  /** Under which it was sent. */
  key?: string;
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
