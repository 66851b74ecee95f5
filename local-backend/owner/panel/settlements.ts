/*
 * Puts together the settlements of a person, the running week first. One owner gets the sample
 * data, anybody else a single running week. Orders delivered since the start are read from the
 * state at each call and joined to the running week in a new object, so the stored one stays as it
 * was.
 */
import { CURRENCIES } from '../../../src/i18n/money';
import { runningWeek, sampleSettlements, type Settlement } from '../../data/account';
import { OWNER } from '../../data/ids';
import { businessesOf } from '../../directory/businesses';
import { hasReached, timeOfStage } from '../../orders/progress';
import type { Person } from '../../records';
import { keep, type State } from '../../state';

const settlementsOfSample = keep(({ startedAt }) => sampleSettlements(startedAt));

/** Newest first. What was delivered since the start belongs to the week that runs. */
export function settlementsOf(person: Person, state: State): Settlement[] {
  // Person 4 gets a running week with the id 1004.
  const [running, ...past] =
    person.id === OWNER
      ? settlementsOfSample(state)
      : [{ ...runningWeek(state.startedAt), id: 1000 + person.id }];
  if (!running) return past;
  const orders = [...soldSinceStart(person, state), ...running.orders];
  // A running week without orders is left out, so the list can be empty.
  return orders.length > 0 ? [{ ...running, orders }, ...past] : past;
}

/**
 * `filter` and `map` have made a new array by the time `reverse` runs, so `state.orders` keeps its
 * order.
 */
function soldSinceStart(person: Person, state: State): Settlement['orders'] {
  const ids = businessesOf(person, state).map(({ id }) => id);
  return state.orders
    .filter(
      (order) =>
        ids.includes(order.businessId) &&
        !order.rejection &&
        hasReached(order, 'delivered') &&
        timeOfStage(order, 'delivered') >= state.startedAt,
    )
    .map(({ id, placedAt, subtotal, currency }) => ({
      id,
      placedAt,
      sales: Math.round(subtotal * CURRENCIES[currency].dinars),
    }))
    .reverse();
}
