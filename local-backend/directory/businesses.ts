import { categories } from '../data/categories';
import { type ApiRequest, refuse, type Reply, wholeNumber } from '../protocol';
import type { Person } from '../records';
import type { State } from '../state';
import type { Business } from './business';
import { detailsOf } from './details';

type Businesses = Pick<State, 'businesses'>;

/** For ids that the backend itself has written down. */
export function findBusiness({ businesses }: Businesses, id: number): Business {
  const business = businesses.find((one) => one.id === id);
  if (!business) throw new Error(`There is no business ${id}`);
  return business;
}

/** The businesses that customers see. */
export const openBusinesses = ({ businesses }: Businesses): Business[] =>
  businesses.filter(({ registration }) => !registration);

/** Whoever belongs to a part of a category belongs to it too: a grill is a restaurant. */
export const isInCategory = ({ categoryIds }: Business, category: number) =>
  categories.some(
    ({ id, parentId }) => categoryIds.includes(id) && [id, parentId].includes(category),
  );

export const businessesOf = (person: Person, { businesses }: Businesses) =>
  businesses.filter(({ ownerId }) => ownerId === person.id);

/** The newest business of theirs that isn't approved. */
export const openRegistrationOf = (person: Person, state: Businesses) =>
  businessesOf(person, state)
    .filter(({ registration }) => registration)
    .sort((one, other) => other.id - one.id)[0];

/** From the first change on, a business has its details for itself, whatever its trade. */
export function changeBusiness(state: Businesses, id: number, change: Partial<Business>) {
  state.businesses = state.businesses.map((one) =>
    one.id === id ? { ...one, ...detailsOf(one), ...change } : one,
  );
}

/** Hands a request the business that its path names; one that customers don't see isn't there. */
export const forOpenBusiness =
  <Request extends ApiRequest>(
    handle: (business: Business, request: Request, state: State) => Reply,
  ) =>
  (request: Request, state: State): Reply => {
    const id = wholeNumber(request.params.businessId);
    const business = openBusinesses(state).find((one) => one.id === id);
    return business ? handle(business, request, state) : refuse(404, 'There is no such business.');
  };
