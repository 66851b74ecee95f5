/*
 * Feeds made-up server replies straight to the two readers, with no network, to pin how they
 * unwrap a reply and what they fall back to. A reply may hold its content under data or be the
 * content itself, and both shapes must read alike.
 */
import { readTransactions, readWalletSummary } from './walletApi';

test.each([
  ['in data', { data: { total_points: 4200, level: 'silver' } }, 4200],
  ['by itself', { total_points: '4200' }, 4200],
  ['without a balance', { data: { total_points: null } }, 0],
  ['that is a list', [], 0],
])('reads a summary %s', (_case, reply, total) => {
  // No case sends current_month_points, so the 0 expected here is the fallback.
  expect(readWalletSummary(reply)).toMatchObject({ total_points: total, current_month_points: 0 });
});

test('keeps the fields of a summary that it does not know', () => {
  expect(readWalletSummary({ data: { level: 'silver' } }).level).toBe('silver');
});

test('reads the rows of a history', () => {
  const rows = [
    {
      id: 1,
      transaction_type: 'order_discount',
      earned_points: '-500',
      description: 'Discount',
      created_at: '2025-03-09T10:11:12Z',
    },
    { id: 2, earned_points: 150, order_id: 77, date: '2025-03-08' },
    { id: 3 },
    'noise',
  ];
  const read = [
    { id: 1, type: 'order_discount', points: -500, description: 'Discount', date: '2025-03-09' },
    { id: 2, type: 'order_reward', points: 150, description: 'Order #77', date: '2025-03-08' },
    { id: 3, type: 'order_reward', points: 0, description: '', date: '' },
  ];
  // For arrays toMatchObject also compares the length, so this fails if 'noise' is kept as a
  // fourth row.
  expect(readTransactions({ data: rows })).toMatchObject(read);
  expect(readTransactions(rows)).toHaveLength(3);
  expect(readTransactions({})).toEqual([]);
});
