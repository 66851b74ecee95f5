/*
 * Pins down how server answers of many shapes become one challenge and one list of predictions,
 * and how rules and teams are then shown. Most cases pass through `read`, which fills in the
 * answers a case doesn't mention. Together they fix which source wins when several could answer,
 * and what stands in when none does.
 */
import { textIn } from '@/i18n/i18n';

import { readChallenge, readPredictions, type ChallengeAnswers } from './challenge';
import { translateRule } from './rules';
import { teamFlag, teamInitials } from './teams';

/**
 * The given answers are spread last, so they replace the empty ones.
 */
const read = (answers: Partial<ChallengeAnswers>) =>
  readChallenge({ overview: {}, matches: {}, winners: {}, rules: {}, draw: {}, ...answers });

// The list may be bare, under `data`, under `matches`, or under one inside the other. In the third
// case null and 'x' are dropped, as they are no records; in the fourth the id '1' is read as the
// number 1.
test.each([
  [[{ id: 1 }]],
  [{ data: [{ id: 1 }] }],
  [{ matches: [{ id: 1 }, null, 'x'] }],
  [{ data: { matches: [{ id: '1' }] } }],
  [{ matches: { data: [{ id: 1 }] } }],
])('matches are found in %j', (matches) => {
  expect(read({ matches }).matches.map(({ id }) => id)).toEqual([1]);
});

// With `data: null` the body itself is searched, and it has no list either.
test.each([{ data: null }, null, { matches: {} }, 7])('%j holds no matches', (matches) => {
  expect(read({ matches }).matches).toEqual([]);
});

// Plain objects inherit a property called `constructor`, so the lookup mustn't take it for a team.
test.each([
  ['Argentina', '🇦🇷'],
  ['Korea Republic', '🇰🇷'],
  ['IR Iran', '🇮🇷'],
  ['Saudi', '🇸🇦'],
  ['England', '🏴'],
  ['Niger', ''],
  ['1A', ''],
  ['TBD', ''],
  ['constructor', ''],
])('the flag of %s is "%s"', (team, flag) => {
  expect(teamFlag(team)).toBe(flag);
});

// Three words still give two letters, small letters are raised, and a blank name falls back to the
// given 'A'.
test('a team without a flag shows its first letters', () => {
  expect(['Cape Verde Islands', 'niger', ' '].map((name) => teamInitials(name, 'A'))).toEqual([
    'CV',
    'N',
    'A',
  ]);
});

// Six entries go in and five come out, as null says nothing. Known rules are recognised despite a
// small first letter, an extra comma or a curly apostrophe; a key without a text stays as it was
// sent.
test('a rule that the app knows is told in its language, any other as it was sent', () => {
  const { rules } = read({
    rules: {
      rules: [
        'one prediction is allowed, per user per match',
        'Correct predictors enter that match’s 50,000 Zez Points draw.',
        { translation_key: 'footballChallenge.ruleOnePrediction' },
        { title: 'Have fun' },
        'footballChallenge.constructor',
        null,
      ],
    },
  });
  const text = textIn('en');
  const one = text('footballChallenge.ruleOnePrediction');
  expect(rules.map((rule) => translateRule(rule, text))).toEqual([
    one,
    text('footballChallenge.ruleCorrectTickets'),
    one,
    'Have fun',
    'footballChallenge.constructor',
  ]);
  // A list that is itself the whole answer is not read as rules, so the nine built-in ones appear,
  // unless the overview brings its own.
  expect(read({ rules: ['a bare list'] }).rules).toHaveLength(9);
  expect(read({ rules: ['a bare list'], overview: { rules: ['x'] } }).rules).toEqual(['x']);
});

test('the figures are the server’s, also a 0, and are counted where it has none', () => {
  const matches = ['active', 'Active', 'locked', 'cancelled', 'finished'].map((status, id) => ({
    id,
    status,
  }));
  // The 0 wins over the two active matches listed, and 'many', which is no number, becomes 0 and
  // not the five that could be counted.
  const { stats } = read({
    matches,
    overview: { campaign_stats: { active_matches: 0, total_fixtures: 'many' } },
  });
  expect(stats).toEqual({
    activeMatches: 0,
    finishedMatches: 1,
    upcomingMatches: 1,
    totalMatches: 0,
    winnersCount: 0,
    myTickets: null,
    prizePerMatch: 50_000,
  });
  expect(read({ matches }).stats).toMatchObject({ activeMatches: 2, totalMatches: 5 });
});

// Each source names another day, so the day found tells which source was used. The 19th is the
// built-in start.
test.each([
  [{ matches: [{ match_no: 104, starts_at: '2026-07-18 22:00:00' }] }, 18],
  [{ overview: { final_match: { kickoff_at: '2026-07-17 22:00:00' } } }, 17],
  [{ overview: { fixtures: [{ matchNo: '104', start_at: '2026-07-16 22:00:00' }] } }, 16],
  [{ overview: { world_cup_final_at: '2026-07-15 22:00:00' } }, 15],
  [{}, 19],
])('the final in %j begins on the %dth', (answers, day) => {
  // Months count from 0, so 6 is July, and 22:00 in Baghdad is 19:00 UTC.
  expect(read(answers).finalStartsAt).toBe(Date.UTC(2026, 6, day, 19));
});

test('a campaign ends by its status or its switch, wherever they stand', () => {
  const ended = [
    { is_active: false },
    { campaign: { is_active: '0' } },
    { competition: { status: 'Closed' } },
    { status: 'active', campaign_status: 'ended' },
  ].map((overview) => read({ overview }).campaignEnded);
  // The last one goes on: `status` is read before `campaign_status`, so 'active' decides.
  expect(ended).toEqual([true, true, true, false]);
});

test('a prediction says how it stands, in whatever shape it comes', () => {
  const predictions = readPredictions({
    data: {
      my_predictions: [
        { id: 1, match: { id: '7', team_a: 'Iraq', team_b: 'Japan' }, is_correct: '1', ticket: 3 },
        { id: 2, football_match_id: 8, prediction: 'draw', is_correct: 0 },
        { id: 3, match_id: '../9', is_correct: null },
      ],
    },
  });
  // Ids become numbers, but '../9' is no whole id and gives null. An undecided result stays null,
  // apart from false.
  expect(predictions).toMatchObject([
    { matchId: 7, matchLabel: 'Iraq vs Japan', isCorrect: true, hasDrawEntry: true },
    { matchId: 8, matchLabel: '-', choice: 'draw', isCorrect: false, hasDrawEntry: false },
    { matchId: null, isCorrect: null },
  ]);
});
