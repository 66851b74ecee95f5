/*
 * Builds five sample accounts, with dates, inboxes and points histories all reckoned from the one
 * `now` that the caller passes in. Each call makes new records and copies the address lists, so
 * changes to one result stay out of the shared address constants. Ids that have a name in `ids`
 * are taken from there, the others are written out.
 */
import type { Address, Person } from '../records';
import { avinsAddresses, husseinsAddresses, rebwarsAddresses, soransAddresses } from './addresses';
import { DRIVER, OWNER, SILVER_CUSTOMER } from './ids';
import { driverInbox, goldInbox, newcomerInbox, ownerInbox, silverInbox } from './inbox';
import { pointsHistory } from './points';

/**
 * Milliseconds in 24 hours; `now` has to be in milliseconds too.
 */
const DAY = 86_400_000;
const PASSWORD = 'ziruzi123';

/**
 * `copies` is a const further down, so this can run only once the module has finished loading.
 */
export function samplePeople(now: number): Person[] {
  // Gives an ISO string in UTC. A `now` that is NaN makes `toISOString` throw a RangeError.
  const daysAgo = (days: number) => new Date(now - days * DAY).toISOString();
  // The number of rows decides the tier each history ends in: 33 rows add up to 6,420 points,
  // which `levelAt` calls silver, 365 rows end in gold, 8 rows give 1,250 and 3 rows 440, both
  // basic. Each history also has to be shorter than the age of its account: 33 rows 5 days apart
  // reach back 160 days, within the 410 since `createdAt`.
  return [
    {
      id: 1,
      phone: '+9647500000001',
      password: PASSWORD,
      name: 'Sara',
      fname: 'Kareem',
      gender: 0,
      avatar: null,
      createdAt: daysAgo(0),
      favouriteBusinessIds: [],
      inbox: newcomerInbox(now),
      addresses: [],
      points: [],
    },
    {
      id: SILVER_CUSTOMER,
      phone: '+9647500000002',
      password: PASSWORD,
      name: 'Avin',
      fname: 'Rasul',
      gender: 0,
      avatar: 'pictures/portrait/woman-with-headscarf.svg',
      createdAt: daysAgo(410),
      favouriteBusinessIds: [101, 106, 114],
      inbox: silverInbox(now),
      addresses: copies(avinsAddresses),
      points: pointsHistory(now, { language: 'ckb', rows: 33, daysBetween: 5 }),
    },
    {
      id: 3,
      phone: '+9647500000003',
      password: PASSWORD,
      name: 'Hussein',
      fname: 'Al-Jubouri',
      gender: 1,
      avatar: 'pictures/portrait/man-beard.svg',
      createdAt: daysAgo(900),
      favouriteBusinessIds: [104, 105, 109, 111, 113, 116, 117],
      inbox: goldInbox(now),
      addresses: copies(husseinsAddresses),
      points: pointsHistory(now, { language: 'ar', rows: 365, daysBetween: 1 }),
    },
    {
      id: OWNER,
      phone: '+9647500000004',
      password: PASSWORD,
      name: 'Soran',
      fname: 'Mahmood',
      gender: 1,
      avatar: 'pictures/portrait/man-cook.svg',
      createdAt: daysAgo(600),
      favouriteBusinessIds: [108],
      inbox: ownerInbox(now),
      addresses: copies(soransAddresses),
      points: pointsHistory(now, { language: 'ckb', rows: 8, daysBetween: 12 }),
    },
    {
      id: DRIVER,
      phone: '+9647500000005',
      password: PASSWORD,
      name: 'Rebwar',
      fname: 'Salih',
      gender: 1,
      avatar: 'pictures/portrait/man.svg',
      createdAt: daysAgo(300),
      favouriteBusinessIds: [],
      inbox: driverInbox(now),
      addresses: copies(rebwarsAddresses),
      points: pointsHistory(now, { language: 'en', rows: 3, daysBetween: 20 }),
      driver: { vehicle: 'motorcycle', status: 'approved' },
    },
  ];
}

/** People change their addresses, so each run of the backend has its own. */
const copies = (addresses: Address[]) => addresses.map((address) => ({ ...address }));
