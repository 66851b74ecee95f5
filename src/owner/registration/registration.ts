import { mediaAddress } from '@/core/api/backendAddresses';
import { isRecord, readEach, readId, readRecord, readWord, valueAt } from '@/core/api/values';
import { readPlace } from '@/core/records/readPlace';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { Position } from '@/platform/position';

import { readCategoryName, type CategoryName } from './categories/categoryName';
import { readStaffMember, type StaffMember } from './editor/staffMember';
import { readServicePrice, type ServicePrice } from './editor/servicePrice';
import { keepDigits } from './keepDigits';

/** A business as its owner fills it in. Texts are "" where nothing was said. */
export interface Registration {
  id: Id;
  /** The step that the server waits for, 1 to 9; 0 when it names none. */
  step: number;
  is_rejected: boolean;
  /** "" when Ziruzi gave none. */
  rejection_reason: string;
  takes_bookings: boolean;
  information: Information;
  /** The address of the stored picture. */
  banner?: string;
  place: StoredPlace;
  /** Of the directory, with their ids as the server sent them. */
  categories: CategoryName[];
  portfolio: StoredPhoto[];
  gallery: StoredPhoto[];
  docs: StoredPhoto[];
  prices: ServicePrice[];
  staff: StaffMember[];
}

export interface Information {
  name: string;
  mobile: string;
  phone: string;
  website: string;
  telegram: string;
  instagram: string;
  whatsapp: string;
  menu_link: string;
  description: string;
}

export interface StoredPlace {
  position?: Position;
  /** Ids, as texts. */
  province: string;
  city: string;
  address: string;
  map: MapAddress;
}

/** What the map calls a point, in the app's language and in each. */
export interface MapAddress {
  detected: string;
  en: string;
  ckb: string;
  ar: string;
}

export interface StoredPhoto {
  id?: Id;
  title: string;
  des: string;
  /** Where the server has the picture. It is sent back as it came. */
  path: string;
}

/** They are sent back whole: one that was taken for empty would be emptied. */
const LISTS = ['cats', 'portfolio', 'gallery', 'docs'];

const isEmptyOrList = (value: unknown) => Array.isArray(value) || !Object.keys(value ?? {}).length;

/** Null when the reply holds no business, or only parts of one. */
export function readRegistration(reply: unknown): Registration | null {
  const business = readRecord(isRecord(reply) && isRecord(reply.data) ? reply.data : reply);
  const id = readId(business.id);
  if (!id || !LISTS.every((name) => isEmptyOrList(business[name]))) return null;
  const { enable_booking } = business;
  const banner = readWord(business.banner);
  return {
    id,
    step: Number(business.step) || 0,
    is_rejected: !!business.is_rejected,
    rejection_reason: readWord(business.rejection_reason),
    takes_bookings: enable_booking == null || enable_booking === 1 || enable_booking === true,
    information: readInformation(business),
    banner: banner ? mediaAddress(banner) : undefined,
    place: readStoredPlace(business),
    categories: readEach(business.cats, ({ categories }) => readCategoryName(categories)).filter(
      (category) => category !== undefined,
    ),
    portfolio: readEach(business.portfolio, readPhoto),
    gallery: readEach(business.gallery, readPhoto),
    docs: readEach(business.docs, readPhoto),
    prices: readEach(business.prices, readServicePrice),
    staff: readEach(business.staff, readStaffMember),
  };
}

const readInformation = (business: ServerRecord): Information => ({
  name: readWord(business.name),
  // A stored number can have a plus, which the server takes from nobody.
  mobile: keepDigits(readWord(business.mobile)),
  phone: readWord(business.phone),
  website: readWord(business.website),
  telegram: readWord(business.telegram),
  instagram: readWord(business.instagram),
  whatsapp: keepDigits(readWord(business.whatsapp)),
  menu_link: readWord(business.menu_link),
  description: readWord(business.description),
});

function readStoredPlace(business: ServerRecord): StoredPlace {
  const { detected_address, map_address, full_address, address } = business;
  const named = (language: string) =>
    readWord(valueAt(business, `map_address_translations.${language}`));
  return {
    position: readPlace(business),
    province: readWord(business.province),
    city: readWord(business.city),
    address: readWord(address),
    map: {
      detected: readWord(detected_address, map_address, full_address, address),
      en: named('en'),
      ckb: named('ckb'),
      ar: named('ar'),
    },
  };
}

/** Work samples have a title, the other photos a name. */
const readPhoto = (photo: ServerRecord): StoredPhoto => ({
  id: readId(photo.id),
  title: readWord(photo.title, photo.name),
  des: readWord(photo.des),
  path: readWord(photo.img),
});
