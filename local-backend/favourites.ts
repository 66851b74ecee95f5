/*
 * Lists a person's favourites among openBusinesses, in the order of that list and not of the saved
 * ids, described in English.
 */
import { describeBusinesses, openBusinesses } from './directory';
import { ok, type SignedInHandler } from './protocol';

export const listFavourites: SignedInHandler = ({ person }, state) => {
  const favourites = openBusinesses.filter(({ id }) => person.favouriteBusinessIds.includes(id));
  return ok({
    data: describeBusinesses(favourites, 'en', state).map((business) => ({
      business_id: business.id,
      business,
    })),
  });
};
