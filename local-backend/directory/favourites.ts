/*
 * Keeps what a person follows as one list of business ids on the person, newest first, and answers
 * requests about it. The favourites requests and the follow requests read and change that same
 * list, so a follow shows up among the favourites at once. Every change goes through the two
 * helpers at the end.
 */
import { ok, refuse, type SignedInHandler, type SignedInRequest } from '../protocol';
import { createChance } from '../random';
import type { Person } from '../records';
import type { State } from '../state';
import type { Business } from './business';
import { forOpenBusiness, openBusinesses } from './businesses';
import { describeBusinesses } from './describeBusiness';

// Whoever follows a business has it among their favourites: one thing, with two kinds of requests.

/** The newest first. */
export const listFavourites: SignedInHandler = ({ person }, state) => {
  const open = openBusinesses(state);
  // Going through the person's ids and not through the open businesses keeps the person's order.
  // An id whose business isn't open gives an empty array and drops out of the answer, but stays in
  // the list.
  const favourites = person.favouriteBusinessIds.flatMap(
    (id) => open.find((business) => business.id === id) ?? [],
  );
  return ok({
    data: describeBusinesses(favourites, 'en', state).map((business) => ({
      business_id: business.id,
      business,
    })),
  });
};

export const addFavourite: SignedInHandler = ({ person, body }, state) => {
  // A missing id becomes NaN, which equals no id, so it ends in the 404 below.
  const id = Number(body.business_id);
  if (!openBusinesses(state).some((business) => business.id === id)) {
    return refuse(404, 'There is no such business.');
  }
  // Unlike a follow, which may be repeated, a second request is refused here and leaves the order
  // alone.
  if (person.favouriteBusinessIds.includes(id)) return refuse(409, 'It is a favourite already.');
  add(person, id);
  return ok({ message: 'Added.' });
};

export const removeFavourite: SignedInHandler = ({ person, params }) => {
  // There is no check that the business is open, so a favourite that has closed can still be
  // dropped; an id that isn't in the list gets the same answer.
  remove(person, Number(params.businessId));
  return ok({ message: 'Removed.' });
};

export const readFollowStatus = forOpenBusiness<SignedInRequest>(({ id }, { person }) => {
  const following = person.favouriteBusinessIds.includes(id);
  return ok({ following, is_following: following });
});

export const follow = forOpenBusiness<SignedInRequest>(({ id }, { person }) => {
  add(person, id);
  return ok({ message: 'Followed.' });
});

export const unfollow = forOpenBusiness<SignedInRequest>(({ id }, { person }) => {
  remove(person, id);
  return ok({ message: 'No longer followed.' });
});

/** The sample people, and a crowd that followed before the start. */
export function countFollowers(state: State, { id, rating, slug }: Business): number {
  // A business without a rating, or with zero, gets no crowd and counts only the known people.
  const before = rating ? createChance(`${slug} followers`).between(30, 2400) : 0;
  const known = state.people.filter(({ favouriteBusinessIds: ids }) => ids.includes(id));
  return Math.floor(before) + known.length;
}

function add(person: Person, id: number) {
  // Taking the id out first keeps it in the list once: adding 9 to [4, 9] gives [9, 4].
  remove(person, id);
  person.favouriteBusinessIds.unshift(id);
}

function remove(person: Person, id: number) {
  // This puts a new array in place, so one that was read earlier doesn't change.
  person.favouriteBusinessIds = person.favouriteBusinessIds.filter((other) => other !== id);
}
