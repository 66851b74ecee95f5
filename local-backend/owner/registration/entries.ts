/*
 * Builds the handlers that add, change, switch and delete single entries in the lists of a
 * business. Each is made from the name of a list and, unless it deletes, a function that turns the
 * form into an entry or a refusal. The builders find the business, tell a refusal from an entry
 * and save a new array through `changeBusiness`. Adding is told the business by the request, while
 * changing and deleting search the person's businesses for the id of the entry.
 */
import type {
  BusinessDetails,
  Employee,
  Photo,
  Service,
  WorkSample,
} from '../../directory/business';
import { changeBusiness, businessesOf } from '../../directory/businesses';
import { describeService } from '../../directory/describeBusiness';
import { detailsOf } from '../../directory/details';
import { keepFile } from '../../files/uploads';
import {
  ok,
  refuse,
  refuseFields,
  type Reply,
  type SignedInHandler,
  type SignedInRequest,
  wholeNumber,
  withoutEmptyLists,
} from '../../protocol';
import type { State } from '../../state';
import { forOwner } from '../ownBusinesses';
import { inOwnWords, readCaption, textOf } from './readBusinessForm';

/** The lists of a business that its owner edits entry by entry. */
type List = 'photos' | 'workSamples' | 'services' | 'staff';
/**
 * The type of one element of the list, which ties the reading function to the list it is used for.
 */
type Entry<Name extends List> = BusinessDetails[Name][number];
type Form = SignedInRequest['body'];

/**
 * The builders are hoisted function declarations, so they can be called up here while the module
 * loads. `NO_PICTURE` is a constant further down, which works because it is read only once a
 * request comes in.
 */
export const addPhoto = adding('photos', (form, state): Photo | Reply => {
  const picture = keepFile(state, form.image, 'image');
  return picture ? { id: state.nextId++, name: textOf(form.name), picture } : NO_PICTURE;
});
/**
 * The name is taken from the form even if it is missing, so an edit has to send it again to keep
 * it.
 */
export const editPhoto = changing('photos', (photo, form, state) =>
  withPicture({ ...photo, name: textOf(form.name) }, form, state),
);
export const deletePhoto = deleting('photos');

export const addWorkSample = adding('workSamples', (form, state): WorkSample | Reply => {
  const picture = keepFile(state, form.image, 'image');
  return picture ? { id: state.nextId++, picture, ...readCaption(form) } : NO_PICTURE;
});
/**
 * The stored texts are passed as well: a title that equals one of its translations keeps all
 * three.
 */
export const editWorkSample = changing('workSamples', (sample, form, state) => {
  const title = inOwnWords(textOf(form.title), sample.title);
  const about = inOwnWords(textOf(form.des), sample.about);
  return withPicture({ ...sample, title, about }, form, state);
});
export const deleteWorkSample = deleting('workSamples');

export const addService = adding('services', (form, state): Service | Reply => {
  const name = textOf(form.service_name);
  if (!name) return refuseFields({ service_name: 'The name is missing.' });
  const terms = readTerms(form);
  // The id is taken before the terms are judged, so a refused form uses up a number. Ids are
  // unique but may have gaps.
  const id = state.nextId++;
  const categoryId = wholeNumber(form.service_category_id);
  return 'status' in terms ? terms : { id, name: inOwnWords(name), categoryId, ...terms };
});
/**
 * Name and category stay as they are. The terms are replaced together, and an amount that is left
 * out is read as 0, so the form has to send the ones that should stay.
 */
export const editService = changing('services', (service, form) => {
  const terms = readTerms(form);
  return 'status' in terms ? terms : { ...service, ...terms };
});
/**
 * Any status other than 'disable' switches the service on.
 */
export const switchService = changing('services', (service, { status }) => ({
  ...service,
  isOff: status === 'disable',
}));
export const listServices = forOwner((business) =>
  ok(
    withoutEmptyLists({
      data: detailsOf(business).services.map((service) => describeService(service, 'en')),
    }),
  ),
);

/** Who gives several services is listed with the first. */
export const addEmployee = adding('staff', (form, state): Employee | Reply => {
  const name = textOf(form.name);
  // Of ['12', '15'] the 12 is taken. Something that isn't a list leaves the id undefined and is
  // refused below, as is an empty list.
  const [serviceId] = Array.isArray(form.service_id) ? form.service_id.map(wholeNumber) : [];
  if (!name) return refuseFields({ name: 'The name is missing.' });
  if (!serviceId) return refuseFields({ service_id: 'The services are missing.' });
  return { id: state.nextId++, name, serviceId };
});
/**
 * Only the name changes; the service of the employee stays.
 */
export const editEmployee = changing('staff', (employee, form): Employee | Reply => {
  const name = textOf(form.name);
  return name ? { ...employee, name } : refuseFields({ name: 'The name is missing.' });
});
export const switchEmployee = changing('staff', (employee, { status }) => ({
  ...employee,
  isOff: status === 'disable',
}));

const NO_PICTURE = refuseFields({ image: 'Please choose a picture.' });

/** An edit without a new picture keeps the one that is there. */
function withPicture<Shown extends Photo | WorkSample>(entry: Shown, form: Form, state: State) {
  if (!form.image) return entry;
  const picture = keepFile(state, form.image, 'image');
  // A picture that was sent but can't be kept refuses the edit, so the owner learns that it wasn't
  // replaced.
  return picture ? { ...entry, picture } : NO_PICTURE;
}

/** Amounts come as texts, maybe empty. */
function readTerms(
  form: Form,
): Reply | Pick<Service, 'price' | 'reducedPrice' | 'minutes' | 'paysSafely'> {
  // An empty or missing text becomes 0, '200' becomes 200 and 'abc' becomes NaN.
  const [price, reducedPrice, minutes] = [form.price, form.discount, form.duration_minutes].map(
    (sent) => Number(textOf(sent) || 0),
  ) as [number, number, number];
  // NaN fails both comparisons, so this one check catches unreadable, negative and infinite
  // amounts.
  if (![price, reducedPrice, minutes].every((amount) => amount >= 0 && amount < Infinity)) {
    return refuseFields({ price: 'Prices and minutes are numbers from 0 on.' });
  }
  return { price, reducedPrice, minutes, paysSafely: Number(form.safe_payment) === 1 };
}

/**
 * Tells a refusal from an entry by its fields, so no type of entry may ever have both `status` and
 * `body`.
 */
const isReply = (result: object): result is Reply => 'status' in result && 'body' in result;

/**
 * `read` runs before anything is saved, so a refusal leaves the list as it was. The new entry goes
 * to the end.
 */
function adding<Name extends List>(
  list: Name,
  read: (form: Form, state: State) => Entry<Name> | Reply,
): SignedInHandler {
  return forOwner((business, { body }, state) => {
    const entry = read(body, state);
    if (isReply(entry)) return entry;
    changeBusiness(state, business.id, { [list]: [...detailsOf(business)[list], entry] });
    return ok({});
  });
}

/**
 * The request doesn't name the business, so the person's own are searched in turn. The entries of
 * others are never looked at and end in the same 404 as an unknown id. If `change` returns
 * undefined, the entry is removed.
 */
function changing<Name extends List>(
  list: Name,
  change: (entry: Entry<Name>, form: Form, state: State) => Entry<Name> | Reply | undefined,
): SignedInHandler {
  return ({ person, body }, state) => {
    // `service_id` wins where both are sent.
    const id = wholeNumber(body.service_id ?? body.id);
    for (const business of businessesOf(person, state)) {
      const entries: Entry<Name>[] = detailsOf(business)[list];
      const entry = entries.find((one) => one.id === id);
      if (!entry) continue;
      const changed = change(entry, body, state);
      if (changed && isReply(changed)) return changed;
      // `flatMap` replaces and removes in one step. With [a, b, c] and b found, a changed b gives
      // [a, changed, c], and undefined becomes an empty list, which gives [a, c]. The other
      // entries keep their places.
      const after = entries.flatMap((one) => (one === entry ? (changed ?? []) : one));
      changeBusiness(state, business.id, { [list]: after });
      return ok({});
    }
    return refuse(404, 'There is no such entry.');
  };
}

/**
 * Deleting is a change that leaves nothing behind, so it shares the search and the 404.
 */
function deleting(list: List): SignedInHandler {
  return changing(list, () => undefined);
}
