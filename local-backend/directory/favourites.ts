import { openBusinesses } from './businesses';
import { describeBusinesses } from './describeBusiness';
import { ok, refuse, type SignedInHandler } from '../protocol';

/** The newest first. */
export const listFavourites: SignedInHandler = ({ person }, state) => {
  const open = openBusinesses(state);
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
  const id = Number(body.business_id);
  if (!openBusinesses(state).some((business) => business.id === id)) {
    return refuse(404, 'There is no such business.');
  }
  const others = person.favouriteBusinessIds.filter((other) => other !== id);
  person.favouriteBusinessIds = [id, ...others];
  return ok({ message: 'Added.' });
};

export const removeFavourite: SignedInHandler = ({ person, params }) => {
  const id = Number(params.businessId);
  person.favouriteBusinessIds = person.favouriteBusinessIds.filter((other) => other !== id);
  return ok({ message: 'Removed.' });
};
