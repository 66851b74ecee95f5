import { readRecord, readWord, safeNumber } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { KeptName } from '@/platform/kept';

import { timestampFromScheduledAt } from '../challengeTime';
import { firstPresent, saysSomething } from '../fields';
import { REWARD_POINTS } from '../rewards';
import { ROLL_MS } from './reveal';

/** The prize draw among those who predicted a match correctly. The server draws; the app shows. */
export interface MatchDraw {
  isLocked: boolean;
  /** Nobody was right, or all of them had won before. */
  hasNoWinner: boolean;
  /** The server tells who has won. Until the end of the reveal it doesn't. */
  isWinnerExposed: boolean;
  winner: MatchWinner;
  reveal: {
    isAvailable: boolean;
    isActive: boolean;
    hasStarted: boolean;
    startsAt: number | null;
    /** From its beginning to the winner's moment, in milliseconds. */
    duration: number;
    participants: string[];
    /** Under which the device remembers that it was seen. */
    key: KeptName;
  };
}

export interface MatchWinner {
  name: string;
  userId: string;
  phone: string;
  points: number;
  transactionId: string;
}

export function readMatchDraw(match: ServerRecord): MatchDraw {
  const { reveal_started_at, draw_reveal_started_at, draw_completed_at, winner_awarded_at } = match;
  const named = firstPresent(
    reveal_started_at,
    draw_reveal_started_at,
    draw_completed_at,
    winner_awarded_at,
  );
  const startsAt = timestampFromScheduledAt(named ?? readRecord(match.winner).awarded_at);
  const endsAt = timestampFromScheduledAt(match.reveal_ends_at);
  return {
    isLocked: [match.draw_locked_at, match.draw_locked_by, match.is_draw_locked].some(
      saysSomething,
    ),
    hasNoWinner:
      readWord(match.status).toLowerCase() === 'draw_done_no_winner' ||
      match.draw_status === 'no_eligible_winner',
    isWinnerExposed: [
      match.winner,
      match.winner_user_id,
      match.reveal_winner_name,
      match.reveal_winner_user_id,
    ].some(saysSomething),
    winner: readMatchWinner(match),
    reveal: {
      isAvailable: saysSomething(match.reveal_is_available),
      isActive: saysSomething(match.reveal_is_active),
      hasStarted: saysSomething(firstPresent(reveal_started_at, draw_reveal_started_at)),
      startsAt,
      duration: startsAt !== null && endsAt !== null ? endsAt - startsAt : ROLL_MS,
      participants: readParticipants(match.reveal_participants),
      key: `football_draw_reveal_seen_${readWord(match.id) || 'match'}_${readWord(named) || 'initial'}`,
    },
  };
}

function readMatchWinner(match: ServerRecord): MatchWinner {
  const winner = readRecord(winnerFromMatch(match));
  const user = readRecord(winner.user);
  /** The flat fields of the match go before those of the winner's record. */
  const winnerField = (name: string, inRecord = name) => [
    match[`winner_${name}`],
    match[`reveal_${name}`],
    winner[inRecord],
    user[inRecord],
    user[name],
  ];
  return {
    name: readWord(
      match.winner_display_name,
      match.reveal_winner_name,
      ...winnerField('display_name'),
      ...winnerField('user_name', 'name'),
      ...winnerField('name'),
    ),
    userId: readWord(...winnerField('user_id', 'id'), match.reveal_winner_user_id),
    phone: readWord(
      ...winnerField('user_phone_masked', 'phone_masked'),
      ...winnerField('phone_masked'),
      match.reveal_winner_phone_masked,
    ),
    points: safeNumber(
      firstPresent(...winnerField('reward_points')) ?? REWARD_POINTS,
      REWARD_POINTS,
    ),
    transactionId: readWord(
      ...winnerField('transaction_id'),
      ...winnerField('zez_point_transaction_id'),
    ),
  };
}

const winnerFromMatch = ({ winner, latest_winner, draw_winner, winner_summary }: ServerRecord) =>
  firstPresent(winner, latest_winner, draw_winner, winner_summary);

/** Names come as texts, or in records. */
const readParticipants = (list: unknown) =>
  (Array.isArray(list) ? list : [])
    .map((entry: unknown) => {
      const { display_name, name, user_name, ticket_name } = readRecord(entry);
      return readWord(entry, display_name, name, user_name, ticket_name);
    })
    .filter(saysSomething);
