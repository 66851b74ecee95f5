/*
 * Lets a driver take a group of orders and carry it out as one trip. The driver and the stage
 * stand on the parts; the group itself is given only the sum collected. After acceptGroup has put
 * the driver on the parts, collectPart is called for each stop, and deliverGroup is refused until
 * the last stop is done. stepOfMine finds the group and checks its driver for both of these.
 */
import { isCollected, partsOf } from '../orders/groupParts';
import { codeOf, grandTotalOf } from '../orders/orderGroups';
import { advance, progressOf } from '../orders/progress';
import { ok, refuse, type SignedInHandler, wholeNumber } from '../protocol';
import type { Order, OrderGroup, Person } from '../records';
import type { State } from '../state';
import { describeShop } from './describeTask';
import { driversOnly } from './driversOnly';
import { accept, isOffered, isOver } from './tasks';

export const listAvailableGroups = listOf((parts) => isOffered(parts));
/**
 * isMine has to come first: it is false for a group without parts, so isOver is not handed an
 * undefined one.
 */
export const listActiveGroups = listOf((parts, { id }) => isMine(parts, id) && !isOver(parts[0]!));
export const listPastGroups = listOf((parts, { id }) => isMine(parts, id) && isOver(parts[0]!));

/**
 * accept puts the driver on the parts together, so the first one speaks for the group.
 */
const isMine = ([first]: Order[], driverId: number) => first?.driver?.id === driverId;

function listOf(isWanted: (parts: Order[], driver: Person) => boolean) {
  return driversOnly(({ person }, state) =>
    ok({
      data: state.orderGroups
        .filter((group) => isWanted(partsOf(state, group), person))
        .map((group) => describeGroup(group, state)),
    }),
  );
}

function describeGroup(group: OrderGroup, state: State) {
  const parts = partsOf(state, group);
  const [first] = parts;
  // The lists let through only groups that have a part, so there is a first one, and it gives the
  // stage and the address for the whole group.
  const { stage, delivery } = progressOf(first!);
  const { address, lat, lon, phone } = first!.deliverTo;
  return {
    id: group.id,
    public_code: codeOf(group),
    delivery_status: delivery,
    amount_due: grandTotalOf(parts),
    currency: 'IQD',
    cod: {
      status: stage === 'delivered' ? 'collected' : 'pending',
      amount_collected: group.amountCollected ?? null,
    },
    customer_destination: { address, latitude: lat, longitude: lon, phone },
    pickups: parts.map((part, index) => {
      const { name, address } = describeShop(part, state);
      return {
        id: part.id,
        sequence: index + 1,
        business_id: part.businessId,
        business_name: name,
        business_address: address,
        notes: part.notes ?? null,
        status: isCollected(part, parts) ? 'delivery_picked' : 'pending_driver',
      };
    }),
  };
}

export const acceptGroup = driversOnly(({ person, params }, state) => {
  // An unknown id becomes an empty list, which accept answers with 404.
  const group = state.orderGroups.find(({ id }) => id === wholeNumber(params.id));
  return accept(person, group ? partsOf(state, group) : []);
});

const areCollected = (parts: Order[]) => parts.every((part) => isCollected(part, parts));

/** After the last stop, all parts are on their way to the customer. */
export const collectPart = stepOfMine(({ parts, params: { pickupId } }) => {
  const part = parts.find(({ id }) => id === wholeNumber(pickupId));
  if (!part) return refuse(404, 'There is no such stop.');
  if (isCollected(part, parts)) return refuse(409, 'You have this part already.');
  // Marked before the check, so that the last stop counts too: of three stops, the third request
  // moves all three parts on.
  part.isCollected = true;
  if (areCollected(parts)) for (const one of parts) advance(one, 'collected');
  return ok({});
});

export const deliverGroup = stepOfMine(({ group, parts, body }) => {
  // Comes before the sum is read, so a repeated request does not overwrite the amount noted at
  // delivery.
  if (isOver(parts[0]!)) return refuse(409, 'This order is delivered already.');
  if (!areCollected(parts)) return refuse(409, 'Some parts are not collected yet.');
  const { amount_collected: amount, collection_confirmed: isConfirmed } = body;
  // The sum has to be a whole number, not a text: 0 passes, while "5000", 2.5 and -1 are refused.
  if (isConfirmed !== true || !Number.isSafeInteger(amount) || Number(amount) < 0) {
    return refuse(422, 'Please say how much you have collected.');
  }
  group.amountCollected = Number(amount);
  for (const part of parts) advance(part, 'delivered');
  return ok({});
});

/**
 * Another driver's group gets the same 404 as an unknown one, and take can rely on at least one
 * part.
 */
function stepOfMine(
  take: (step: {
    group: OrderGroup;
    parts: Order[];
    params: Record<string, string>;
    body: Record<string, unknown>;
  }) => ReturnType<SignedInHandler>,
) {
  return driversOnly(({ person, params, body }, state) => {
    const group = state.orderGroups.find(({ id }) => id === wholeNumber(params.id));
    const parts = group ? partsOf(state, group) : [];
    return group && isMine(parts, person.id)
      ? take({ group, parts, params, body })
      : refuse(404, 'There is no such order.');
  });
}
