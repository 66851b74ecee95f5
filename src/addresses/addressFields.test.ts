/*
 * Checks the merge of an edited address with a version that was saved elsewhere in the meantime.
 * Each case has three parts: what was typed here, what the server holds by now, and what should be
 * sent.
 */
import { textIn } from '@/i18n/i18n';

import { buildAddressPayload, getInitialValues, putOverStored } from './addressFields';
import { readAddress } from './readAddress';

const stored = {
  id: 7,
  label: 'Home',
  detected_address: 'Gulan Street',
  detailed_address: 'Street Name: Gulan\nStreet No: 12\nFlat No: 3\nType: Home',
  mobile: '+9647500000001',
  province_id: 1,
  city_id: 11,
  lat: '36.2',
  lon: '44.1',
};
const opened = readAddress(stored);

// In the first case only the floor was typed, so the new flat, phone, city and point stay. In the
// second, city 12 brings back its province 1 in place of the stored 2, and the typed number brings
// its own dial code in place of +46.
test.each([
  [
    'what another phone has saved stays',
    { floor: '2' },
    {
      lat: '36.5',
      lon: '44.5',
      detected_address: 'Bakhtiari',
      detailed_address: 'Street Name: Gulan\nStreet No: 12\nFlat No: 9\nType: Home',
      mobile: '+9647500000002',
      province_id: 2,
      city_id: 21,
    },
    {
      address: expect.stringContaining('Bakhtiari\nStreet Name: Gulan'),
      detailed_address: 'Street Name: Gulan\nStreet No: 12\nFloor: 2\nFlat No: 9\nType: Home',
      mobile: '+9647500000002',
      province_id: 2,
      city_id: 21,
      lat: '36.5',
    },
  ],
  [
    'what was changed here too is as it was typed here, with what belongs to it',
    { flat_no: '5', mobile: '7500000003', city_id: '12', type: 'work' as const },
    {
      detailed_address: 'Street Name: Gulan\nStreet No: 12\nType: Other',
      mobile: '+46701234567',
      province_id: 2,
      city_id: 21,
    },
    {
      label: 'Work',
      detailed_address: 'Street Name: Gulan\nStreet No: 12\nFlat No: 5\nType: Work',
      mobile: '+9647500000003',
      province_id: 1,
      city_id: 12,
      lat: '36.2',
    },
  ],
])('a save changes only what was typed: %s', (_, typed, now, sent) => {
  // The position is the one the form was opened with, so the pin counts as not moved and the
  // stored point is kept.
  const filled = {
    values: { ...getInitialValues(opened), ...typed },
    position: opened.position!,
    detected: 'Gulan Street',
  };
  const saved = putOverStored(filled, opened, readAddress({ ...stored, ...now }));
  expect(buildAddressPayload(saved, textIn('en'))).toMatchObject(sent);
});
