import { sampleOrders } from './data/orders';
import { samplePeople } from './data/people';
import type { Order, Person } from './records';

/** All that changes while the backend runs. Each run has its own, so that many can run side by side. */
export interface State {
  startedAt: number;
  people: Person[];
  /** Counts on, so that nobody inherits what a deleted account left behind. */
  nextPersonId: number;
  orders: Order[];
  /** Bearer token to person. */
  sessions: Map<string, number>;
  /** By phone number. */
  codes: Map<string, OneTimeCode>;
  wrongPasswords: Map<string, { count: number; blockedUntil: number }>;
  /** By the token of the device. */
  devices: Map<string, { personId: number; language: string }>;
  log: (line: string) => void;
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
    orders: sampleOrders(now),
    sessions: new Map(),
    codes: new Map(),
    wrongPasswords: new Map(),
    devices: new Map(),
    log,
  };
}
