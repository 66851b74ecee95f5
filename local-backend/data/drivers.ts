import { DRIVER } from './ids';

export const karwan = { id: 900, name: 'Karwan Aziz', phone: '+9647500000900' };
export const rebwar = { id: DRIVER, name: 'Rebwar Salih', phone: '+9647500000005' };

/** Who brings the orders that nobody of the sample people takes. */
export const drivers = [
  karwan,
  { id: 907, name: 'Mustafa Al-Saadi', phone: '+9647500000907' },
  { id: 908, name: 'Shivan Omar', phone: '+9647500000908' },
];
