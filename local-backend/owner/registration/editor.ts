/*
 * Lets owners change the information, banner, address and categories of a business. The forms go
 * through the same readers as the registration, so both accept the same input. A refusal is
 * returned before anything is changed; otherwise the change that was read is handed to
 * `changeBusiness`.
 */
import { categories } from '../../data/categories';
import { changeBusiness } from '../../directory/businesses';
import { describeCategory } from '../../directory/describeBusiness';
import { detailsOf } from '../../directory/details';
import { ok, type SignedInHandler, wholeNumber } from '../../protocol';
import { forOwner } from '../ownBusinesses';
import { readAddress, readInformation } from './readBusinessForm';
import { readCategories } from './register';

/**
 * The business is passed along so that texts the owner left alone keep their translations.
 */
export const editInformation = forOwner((business, { body }, state) => {
  const read = readInformation(body, state, business);
  if ('refusal' in read) return read.refusal;
  changeBusiness(state, business.id, read.change);
  return ok({});
});

/**
 * Needs a handler of its own, because saving the information without a banner keeps the old one.
 */
export const deleteBanner = forOwner(({ id }, _request, state) => {
  changeBusiness(state, id, { banner: undefined });
  return ok({});
});

/** What the map calls the point is only known where the whole address is saved. */
export const editAddress = forOwner((business, { body }, state) => {
  const read = readAddress(body);
  if ('refusal' in read) return read.refusal;
  const { place: before } = detailsOf(business);
  const { cityId, place } = read.change;
  // Without an earlier place, undefined differs from the new latitude, so it counts as moved and
  // `before.lon` isn't reached.
  const hasMoved = before?.lat !== place.lat || before.lon !== place.lon;
  // At the same point the earlier map names stay unless the form brings new ones. After a move
  // they would describe the wrong point, so they are dropped.
  changeBusiness(state, business.id, { cityId, place: hasMoved ? place : { ...before, ...place } });
  return ok({});
});

/** All categories, or those of a business. */
export const listCategories: SignedInHandler = ({ query, person }, state) => {
  const id = wholeNumber(query.get('business_id'));
  // A business that is unknown or somebody else's isn't refused: the answer is then the full list.
  const own = id && state.businesses.find((one) => one.id === id && one.ownerId === person.id);
  const shown = own ? categories.filter((one) => own.categoryIds.includes(one.id)) : categories;
  return ok({ data: shown.map((category) => describeCategory(category, 'en', state)) });
};

export const chooseCategories = forOwner((business, { body }, state) => {
  const read = readCategories(body.category_ids);
  if ('refusal' in read) return read.refusal;
  changeBusiness(state, business.id, read.change);
  return ok({});
});
