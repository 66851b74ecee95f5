/*
 * Keeps the addresses of the signed-in customer and answers with them in the shape the app reads.
 * A request body goes through readForm, which gives either a checked record or a finished refusal.
 * An id in the path goes through withAddress, which searches only the caller's own list before it
 * hands the address to the real handler. Adding, deleting and choosing a default each leave one
 * default as long as the list has entries.
 */
import { cities } from '../data/places';
import {
  ok,
  refuse,
  refuseFields,
  type Reply,
  type SignedInHandler,
  wholeNumber,
} from '../protocol';
import type { Address, Person } from '../records';

export const listAddresses: SignedInHandler = ({ person }) =>
  ok({ data: person.addresses.map(describeAddress) });

export const addAddress: SignedInHandler = ({ person, body }, state) => {
  const form = readForm(body);
  if ('refusal' in form) return form.refusal;
  // The counter belongs to the whole state, so two customers never get the same id from it, and a
  // deleted id isn't handed out again.
  const id = state.nextAddressId;
  state.nextAddressId += 1;
  const address = { ...form.address, id, isDefault: person.addresses.length === 0 };
  person.addresses.push(address);
  return { status: 201, body: { data: describeAddress(address) } };
};

export const changeAddress = withAddress((address, { body }) => {
  const form = readForm(body);
  if ('refusal' in form) return form.refusal;
  // The form has neither id nor isDefault, so both stay as they were, and the object in the list
  // remains the same one.
  Object.assign(address, form.address);
  return ok({ data: describeAddress(address) });
});

export const deleteAddress = withAddress((address, { person }) => {
  person.addresses = person.addresses.filter((one) => one !== address);
  const [first] = person.addresses;
  // The oldest address left takes over the default. With an empty list there is no first, and
  // nothing is left to mark.
  if (address.isDefault && first) first.isDefault = true;
  return ok({ message: 'The address was deleted.' });
});

export const makeDefault = withAddress((address, { person }) => {
  for (const one of person.addresses) one.isDefault = one === address;
  return ok({ message: 'This is the default address now.' });
});

export const findAddress = (person: Person, id: unknown) =>
  person.addresses.find((address) => address.id === wholeNumber(id));

/**
 * This has to stay a function declaration: the handlers above call it while the module loads,
 * which works only because declarations are hoisted.
 */
function withAddress(
  handle: (address: Address, request: Parameters<SignedInHandler>[0]) => Reply,
): SignedInHandler {
  return (request) => {
    const address = findAddress(request.person, request.params.id);
    return address ? handle(address, request) : refuse(404, 'There is no such address.');
  };
}

type Form = { address: Omit<Address, 'id' | 'isDefault'> } | { refusal: Reply };

function readForm(body: Record<string, unknown>): Form {
  const text = (field: string) => (typeof body[field] === 'string' ? body[field].trim() : '');
  // Number('') is 0, which would pass as a real position, so an empty value becomes NaN instead.
  // NaN fails both range checks below.
  const [lat, lon] = [Number(body.lat || NaN), Number(body.lon || NaN)];
  const city = cities.find(({ id }) => id === wholeNumber(body.city_id));
  // Spreading false adds nothing, so only the fields that failed get a key here.
  const errors = {
    ...(!text('label') && { label: 'The label is missing.' }),
    ...(!text('address') && { address: 'The address is missing.' }),
    ...(!/^\+\d{6,15}$/.test(text('mobile')) && { mobile: 'The phone number is not valid.' }),
    ...(city?.province.id !== wholeNumber(body.province_id) && {
      city_id: 'The city is not in this province.',
    }),
    ...(!(Math.abs(lat) <= 90 && Math.abs(lon) <= 180) && { lat: 'The position is not valid.' }),
  };
  if (!city || Object.keys(errors).length > 0) return { refusal: refuseFields(errors) };
  return {
    address: {
      label: text('label'),
      mobile: text('mobile'),
      cityId: city.id,
      detected: text('detected_address'),
      details: text('detailed_address'),
      lat,
      lon,
    },
  };
}

function describeAddress(address: Address) {
  const city = cities.find(({ id }) => id === address.cityId);
  return {
    id: address.id,
    label: address.label,
    address: fullAddress(address),
    detected_address: address.detected,
    detailed_address: address.details,
    mobile: address.mobile,
    province_id: city?.province.id,
    city_id: address.cityId,
    province: city?.province.name.en,
    city: city?.name.en,
    lat: String(address.lat),
    lon: String(address.lon),
    is_default: address.isDefault,
  };
}

/**
 * An empty part is dropped before joining, so there is no stray line break at either end.
 */
export const fullAddress = ({ detected, details }: Address) =>
  [detected, details].filter(Boolean).join('\n');
