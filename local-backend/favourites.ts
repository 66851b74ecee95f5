import { describeBusinesses, openBusinesses } from './directory';
import { ok, type SignedInHandler } from './protocol';

export const listFavourites: SignedInHandler = ({ person }) => {
  const favourites = openBusinesses.filter(({ id }) => person.favouriteBusinessIds.includes(id));
  return ok({
    data: describeBusinesses(favourites, 'en').map((business) => ({
      business_id: business.id,
      business,
    })),
  });
};
