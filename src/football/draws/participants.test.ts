/*
 * Checks the names that roll in both kinds of draw, starting from raw server records so that the
 * readers and the reveal builders run together.
 */
import { readMatch } from '../matches/matchRecord';
import { readFinalDraw } from './finalDraw';
import { shuffledFinalDrawParticipants } from './finalReveal';
import { revealParticipantsForMatch } from './matchReveal';

const PLACEHOLDERS = ['Correct predictor', 'Draw ticket holder', 'Match finalist'];

// Null and {} yield no name and drop out, so seven entries leave five. Names are compared trimmed
// and in lower case, hence ' noor j*** ' counts as the winner.
test.each([
  ['nobody', undefined, PLACEHOLDERS],
  ['five', ['A', { name: 'B' }, null, { user_name: 'C' }, {}, 'D', 'E'], ['A', 'B', 'C', 'D', 'E']],
  ['the winner alone', [' noor j*** ', 'NOOR J***'], PLACEHOLDERS],
  ['the winner among others', ['A', 'Noor J***'], ['A']],
  ['twenty', [...'abcdefghijklmnopqrst'], [...'abcdefghijklmnopqrst']],
])('names of %s roll, at least twelve, and never the winner’s', (_, participants, names) => {
  const match = readMatch({
    reveal_participants: participants,
    winner: { display_name: 'Noor J***' },
  });
  const rolling = revealParticipantsForMatch(match);
  expect(rolling).toHaveLength(Math.max(12, names.length));
  // The list repeats end to end: with five names, index 7 shows names[2], 'C'. Twenty names stay
  // twenty, as twelve is a minimum and no limit.
  expect(rolling).toEqual(rolling.map((_name, i) => names[i % names.length]));
});

test('the final draw rolls in one order on every device', () => {
  const names = Array.from({ length: 18 }, (_, i) => `Fan ${i}`);
  const roll = shuffledFinalDrawParticipants(readFinalDraw({ id: 1, reveal_participants: names }));
  expect(roll).toHaveLength(108);
  // The shuffle swaps from the end downwards, so its first four steps settle these places. A
  // change to the seed's arithmetic or to the key would alter them.
  expect(roll.slice(-4).map(({ name }) => name)).toEqual(['Fan 6', 'Fan 3', 'Fan 10', 'Fan 2']);
});

test('nobody who has the winning ticket is among the others', () => {
  const roll = shuffledFinalDrawParticipants(
    readFinalDraw({
      reveal_participants: [{ name: 'A', ticket_number: 't-1' }, 'B'],
      winner_ticket_number: 'T-1',
    }),
  );
  expect(new Set(roll.map(({ name }) => name))).toEqual(new Set(['B']));
});
