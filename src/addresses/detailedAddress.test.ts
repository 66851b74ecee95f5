/*
 * Checks the text form of an address's details: a line for each filled field, read back into
 * fields, with labels that can be translated for display. Whatever has no known label is kept as
 * free directions.
 */
import { loadDictionary, textIn } from '@/i18n/i18n';

import {
  buildAddressFromParts,
  buildDetailedAddressFromFields,
  getFreeDirections,
  parseDetailedAddressFields,
  translateLabels,
} from './detailedAddress';

test('writes a line for each field, and reads back what was typed', () => {
  // These values contain a label, a colon and a line break, to show that typed text can't pass for
  // another field.
  const fields = {
    street_name: 'Main, Floor: ground',
    street_no: '12',
    flat_no: '3',
    landmark: 'gate: blue\r\nring twice',
  };
  // The empty floor gets no line, and so is absent when the text is read back.
  const written = buildDetailedAddressFromFields({ ...fields, floor: '' }, 'Home');
  expect(written.split('\n')).toEqual([
    'Street Name: Main, Floor: ground',
    'Street No: 12',
    'Flat No: 3',
    'Landmark: gate: blue ring twice',
    'Type: Home',
  ]);
  expect(parseDetailedAddressFields(written)).toEqual({
    ...fields,
    landmark: 'gate: blue ring twice',
    type: 'Home',
  });
});

test('reads labels in any spelling, and what stands beside them', () => {
  // 'Flat No:' has no value and gives neither a field nor directions. 'Gate' is no known label, so
  // its line stays whole.
  const stored = 'street no.: 7\r\nFLOOR : 2\nFlat No:\n: x\nbehind the mosque\n\nGate: green';
  expect(parseDetailedAddressFields(stored)).toEqual({ street_no: '7', floor: '2' });
  expect(getFreeDirections(stored)).toBe(': x behind the mosque Gate: green');
});

test('an address reads in English as it is stored, and has translated labels elsewhere', async () => {
  await loadDictionary('ar');
  const fields = { street_name: 'Main', street_no: '1', floor: '2', flat_no: '3', landmark: 'a' };
  const stored = buildDetailedAddressFromFields({ ...fields, nickname: 'b' }, 'Home');
  expect(translateLabels(stored, textIn('en'))).toBe(stored);
  expect(translateLabels(stored, textIn('ar'))).not.toMatch(/[A-Z][a-z]+:/);
});

test('names a place once', () =>
  expect(buildAddressFromParts([' Erbil ', null, 'erbil', 0, 'Iraq'])).toBe('Erbil, Iraq'));
