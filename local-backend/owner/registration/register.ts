/*
 * Takes a business from its first form to the decision on it. Saving a step finds the person's
 * open registration, reads the form, creates the business if there is none yet, and stores the
 * fields together with the progress. The decision either removes the `registration` from the
 * business and opens its menu, or writes a rejection into it, which lets the owner save steps
 * again.
 */
import { categories } from '../../data/categories';
import type { Business, Registration } from '../../directory/business';
import { changeBusiness, findBusiness, openRegistrationOf } from '../../directory/businesses';
import { detailsOf } from '../../directory/details';
import { notify } from '../../account/notifications';
import { openMenu } from '../menu/openMenu';
import {
  type Handler,
  ok,
  refuse,
  refuseFields,
  type SignedInHandler,
  wholeNumber,
} from '../../protocol';
import type { Person } from '../../records';
import type { State } from '../../state';
import { describeOwnBusiness } from '../ownBusinesses';
import {
  type Read,
  readAddress,
  readInformation,
  readPhotos,
  readWorkSamples,
} from './readBusinessForm';

type Form = Record<string, unknown>;

/** There are no steps 3 and 4. */
const NEXT: Record<number, number> = { 1: 2, 2: 5, 5: 6, 6: 7, 7: 8, 8: 9 };

/** These are answered without the business. */
const SILENT = [6, 7];

/** Saves one step. It names no business: the first step begins a registration. */
export const saveStep: SignedInHandler = ({ person, body }, state) => {
  // A missing or unreadable step becomes 0, which has no successor and is refused.
  const step = wholeNumber(body.step) ?? 0;
  const next = NEXT[step];
  if (!next) return refuseFields({ step: 'There is no such step.' });
  const open = openRegistrationOf(person, state);
  // Complete without a rejection means waiting. The comparison is with undefined, so that an empty
  // reason still counts as a rejection.
  if (open?.registration?.isComplete && open.registration.rejection === undefined) {
    return refuse(409, 'Your last registration is still waiting for its review.');
  }
  if (!open && step !== 1) return refuse(409, 'Please begin with the first step.');

  // Has to come before `addBusiness`: a first step that is refused must not leave an empty
  // business behind.
  const read = readStep(step, body, open, state);
  if ('refusal' in read) return read.refusal;
  const id = open?.id ?? addBusiness(state, person);
  changeBusiness(state, id, {
    ...read.change,
    registration: moveOn(open?.registration, next, body),
  });
  return ok(SILENT.includes(step) ? {} : describeOwnBusiness(findBusiness(state, id), state));
};

/** An earlier step that is saved again doesn't lead back. A refused one waits again once it is sent anew. */
function moveOn(before: Registration | undefined, next: number, form: Form): Registration {
  // A form sends 'true' as a text and JSON may send a boolean; `String` accepts both. Only step 8
  // has 9 as its successor.
  const isSentAnew = next === 9 && String(form.reset_rejection) === 'true';
  if (before?.rejection !== undefined && !isSentAnew) return before;
  // With step 6 reached, saving step 2 again gives max(6, 5) = 6. The new object carries no
  // rejection, which is how one that is sent anew loses its old one.
  const step = Math.max(before?.step ?? 1, next);
  return { step, isComplete: step === 9 };
}

function readStep(
  step: number,
  form: Form,
  open: Business | undefined,
  state: State,
): Read<Partial<Business>> {
  // Undefined before the first step is saved; the lists below then start out empty.
  const before = open && detailsOf(open);
  switch (step) {
    case 1:
      return readInformation(form, state, open);
    case 2:
      return readCategories(form.categories);
    case 5:
      return readAddress(form);
    case 6:
      return named(
        'workSamples',
        readWorkSamples(form.portfolio, before?.workSamples ?? [], state),
      );
    case 7:
      return named('photos', readPhotos(form.gallery, 'image', before?.photos ?? [], state));
    // Only step 8 gets here, since `saveStep` lets no unknown step through. Unlike the work
    // samples and photos, the documents may not be empty.
    default: {
      const read = readPhotos(form.docs, 'file', before?.documents ?? [], state);
      return 'change' in read && read.change.length === 0
        ? { refusal: refuseFields({ docs: 'Please send at least one document.' }) }
        : named('documents', read);
    }
  }
}

/**
 * Puts a list that was read under its field of the business and passes a refusal on unchanged.
 */
const named = <Value>(field: keyof Business, read: Read<Value>): Read<Partial<Business>> =>
  'change' in read ? { change: { [field]: read.change } } : read;

export function readCategories(sent: unknown): Read<Pick<Business, 'categoryIds'>> {
  // An id that can't be read becomes 0 and is looked up like the others. An empty list passes, and
  // [21, '21'] is stored as [21].
  const ids = Array.isArray(sent) ? sent.map((id) => wholeNumber(id) ?? 0) : [];
  return ids.every((id) => categories.some((category) => category.id === id))
    ? { change: { categoryIds: [...new Set(ids)] } }
    : { refusal: refuseFields({ categories: 'There is no such category.' }) };
}

function addBusiness(state: State, person: Person): number {
  // One above the highest id: after 103 comes 104. This needs at least one business, as `Math.max`
  // of nothing is -Infinity.
  const id = Math.max(...state.businesses.map((business) => business.id)) + 1;
  // Name and about share this object, so texts have to be replaced as a whole and not changed in
  // place.
  const nothing = { en: '', ar: '', ckb: '' };
  const business: Business = {
    id,
    slug: `business-${id}`,
    name: nothing,
    about: nothing,
    picture: '',
    categoryIds: [],
    cityId: 0,
    phone: '',
    rating: 0,
    ownerId: person.id,
    place: null,
    photos: [],
    workSamples: [],
    services: [],
    staff: [],
    documents: [],
  };
  state.businesses = [...state.businesses, business];
  return id;
}

/**
 * The administration's word on a registration: {id, status}, and a `reason` for a refusal. Without
 * an id the newest that waits is meant.
 */
export const reviewRegistration: Handler = ({ body }, state) => {
  // With an id a registration that was already rejected is found too, so it can still be approved.
  // Without one, rejected ones are passed over.
  const waiting = state.businesses.filter(
    ({ id, registration }) =>
      registration?.isComplete &&
      (body.id === undefined ? registration.rejection === undefined : id === Number(body.id)),
  );
  // Ids grow with each new business, so the highest is the newest. `filter` made a new array, so
  // the sort doesn't reorder the state.
  const business = waiting.sort((one, other) => other.id - one.id)[0];
  if (!business) return refuse(404, 'No such registration waits for its review.');
  const owner = state.people.find(({ id }) => id === business.ownerId);
  const title = business.name.en;
  if (body.status === 'approved') {
    // The registration is removed first and the business looked up again, so the menu is opened
    // for the approved state.
    changeBusiness(state, business.id, { registration: undefined });
    openMenu(state, findBusiness(state, business.id));
    if (owner) notify(owner, { title, body: 'Your business is approved. Customers see it now.' });
  } else if (body.status === 'rejected') {
    const rejection = String(body.reason ?? 'Please send clearer documents.');
    // Step 8 leads the owner back to the documents. `isComplete` stays true; it is the rejection
    // that lets `saveStep` accept forms again.
    changeBusiness(state, business.id, { registration: { step: 8, isComplete: true, rejection } });
    if (owner) notify(owner, { title, body: rejection });
  } else return refuseFields({ status: 'The status is approved or rejected.' });
  return ok({ id: business.id });
};
