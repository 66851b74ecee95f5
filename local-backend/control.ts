import { createState } from './createState';
import type { Business } from './directory/business';
import { changeBusiness } from './directory/businesses';
import { createFaults, type Fault, type Faults } from './faults';
import { notify } from './account/notifications';
import type { Position } from './maps/streets';
import { rejectOrder } from './orders/decisions';
import { advance } from './orders/progress';
import { isStage, STAGE_NAMES, type Stage } from './orders/stages';
import { isRecord, ok, refuse, refuseFields, type Reply } from './protocol';
import type { InboxRow, Order } from './records';
import type { LoggedRequest } from './requestLog';
import { findByPhone } from './account/signIn';
import type { State } from './state';

/** What a test may do to a running backend, from its own process or through /control. */
export interface Controls {
  state: State;
  faults: Faults;
  requests: LoggedRequest[];
  /** Everything as it was at the start: people, sessions, orders, no faults, no requests. */
  reset(): void;
  /** Puts a message into the inbox of whoever has this phone number. */
  notify(phone: string, message: Partial<InboxRow>): InboxRow | undefined;
  /** Opens or closes a business, or takes its menu out of service. */
  changeBusiness(id: number, change: Pick<Business, 'isOpen' | 'isMenuActive'>): void;
  setSoldOut(menuItemId: number, isSoldOut: boolean): void;
  /** Moves an order, or all parts of a group, to the next stage, or to another one. */
  moveOrder(id: number, stage?: Stage): void;
  rejectOrder(id: number, reason: string): void;
  /** Puts the driver of an order somewhere else; nowhere means back on the way. */
  moveDriver(id: number, position?: Position): void;
}

const FAULT_KINDS: Fault['kind'][] = ['slow', 'fail', 'silent', 'lost', 'html', 'reply'];

export function createControls(log: State['log']): Controls {
  const state = createState(log);
  const faults = createFaults();
  const requests: LoggedRequest[] = [];
  return {
    state,
    faults,
    requests,
    reset() {
      Object.assign(state, createState(log));
      faults.clear();
      requests.length = 0;
    },
    notify(phone, message) {
      const person = findByPhone(state, phone);
      return person && notify(person, message);
    },
    changeBusiness(id, change) {
      changeBusiness(state, id, change);
    },
    setSoldOut(menuItemId, isSoldOut) {
      state.soldOutItems.set(menuItemId, isSoldOut);
    },
    moveOrder(id, stage) {
      for (const order of findParts(state, id)) advance(order, stage);
    },
    rejectOrder(id, reason) {
      for (const order of findParts(state, id)) rejectOrder(state, order, reason);
    },
    moveDriver(id, position) {
      for (const order of findParts(state, id)) order.driverPosition = position;
    },
  };
}

/** An order by its id, or those of a group by the group's. */
const findParts = ({ orders }: State, id: number): Order[] =>
  orders.filter((order) => order.id === id || order.groupId === id);

export function answerControl(
  method: string,
  path: string,
  body: Record<string, unknown>,
  controls: Controls,
): Reply {
  switch (`${method} ${path}`) {
    case 'POST /faults':
      return addFault(body, controls);
    case 'DELETE /faults':
      controls.faults.clear();
      return ok({});
    case 'GET /requests':
      return ok(controls.requests);
    case 'DELETE /requests':
      controls.requests.length = 0;
      return ok({});
    case 'POST /reset':
      controls.reset();
      return ok({});
    case 'POST /notify': {
      const { phone, ...message } = body;
      const row = controls.notify(String(phone), message);
      return row ? ok(row) : refuse(404, 'Nobody has this phone number.');
    }
    case 'POST /business': {
      const { id, ...change } = body;
      controls.changeBusiness(Number(id), change);
      return ok({});
    }
    case 'POST /menu-item':
      controls.setSoldOut(Number(body.id), body.isSoldOut === true);
      return ok({});
    case 'POST /order':
      return changeOrder(body, controls);
    default:
      return refuse(404, 'There is no such control.');
  }
}

/** A misspelt fault would let a test pass that proves nothing. */
function addFault(body: Record<string, unknown>, { faults }: Controls): Reply {
  const fault = body as unknown as Fault;
  if (!FAULT_KINDS.includes(fault.kind)) {
    return refuseFields({ kind: `The kind is one of ${FAULT_KINDS.join(', ')}.` });
  }
  if (typeof fault.path !== 'string' || !/^[/*]/.test(fault.path)) {
    return refuseFields({ path: 'The path is what follows /api, with its slash.' });
  }
  faults.add(fault);
  return ok({});
}

/** {id} moves an order on, {id, stage} to a stage; or {id, rejection}, or {id, driver: {lat, lon}}. */
function changeOrder(
  { id, stage, rejection, driver }: Record<string, unknown>,
  controls: Controls,
) {
  const order = Number(id);
  if (findParts(controls.state, order).length === 0) return refuse(404, 'There is no such order.');
  if (typeof rejection === 'string') controls.rejectOrder(order, rejection);
  else if (isRecord(driver)) {
    controls.moveDriver(order, { lat: Number(driver.lat), lon: Number(driver.lon) });
  } else if (stage === undefined) controls.moveOrder(order);
  else if (isStage(stage)) controls.moveOrder(order, stage);
  else return refuseFields({ stage: `The stage is one of ${STAGE_NAMES.join(', ')}.` });
  return ok({});
}
