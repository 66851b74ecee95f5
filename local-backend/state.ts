import { SILVER_CUSTOMER } from './data/ids';
import { sampleOrders } from './data/orders';
import { samplePeople } from './data/people';
import type { Order, OrderGroup, Person } from './records';

/** All that changes while the backend runs. Each run has its own, so that many can run side by side. */
export interface State {
  startedAt: number;
  people: Person[];
  /** Counts on, so that nobody inherits what a deleted account left behind. */
  nextPersonId: number;
  nextAddressId: number;
  orders: Order[];
  nextOrderId: number;
  orderGroups: OrderGroup[];
  nextOrderGroupId: number;
  /** Businesses that a test has opened or closed, by id. */
  changedBusinesses: Map<number, ChangedBusiness>;
  /** Whether a menu item is sold out, by id; only for those that were at some time. */
  soldOutItems: Map<number, boolean>;
  /** Bearer token to person. */
  sessions: Map<string, number>;
  /** By phone number. */
  codes: Map<string, OneTimeCode>;
  wrongPasswords: Map<string, { count: number; blockedUntil: number }>;
  /** By the token of the device. */
  devices: Map<string, { personId: number; language: string }>;
  /** What the areas keep for themselves; see `keep`. */
  kept: Map<object, unknown>;
  log: (line: string) => void;
}

export interface ChangedBusiness {
  isOpen?: boolean;
  isMenuActive?: boolean;
}

interface OneTimeCode {
  code: string;
  sentAt: number;
}

export function createState(log: State['log']): State {
  const now = Date.now();
  return {
    startedAt: now,
    people: samplePeople(now),
    nextPersonId: 1001,
    nextAddressId: 401,
    orders: sampleOrders(now),
    nextOrderId: 50301,
    orderGroups: [{ id: 771, customerId: SILVER_CUSTOMER, fee: 1000 }],
    nextOrderGroupId: 801,
    changedBusinesses: new Map(),
    soldOutItems: new Map(),
    sessions: new Map(),
    codes: new Map(),
    wrongPasswords: new Map(),
    devices: new Map(),
    kept: new Map(),
    log,
  };
}

/**
 * What an area keeps for itself. It is made when it is first asked for, and made anew after a reset:
 *
 *     const chatsOf = keep(() => sampleChats());
 *     chatsOf(state).push(chat);
 */
export function keep<Kept>(create: (state: State) => Kept): (state: State) => Kept {
  return (state) => {
    if (!state.kept.has(create)) state.kept.set(create, create(state));
    return state.kept.get(create) as Kept;
  };
}
