/*
 * Turns the raw answers of the server into the typed challenge and the user's predictions,
 * tolerating several shapes and field names. Each answer is first unwrapped by `payload`; lists
 * are then found by `rows`, and single values by taking the first candidate that is there. The
 * overview comes into play more than once: for the status, the figures, the final's start and as a
 * second source of rules. Where the server says nothing, counts from the lists or built-in values
 * fill in.
 */
import { isRecord, readRecord, readWord, safeNumber } from '@/core/api/values';
import { readFlag } from '@/core/records/explicitFlags';
import { perRecord } from '@/core/records/perRecord';
import type { ServerRecord } from '@/core/records/serverRecord';

import { timestampFromScheduledAt } from './challengeTime';
import { readFinalDraw, type FinalDraw } from './draws/finalDraw';
import { firstNotNull, firstPresent, saysSomething } from './fields';
import { readMatch, type FootballMatch } from './matches/matchRecord';
import { isAnnouncedMatch, normalStatus } from './matches/matchStates';
import { readWholeId, readPrediction, type FootballPrediction } from './prediction';
import { REWARD_POINTS } from './rewards';
import { BUILT_IN_RULES, readRule } from './rules';
import { readWinner, type FootballWinner } from './winners';

/** All of the challenge but the user's own predictions, as its screen shows it. */
export interface Challenge {
  /**
   * True as soon as a status or a switch in the overview says so; silence means that it goes on.
   */
  campaignEnded: boolean;
  stats: CampaignStats;
  /** When the tournament's final begins. */
  finalStartsAt: number | null;
  matches: FootballMatch[];
  winners: FootballWinner[];
  /**
   * The server's rules, or a copy of the built-in ones if none of those sent says anything.
   */
  rules: string[];
  draw: FinalDraw;
}

export interface CampaignStats {
  activeMatches: number;
  finishedMatches: number;
  upcomingMatches: number;
  totalMatches: number;
  winnersCount: number;
  /** Null where the server leaves it to the app to count them. */
  myTickets: number | null;
  prizePerMatch: number;
}

/**
 * Bodies as they arrived. They are `unknown` because nothing about their shape is relied on before
 * it is read.
 */
export type ChallengeAnswers = Record<
  'overview' | 'matches' | 'winners' | 'rules' | 'draw',
  unknown
>;

export function readChallenge(answers: ChallengeAnswers): Challenge {
  const overview = readRecord(payload(answers.overview));
  // The raw records are kept beside the matches read from them, since the search for the final
  // needs the server's own field names.
  const matchRecords = rows(payload(answers.matches), ['matches']);
  const matches = matchRecords.map(matchOf);
  const winners = rows(payload(answers.winners), ['winners']).map(readWinner);
  const ruleBook = readRecord(payload(answers.rules));
  // The first list found is taken even if it is empty. An empty `rules` in the rule book therefore
  // leads to the built-in rules, not to those of the overview.
  const rules = firstArray([ruleBook.rules, ruleBook.data, overview.rules]).filter(saysSomething);
  return {
    campaignEnded: hasCampaignEnded(overview),
    stats: countStats(overview, matches, winners.length),
    finalStartsAt: worldCupFinalStartsAt(matchRecords, overview),
    matches,
    winners,
    rules: rules.length ? rules.map(readRule) : [...BUILT_IN_RULES],
    draw: readFinalDraw(readRecord(payload(answers.draw))),
  };
}

/** An answer that is polled stays the same record, and so do its matches. */
const matchOf = perRecord(readMatch);

export const readPredictions = (answer: unknown): FootballPrediction[] =>
  rows(payload(answer), ['predictions', 'my_predictions']).map(readPrediction);

/** Answers come bare, or under `data`. */
const payload = (body: unknown) => readRecord(body).data ?? body;

/**
 * Tries the value itself, then its named fields, and drops entries that are no records: `{
 * matches: [{ id: 1 }, null, 'x'] }` gives one row. Without names only the value itself is tried.
 */
const rows = (value: unknown, names: string[]) =>
  firstArray([value, ...names.map((name) => readRecord(value)[name])]).filter(isRecord);

/** The first list, or the first record with one under `data`. */
function firstArray(candidates: unknown[]): unknown[] {
  for (const candidate of candidates) {
    const list = Array.isArray(candidate) ? candidate : readRecord(candidate).data;
    if (Array.isArray(list)) return list;
  }
  return [];
}

/**
 * Compared with a status in lower case, so entries must be in lower case too.
 */
const ENDED = ['ended', 'inactive', 'cancelled', 'canceled', 'finished', 'closed'];

function hasCampaignEnded(overview: ServerRecord) {
  const competition = readRecord(overview.competition);
  const campaign = readRecord(overview.campaign);
  const status = readWord(
    overview.status,
    overview.campaign_status,
    competition.status,
    campaign.status,
  );
  // One switch that is off is enough. The comparison with false matters, as a missing flag must
  // not end the campaign.
  const isOff = [overview, competition, campaign].some(
    ({ is_active }) => readFlag(is_active) === false,
  );
  return isOff || ENDED.includes(status.toLowerCase());
}

/** The server's figures. What it leaves out is counted here. */
function countStats(overview: ServerRecord, matches: FootballMatch[], winners: number) {
  // One set of figures or the other is used, never a mixture of both.
  const stats = readRecord(firstPresent(overview.campaign_stats, overview.fixture_stats));
  // Null means that no candidate was there, which lets `??` count instead. A 0 from the server is
  // an answer and stays.
  const given = (...values: unknown[]) => {
    const value = firstNotNull(...values);
    return value === undefined ? null : safeNumber(value);
  };
  // Goes by the normalised status, so 'active' and 'Active' make 2.
  const count = (...statuses: string[]) =>
    matches.filter((match) => statuses.includes(normalStatus(match))).length;
  return {
    activeMatches: given(stats.active_matches) ?? count('active'),
    finishedMatches:
      given(stats.finished_matches) ?? count('finished', 'draw_done', 'draw_done_no_winner'),
    upcomingMatches:
      given(stats.upcoming_fixtures, stats.upcoming_matches) ??
      matches.filter(isAnnouncedMatch).length + count('locked'),
    totalMatches: given(stats.total_fixtures, stats.total_matches) ?? matches.length,
    winnersCount:
      given(stats.winners_count, overview.winners_count, overview.total_winners) ?? winners,
    myTickets: given(
      stats.my_tickets_count,
      overview.my_tickets_count,
      overview.user_tickets_count,
    ),
    prizePerMatch:
      given(stats.reward_points, overview.reward_points, overview.prize_points) ?? REWARD_POINTS,
  };
}

/**
 * The match number by which the final is recognised in any of the lists.
 */
const FINAL_NUMBER = 104;
/** Where nobody tells. */
const FINAL_START = '2026-07-19T22:00:00+03:00';

function worldCupFinalStartsAt(matches: ServerRecord[], overview: ServerRecord) {
  const lists = [matches, rows(overview.fixtures, []), rows(overview.matches, [])];
  // The names must stay in the order of `lists`.
  const [listed, inFixtures, inMatches] = lists.map((list) => list.find(isWorldCupFinalMatch));
  const { world_cup_final_match, final_match } = overview;
  // A listed final comes first, then the overview's own records for it, then its lists. The record
  // found is used alone: if it has no start, the overview's times follow, not the next record.
  const final = readRecord(
    firstPresent(listed, world_cup_final_match, final_match, inFixtures, inMatches),
  );
  // Ends with a constant, so there is always a start to read.
  const start = firstPresent(
    final.starts_at,
    final.start_at,
    final.kickoff_at,
    overview.world_cup_final_at,
    overview.world_cup_final_starts_at,
    FINAL_START,
  );
  // An empty zone has to become undefined for the default to apply: '2026-07-18 22:00:00' is then
  // read by Baghdad's clocks, as 19:00 UTC.
  const zone = readWord(overview.world_cup_final_timezone, readRecord(final_match).timezone);
  return timestampFromScheduledAt(start, zone || undefined);
}

const isWorldCupFinalMatch = ({
  match_no,
  matchNo,
  match_number,
  official_match_no,
}: ServerRecord) =>
  readWholeId(firstPresent(match_no, matchNo, match_number, official_match_no)) === FINAL_NUMBER;
