/*
 * Checks how an address typed on one phone is joined with what another phone saved meanwhile. All
 * versions start from one stored record: the opened draft is read from it, and each test lays its
 * own changes over the typed and the current side before joinAddress merges them.
 */
import { textIn } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

import { draftOfAddress, joinAddress } from './joinAddress';
import { readAddress } from './readAddress';

jest.mock('@/platform/dialogs');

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
const text = textIn('en');
const opened = draftOfAddress(readAddress(stored));
const here = opened.position!;

/**
 * The typed side changes form fields, while the other side changes raw server fields and goes
 * through readAddress like a real reply.
 */
const join = (typed: Partial<typeof opened>, now: object) =>
  joinAddress(
    { opened, typed: { ...opened, position: here, ...typed }, detected: 'Gulan Street' },
    readAddress({ ...stored, ...now }),
    text,
  );

const THERE = { lat: '36.5', lon: '44.5', detected_address: 'Bakhtiari' };
const FLAT_9 = { detailed_address: 'Street Name: Gulan\nStreet No: 12\nFlat No: 9\nType: Home' };

test('what another phone has saved of an address stays', async () => {
  // The typed point is unchanged, so the other phone's point wins, and with it that phone's
  // 'Bakhtiari' instead of the 'Gulan Street' passed as detected. Floor 2 and flat 9 touch
  // different fields, so both stay.
  expect(await join({ floor: '2' }, { ...THERE, ...FLAT_9, mobile: '+9647500000002' })).toEqual({
    label: 'Home',
    address: expect.stringContaining('Bakhtiari\nStreet Name: Gulan'),
    detected_address: 'Bakhtiari',
    detailed_address: 'Street Name: Gulan\nStreet No: 12\nFloor: 2\nFlat No: 9\nType: Home',
    mobile: '+9647500000002',
    province_id: 1,
    city_id: 11,
    lat: '36.5',
    lon: '44.5',
  });
  expect(showDialog).not.toHaveBeenCalled();
});

test('what both have changed is asked about, in words', async () => {
  const answer = join(
    { flat_no: '5', mobile: '7500000003', type: 'work' },
    { mobile: '+46701234567', detailed_address: 'Street Name: Gulan\nStreet No: 12\nType: Other' },
  );
  // Read without awaiting, so the dialog must open before join first pauses. The answer stays
  // pending until a button is pressed.
  const [[dialog]] = jest.mocked(showDialog).mock.calls as [[Parameters<typeof showDialog>[0]]];
  expect(dialog.text!.split('\n').sort()).toEqual([
    'Type: Other',
    'Flat No: —',
    expect.stringMatching(/^Mobile: .*46701234567$/),
  ]);
  // The last button keeps what was typed: flat 5, Work and the number ending in 3.
  dialog.buttons.at(-1)!.onPress!();
  expect(await answer).toMatchObject({
    label: 'Work',
    mobile: '+9647500000003',
    detailed_address: 'Street Name: Gulan\nStreet No: 12\nFlat No: 5\nType: Work',
  });
});

test('an address that should be there and isn’t is not saved as it was', async () => {
  const filled = { opened, typed: { ...opened, position: here }, detected: '' };
  await expect(joinAddress(filled, undefined, text)).rejects.toThrow();
});
