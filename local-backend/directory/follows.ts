/*
 * Keeps follows in one set held with the state, apart from the people themselves, and answers
 * whether a person follows a business. Each entry joins the two ids with a space, and reading,
 * adding, deleting and counting must all build it in the same way.
 */
import { createChance } from '../random';
import { ok, type SignedInRequest } from '../protocol';
import { keep, type State } from '../state';
import type { Business } from './business';
import { forOpenBusiness } from './businesses';

/** Who follows which business, as "person business". */
const allFollows = keep(() => new Set<string>());

/** Those of the sample people, and a crowd that followed before the start. */
export function countFollowers(state: State, business: Business): number {
  const before = business.rating ? createChance(`${business.slug} followers`).between(30, 2400) : 0;
  // The space keeps person 1 with business 23 apart from person 12 with business 3.
  const since = state.people.filter(({ id }) => allFollows(state).has(`${id} ${business.id}`));
  return Math.floor(before) + since.length;
}

export const readFollowStatus = forOpenBusiness<SignedInRequest>(({ id }, { person }, state) => {
  const following = allFollows(state).has(`${person.id} ${id}`);
  return ok({ following, is_following: following });
});

export const follow = forOpenBusiness<SignedInRequest>(({ id }, { person }, state) => {
  // A set holds an entry once, so following twice counts as one follower.
  allFollows(state).add(`${person.id} ${id}`);
  return ok({ message: 'Followed.' });
});

export const unfollow = forOpenBusiness<SignedInRequest>(({ id }, { person }, state) => {
  allFollows(state).delete(`${person.id} ${id}`);
  return ok({ message: 'No longer followed.' });
});
