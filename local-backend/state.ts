import type { Business } from './directory/business';
import type { Menu } from './menus/menu';
import type { Order, OrderGroup, Person } from './records';

/** All that changes while the backend runs. Each run has its own, so that many can run side by side. */
export interface State {
  startedAt: number;
  /** For whatever has no counter of its own. */
  nextId: number;
  people: Person[];
  /** Counts on, so that nobody inherits what a deleted account left behind. */
  nextPersonId: number;
  nextAddressId: number;
  businesses: Business[];
  /** By business; only those that are no longer as they were at the start. */
  menus: Map<number, Menu>;
  /** Pictures and films that people have sent, by their file names. */
  uploads: Map<string, { type: string; content: Buffer }>;
  orders: Order[];
  nextOrderId: number;
  orderGroups: OrderGroup[];
  nextOrderGroupId: number;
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

interface OneTimeCode {
  code: string;
  sentAt: number;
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
