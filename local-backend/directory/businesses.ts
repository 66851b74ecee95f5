import type { State } from '../state';
import type { Business } from './business';

type Businesses = Pick<State, 'businesses'>;

/** For ids that the backend itself has written down. */
export function findBusiness({ businesses }: Businesses, id: number): Business {
  const business = businesses.find((one) => one.id === id);
  if (!business) throw new Error(`There is no business ${id}`);
  return business;
}

/** The businesses that customers see. */
export const openBusinesses = ({ businesses }: Businesses): Business[] =>
  businesses.filter(({ unfinished }) => !unfinished);

export function changeBusiness(state: Businesses, id: number, change: Partial<Business>) {
  state.businesses = state.businesses.map((one) => (one.id === id ? { ...one, ...change } : one));
}
