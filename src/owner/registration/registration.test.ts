/*
 * Checks what readRegistration makes of a loosely shaped reply, and which replies it turns down
 * with null.
 */
import { readRegistration } from './registration';

test('a business is read as it can be saved again', () => {
  const business = readRegistration({
    data: {
      id: 7,
      step: '6',
      name: 'Nan',
      mobile: '+964 750 000 0001',
      lat: '36.2',
      lon: '44.01',
      province: 3,
      map_address: 'Gulan',
      cats: [{ categories: { id: '12' } }, null, {}],
      gallery: [null, { id: 1, name: 'Oven', img: 'a.jpg' }],
      portfolio: {},
    },
  });
  // An empty object passes for an empty portfolio, and bookings count as taken when the reply
  // doesn't mention them. Entries that are null or hold no category are left out.
  expect(business).toMatchObject({
    step: 6,
    takes_bookings: true,
    information: { name: 'Nan', mobile: '9647500000001', website: '' },
    place: {
      position: { latitude: 36.2, longitude: 44.01 },
      province: '3',
      city: '',
      map: { detected: 'Gulan', en: '' },
    },
    categories: [{ id: '12' }],
    gallery: [{ title: 'Oven', path: 'a.jpg' }],
    portfolio: [],
  });
});

// The last reply has an id, but its gallery is a filled object and not a list, so the whole
// business is refused.
test.each([
  ...[null, '', '<html>', [], { data: null }, { message: 'No' }],
  { id: 7, gallery: { 1: { id: 1, img: 'a.jpg' } } },
])('%j is no business', (reply) => expect(readRegistration(reply)).toBeNull());
