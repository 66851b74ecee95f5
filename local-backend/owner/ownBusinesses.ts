/*
 * Shows owners their own businesses, including those that aren't approved. A wrapper finds the
 * business that a request names among those of the signed-in person, and one function describes
 * it, laying approval, staff and documents over the general description. The approval isn't read
 * from a stored state but worked out from the registration, which an approved business no longer
 * has.
 */
import type { Business, Employee } from '../directory/business';
import { businessesOf, openRegistrationOf } from '../directory/businesses';
import { describePhoto } from '../directory/describeBusiness';
import { describeWholeBusiness } from '../directory/businessPage';
import { detailsOf } from '../directory/details';
import {
  ok,
  refuse,
  type Reply,
  type SignedInHandler,
  type SignedInRequest,
  wholeNumber,
  withoutEmptyLists,
} from '../protocol';
import type { State } from '../state';

/** Also those that wait for their approval, and those that were refused. */
export const listFinishedBusinesses: SignedInHandler = ({ person }, state) => {
  const finished = businessesOf(person, state).filter(
    ({ registration }) => !registration || registration.isComplete,
  );
  // An owner without a finished business gets an empty object here, not an empty list.
  return ok(finished.length ? finished.map((one) => describeOwnBusiness(one, state)) : {});
};

/** The newest registration; or any business, whatever its state, when it is named. */
export const readOpenBusiness: SignedInHandler = (request, state) => {
  // The key alone decides: even an empty business_id is taken as a name and ends in a 404 instead
  // of falling back to the open registration.
  if (request.query.has('business_id')) return readOwnBusiness(request, state);
  const open = openRegistrationOf(request.person, state);
  return ok(open ? describeOwnBusiness(open, state) : null);
};

export const readOwnBusiness = forOwner((business, _request, state) =>
  ok(describeOwnBusiness(business, state)),
);

/** Hands a request the business that it names in its path, its query or its body. */
export function forOwner(
  handle: (business: Business, request: SignedInRequest, state: State) => Reply,
): SignedInHandler {
  return (request, state) => {
    const { params, query, body, person } = request;
    // The path comes first, then the query, then the body. Only null and undefined are passed
    // over, so an empty text in the query still hides an id in the body.
    const named = params.businessId ?? query.get('business_id') ?? body.business_id ?? body.id;
    const id = wholeNumber(named);
    const business = businessesOf(person, state).find((one) => one.id === id);
    // Somebody else's business is answered just like one that doesn't exist.
    return business ? handle(business, request, state) : refuse(404, 'You have no such business.');
  };
}

export function describeOwnBusiness(business: Business, state: State) {
  const { registration, banner } = business;
  const { place, staff, documents } = detailsOf(business);
  const whole = describeWholeBusiness(business, 'en', state);
  // Later keys win, so the general description has to come first: the approval and the owner's
  // fields replace whatever it holds under the same names.
  return withoutEmptyLists({
    ...whole,
    ...describeApproval(business),
    province: whole.province_id,
    city: whole.city_id,
    banner: banner ?? null,
    telegram: business.telegram || null,
    menu_link: business.menuLink || null,
    detected_address: place?.detectedAddress ?? null,
    enable_booking: business.takesBookings ? 1 : 0,
    is_rejected: registration?.rejection !== undefined,
    rejection_reason: registration?.rejection ?? null,
    staff: staff.map(describeEmployee),
    docs: documents.map(describePhoto),
  });
}

function describeApproval({ registration }: Business) {
  // The defaults describe a business without a registration: all steps done and complete.
  const { step = 9, isComplete = true, rejection } = registration ?? {};
  // A registration that waits and one still being filled in differ only in approval_status, which
  // is null until it is handed in.
  const states = {
    approved: { accept: 1, status: 'active', approval_status: 'approved' },
    rejected: { accept: 0, status: 'rejected', approval_status: 'rejected' },
    waiting: { accept: null, status: 'pending', approval_status: 'pending' },
    open: { accept: null, status: 'pending', approval_status: null },
  };
  // A refusal is asked for before completeness, or a complete but refused registration would seem
  // to wait. It is compared with undefined, so a refusal with an empty reason counts too.
  const name = !registration
    ? 'approved'
    : rejection !== undefined
      ? 'rejected'
      : isComplete
        ? 'waiting'
        : 'open';
  return { step, end: isComplete ? 1 : 0, ...states[name] };
}

const describeEmployee = ({ id, name, serviceId, isOff }: Employee) => ({
  id,
  name,
  service_category_id: serviceId ?? null,
  status: isOff ? 'disable' : 'available',
});
