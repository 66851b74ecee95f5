import { readRecord, readWord } from '@/core/api/values';
import { readFlag } from '@/core/records/explicitFlags';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { ServerRecord } from '@/core/records/serverRecord';

import { firstPresent, saysSomething } from './fields';
import { timestampFromScheduledAt } from './challengeTime';

/** In the order of their buttons. A match's result is one of them too. */
export const CHOICES = ['team_a', 'draw', 'team_b'] as const;
export type PredictionChoice = (typeof CHOICES)[number];

/** What somebody predicted for a match. */
export interface Pick {
  /** A `PredictionChoice`, or whatever else the server calls it; "" when it doesn't tell. */
  choice: string;
  /** Null until the match is decided. */
  isCorrect: boolean | null;
}

/** A row of the user's own predictions. */
export interface FootballPrediction extends Pick {
  id: string;
  matchId: number | null;
  matchLabel: string;
  submittedAt: number | null;
  /** It takes part in the prize draw of its match. */
  hasDrawEntry: boolean;
}

export function readPrediction(record: ServerRecord): FootballPrediction {
  const match = readRecord(firstPresent(record.match, record.football_match));
  return {
    id: readWord(record.id),
    matchId: readWholeId(
      firstPresent(record.football_match_id, record.match_id, readRecord(record.match).id),
    ),
    matchLabel: matchLabel(match),
    ...readPick(record),
    submittedAt: timestampFromScheduledAt(firstPresent(record.predicted_at, record.created_at)),
    hasDrawEntry: saysSomething(firstPresent(record.ticket, record.final_draw_ticket)),
  };
}

export const readPick = ({ prediction, is_correct }: ServerRecord): Pick => ({
  choice: readWord(prediction),
  isCorrect: readFlag(is_correct),
});

/** Ids are whole numbers above 0, and come as texts too. */
export function readWholeId(value: unknown) {
  const id = normalizePositiveId(value);
  return id ? Number(id) : null;
}

/** Both teams; else what the server calls the match. */
export const matchLabel = (match: ServerRecord) => teamsOf(match) || matchTitle(match);

export function matchTitle(match: ServerRecord) {
  const id = readWord(match.id);
  return readWord(match.match_title) || teamsOf(match) || (id ? `Match #${id}` : '-');
}

const teamsOf = ({ team_a, team_b }: ServerRecord) =>
  [readWord(team_a), readWord(team_b)].filter(saysSomething).join(' vs ');
