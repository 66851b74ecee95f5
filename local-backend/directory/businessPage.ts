/*
 * Builds the reply for the page of a single business. `readBusiness` takes the id from the request
 * body and looks among the approved businesses only, so an unknown id and one still waiting get
 * the same 404. `describeWholeBusiness` begins with the row that lists show and adds what the page
 * needs besides, such as owner, addresses, portfolio, followers and the review count.
 */
import { namePoint } from '../maps/geocoder';
import { pictureAddress } from '../files/uploads';
import { type Handler, ok, refuse, wholeNumber } from '../protocol';
import type { Language, Texts } from '../records';
import type { State } from '../state';
import { languageOf, translated } from '../translations';
import type { Business, WorkSample } from './business';
import { openBusinesses } from './businesses';
import { describeBusiness } from './describeBusiness';
import { detailsOf } from './details';
import { countFollowers } from './favourites';
import { summarizeReviews } from './reviews';

export const readBusiness: Handler = ({ body, query }, state) => {
  const id = wholeNumber(body.id);
  const business = openBusinesses(state).find((one) => one.id === id);
  return business
    ? ok({ data: describeWholeBusiness(business, languageOf(query), state) })
    : refuse(404, 'There is no such business.');
};

/** All that its page shows. */
export function describeWholeBusiness(business: Business, language: Language, state: State) {
  const { place, workSamples } = detailsOf(business);
  // Without a place there is nothing to name; both addresses are then undefined and come out as
  // null.
  const named = place && namePoint(place);
  // What is stored with the place goes before the name that the map gives the point.
  const address = place?.address ?? named?.street;
  const mapAddress = place?.mapAddress ?? named?.whole;
  return {
    ...describeBusiness(business, language, state),
    user_id: business.ownerId ?? null,
    ...describeTexts('address', address, language),
    ...describeTexts('map_address', mapAddress, language),
    website: business.website || null,
    menu_banner: business.menuBanner ?? null,
    portfolio: workSamples.map((sample) => describeWork(sample, language)),
    followers_count: countFollowers(state, business),
    reviews_count: summarizeReviews(state, business).count,
  };
}

const describeWork = ({ id, title, about, picture }: WorkSample, language: Language) => ({
  id,
  ...translated('title', title, language),
  ...translated('des', about, language),
  img: pictureAddress('banner', picture),
});

/**
 * The field is there even without texts, so that clients find null and not a gap.
 */
const describeTexts = (field: string, texts: Texts | undefined, language: Language) =>
  texts ? translated(field, texts, language) : { [field]: null };
