import { isRecord, readWord, safeNumber } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { timestampFromScheduledAt } from '../challengeTime';
import { readMatchDraw, type MatchDraw } from '../draws/matchDraw';
import { firstNotNull, firstPresent, saysSomething } from '../fields';
import { matchLabel, matchTitle, readWholeId, readPick, type Pick } from '../prediction';
import { REWARD_POINTS } from '../rewards';
import { teamFlag } from '../teams';

export interface Team {
  name: string;
  /** Stands in where the team isn't known yet, such as "Winner of match 73". */
  placeholder: string;
  /** The symbols of its country; "" when it has none. */
  flag: string;
}

export interface FootballMatch {
  id: number | null;
  /** The tournament's own number. 104 is the final. */
  number: number | null;
  title: string;
  /** Both teams. */
  label: string;
  group: string;
  teams: Record<'team_a' | 'team_b', Team>;
  startsAt: number | null;
  /** When predictions close: at the kick-off, unless the server says otherwise. */
  locksAt: number | null;
  /** By which the list is ordered. */
  listedAt: number;
  /** As the server writes it; `normalStatus` gives it for comparisons. */
  status: string;
  /** A `PredictionChoice`; "" until the match is decided. */
  result: string;
  /** Closed before its time. */
  isLocked: boolean;
  /** The user's prediction, as far as the list of matches knows it. */
  ownPick: Pick | null;
  predictions: Record<'all' | 'team_a' | 'draw' | 'team_b' | 'correct', number>;
  /** Entries in the prize draw of this match. They are no tickets for the final draw. */
  matchDrawEntries: number;
  /** In points; null where none is announced. */
  reward: number | null;
  draw: MatchDraw;
}

export function readMatch(record: ServerRecord): FootballMatch {
  const startsAt = readFirstTime(record.starts_at, record.start_at, record.kickoff_at);
  const locksAt = saysSomething(record.locks_at)
    ? timestampFromScheduledAt(record.locks_at)
    : startsAt;
  const { match_no, matchNo, match_number, official_match_no } = record;
  const announced = firstPresent(record.reward_points, record.reward);
  return {
    id: readWholeId(record.id),
    number: readWholeId(firstPresent(match_no, matchNo, match_number, official_match_no)),
    title: matchTitle(record),
    label: matchLabel(record),
    group: readWord(record.group_code),
    teams: { team_a: readTeam(record, 'team_a'), team_b: readTeam(record, 'team_b') },
    startsAt,
    locksAt,
    listedAt:
      readFirstTime(record.starts_at, record.locks_at, record.created_at) ??
      Number.MAX_SAFE_INTEGER,
    status: readWord(record.status),
    result: readWord(record.final_result, record.result),
    isLocked: saysSomething(firstPresent(record.is_locked, record.locked)),
    ownPick: readOwnPick(record),
    predictions: {
      all: safeNumber(record.predictions_count),
      team_a: safeNumber(record.team_a_predictions_count),
      draw: safeNumber(record.draw_predictions_count),
      team_b: safeNumber(record.team_b_predictions_count),
      correct: safeNumber(record.correct_predictions_count),
    },
    matchDrawEntries: safeNumber(
      firstNotNull(record.final_draw_tickets_count, record.tickets_count),
    ),
    reward:
      announced || saysSomething(record.prize)
        ? safeNumber(announced ?? REWARD_POINTS, REWARD_POINTS)
        : null,
    draw: readMatchDraw(record),
  };
}

const readFirstTime = (...times: unknown[]) => timestampFromScheduledAt(firstPresent(...times));

function readTeam(match: ServerRecord, side: 'team_a' | 'team_b'): Team {
  const name = readWord(match[side]);
  return {
    name,
    placeholder: readWord(match[`${side}_placeholder`]),
    flag: readWord(match[`${side}_flag`]) || teamFlag(name),
  };
}

/** A record, or the bare choice. */
function readOwnPick(match: ServerRecord): Pick | null {
  const { my_prediction, user_prediction, already_predicted, prediction } = match;
  const pick = firstPresent(my_prediction, user_prediction);
  if (isRecord(pick)) return readPick(pick);
  if (!pick && !saysSomething(already_predicted)) return null;
  return { choice: readWord(pick, prediction), isCorrect: null };
}
