/*
 * Gathers the sample records and empty maps into the one state that the backend starts with. Each
 * id counter begins above the sample ids, such as 801 after the groups 771 and 772, so new records
 * don't collide.
 */
import { businesses } from './data/businesses';
import { offeredGroup } from './data/deliveries';
import { SILVER_CUSTOMER } from './data/ids';
import { sampleOrders } from './data/orders';
import { samplePeople } from './data/people';
import type { State } from './state';

/** Everything as it is at the start. */
export function createState(log: State['log']): State {
  // Read once, so that people, orders and `startedAt` count their ages from the same moment.
  const now = Date.now();
  return {
    startedAt: now,
    nextId: 9_000_001,
    people: samplePeople(now),
    nextPersonId: 1001,
    nextAddressId: 401,
    businesses,
    menus: new Map(),
    uploads: new Map(),
    orders: sampleOrders(now),
    nextOrderId: 50301,
    orderGroups: [{ id: 771, customerId: SILVER_CUSTOMER }, { ...offeredGroup }],
    nextOrderGroupId: 801,
    soldOutItems: new Map(),
    sessions: new Map(),
    codes: new Map(),
    wrongPasswords: new Map(),
    devices: new Map(),
    kept: new Map(),
    log,
  };
}
