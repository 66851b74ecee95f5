import type { DeliveryPlace } from '../records';

/** Customers of the sample owner and the sample driver, who can't sign in themselves. */

export const lana: DeliveryPlace = {
  name: 'Lana Hiwa',
  phone: '+9647500000901',
  address: 'Dream City, Erbil\nStreet No: 18',
  lat: 36.2046,
  lon: 43.9672,
};
export const yusuf: DeliveryPlace = {
  name: 'Yusuf Sabah',
  phone: '+9647500000902',
  address: 'Ankawa, Erbil\nLandmark: near the church',
  lat: 36.2284,
  lon: 43.9951,
};
export const hana: DeliveryPlace = {
  name: 'Hana Jalal',
  phone: '+9647500000903',
  address: 'Iskan, Erbil\nFloor: 3',
  lat: 36.1815,
  lon: 44.0112,
};

export const strangers = [lana, yusuf, hana] as const;

export const NO_NUTS = 'No nuts, please. My son is allergic.';
export const NO_ONIONS = 'بدون بصل من فضلكم';

/** What they write on their orders, if anything. */
export const strangersNotes = [undefined, NO_NUTS, NO_ONIONS] as const;
