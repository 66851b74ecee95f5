/*
 * Checks the formatters and the readers of server replies, with input as uneven as they must bear:
 * lists in different places, rows that are null, amounts that come as text.
 */
import { formatDate, formatStatus } from './accountingFormat';
import { readSettlements, readStatement, readSummary } from './accountingRecords';

test('dates and states are written alike on every phone', () => {
  expect(formatDate('2026-03-05')).toBe('05 Mar 2026');
  expect(formatDate('soon')).toBe('-');
  // An empty state counts as a draft. "PAID" shows that only first letters are raised and the
  // others are left alone.
  expect(['pending_approval', '', 'on_hold', 'PAID'].map(formatStatus)).toEqual([
    'Pending Approval',
    'Draft',
    'On Hold',
    'PAID',
  ]);
});

test('the same settlements are found wherever the server puts them', () => {
  // The null row has to vanish: toMatchObject compares the length of arrays too, so one settlement
  // must be left of two rows.
  const rows = [{ id: 7, remaining_amount: null }, null];
  const replies = [
    { data: { data: rows } },
    { settlements: { data: rows } },
    { data: { settlements: rows } },
  ];
  for (const reply of replies) {
    expect(readSettlements(reply, 'USD')).toMatchObject([
      { id: '7', remaining: 0, status: 'draft', currency: 'USD' },
    ]);
  }
});

test('amounts take the currency of the account unless they name their own', () => {
  const { currency, profile } = readSummary({
    data: { business: { currency: 'USD' }, profile: null },
  });
  expect([currency, profile]).toEqual(['USD', undefined]);
  // The first entry names no currency and takes USD from the account; the second keeps its IQD.
  const entries = [
    { type: 'payout', credit: '5' },
    { currency: 'IQD', debit: 5 },
  ];
  const statement = readStatement(
    { data: { entries: { data: entries }, summary: { entries_count: 35 } } },
    currency,
  );
  expect(statement).toMatchObject({
    entriesCount: 35,
    entries: [
      { isPayout: true, credit: 5, currency: 'USD', reference: '-' },
      { isPayout: false, debit: 5, currency: 'IQD' },
    ],
  });
});
