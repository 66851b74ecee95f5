/*
 * Answers an owner's requests about their own businesses and the orders these receive. Each
 * handler starts from businessesOf, which keeps those whose ownerId is the signed-in person.
 */
import { describeBusiness } from '../directory/describeBusiness';
import { describeOrders } from '../orders/describeOrder';
import { ok, type SignedInHandler } from '../protocol';
import type { Person } from '../records';
import type { State } from '../state';

export const listFinishedBusinesses: SignedInHandler = ({ person }, state) =>
  ok({
    data: businessesOf(person, state)
      .filter(({ unfinished }) => !unfinished)
      .map((business) => describeBusiness(business, 'en', state)),
  });

/**
 * With several unfinished businesses the first one counts; with none, data is null.
 */
export const readOpenBusiness: SignedInHandler = ({ person }, state) => {
  const open = businessesOf(person, state).find(({ unfinished }) => unfinished);
  return ok({ data: open ? describeBusiness(open, 'en', state) : null });
};

/**
 * Orders of all the owner's businesses come in one list, unfinished ones included.
 */
export const listIncomingOrders: SignedInHandler = ({ person }, state) => {
  const ids = businessesOf(person, state).map(({ id }) => id);
  return ok({ data: describeOrders(state, ({ businessId }) => ids.includes(businessId)) });
};

function businessesOf(person: Person, { businesses }: State) {
  return businesses.filter(({ ownerId }) => ownerId === person.id);
}
