/*
 * Checks the order of the list, the rule for open matches and the moment of the last lock. The
 * matches are made from server records by readMatch, so reading and sorting are tested together,
 * against a fixed present.
 */
import { readMatch } from './matchRecord';
import { lastLock, sortedMatches } from './matchStates';

const NOW = Date.UTC(2026, 5, 20, 12);
const at = (ms: number) => new Date(NOW + ms).toISOString();
const HOUR = 3_600_000;

/**
 * The kick-off is an hour ahead by default. The fields are spread last, so a case can replace even
 * the id or starts_at.
 */
const match = (id: number, fields: object) => readMatch({ id, starts_at: at(HOUR), ...fields });

const nobody = { now: NOW, campaignEnded: false, predictionsByMatch: new Map() };

test('what can be predicted comes first, then what goes on, has ended, and lies ahead', () => {
  // Their priorities are 90, 10, 50, 30, 20 and 40, so no two tie. Match 5 is still "active", but
  // its lock passed a millisecond ago.
  const matches = [
    match(1, { status: 'draw_done', winner: { id: 5 } }),
    match(2, { status: 'active' }),
    match(3, { status: 'scheduled' }),
    match(4, { status: 'finished', final_result: 'draw' }),
    match(5, { status: 'active', locks_at: at(-1) }),
    match(6, { status: 'draw_done' }),
  ];
  const order = sortedMatches(matches, nobody).map((row) => row.match.id);
  expect(order).toEqual([2, 5, 4, 6, 3, 1]);
});

// An unreadable lock doesn't fall back to the kick-off: "soon" leaves locksAt null, and the match
// stays shut.
test.each([
  ['a moment before its lock', { status: 'active', locks_at: at(1) }, true],
  ['at its lock', { status: 'active', locks_at: at(0) }, false],
  ['without a lock, before the kick-off', { status: 'Active', starts_at: at(1) }, true],
  ['without a lock, at the kick-off', { status: 'active', starts_at: at(0) }, false],
  ['without any time', { status: 'active', starts_at: null }, false],
  ['with a time that nobody can read', { status: 'active', locks_at: 'soon' }, false],
  ['locked early', { status: 'active', is_locked: 1 }, false],
  ['with flags that say no', { status: 'active', is_locked: '0', already_predicted: '0' }, true],
  ['predicted', { status: 'active', already_predicted: true }, false],
  ['without a prediction, which is an empty list', { status: 'active', my_prediction: [] }, true],
  ['announced', { status: 'scheduled' }, false],
  ['without an id', { id: 'x', status: 'active' }, false],
])('a match %s is open: %3$s', (_, fields, isOpen) => {
  expect(sortedMatches([match(1, fields)], nobody)[0]!.isOpen).toBe(isOpen);
});

test('the present of the list moves on only when a match closes', () => {
  const matches = [0, 1000, 5000].map((ms, i) => match(i, { locks_at: at(ms) }));
  // Each lock is tried a millisecond before and at its moment. Before the first one the answer is
  // 0.
  const moments = [-1, 0, 999, 1000, 4999, 5000].map((ms) => lastLock(matches, NOW + ms));
  expect(moments).toEqual([0, NOW, NOW, NOW + 1000, NOW + 1000, NOW + 5000]);
});
