/*
 * Turns the server's record of the grand prize draw into a FinalDraw, so that the views need not
 * know the server's field names. readFinalDraw reads the winner first, because the key under which
 * a seen reveal is remembered is built from it as well. The same fact can arrive under several
 * names, directly in the draw or in its nested `winner` record, so the readers offer the
 * candidates in order of preference.
 */
import { readRecord, readWord, safeNumber } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import { BAGHDAD } from '@/i18n/clocks';
import type { KeptName } from '@/platform/kept';

import { timestampFromScheduledAt } from '../challengeTime';
import { firstPresent, saysSomething } from '../fields';

/** The draw for the grand prize, after the tournament's last match. */
export interface FinalDraw {
  id: string;
  /** "scheduled", "running", "completed" or "locked". */
  status: string;
  scheduledAt: number | null;
  zone: string;
  /** "" for the one that the dictionaries name. */
  prize: string;
  completedAt: number | null;
  eligibleUsers: number;
  correctPredictions: number;
  /** One for every four correct predictions. They are no entries in the draw of a match. */
  finalTickets: number;
  mine: Record<'correctPredictions' | 'finalTickets' | 'remainingToNextTicket', number>;
  winner: FinalDrawWinner;
  reveal: {
    isAvailable: boolean;
    startsAt: number | null;
    participants: FinalDrawParticipant[];
    /** Under which the device remembers that it was seen. It names the winning ticket. */
    key: KeptName;
  };
}

/**
 * Missing parts are empty texts and not null, so callers test them for truth.
 */
export type FinalDrawWinner = Record<'name' | 'userId' | 'phone' | 'ticket', string>;

export interface FinalDrawParticipant {
  name: string;
  ticket: string;
}

export function readFinalDraw(draw: ServerRecord): FinalDraw {
  // Needed before `scheduledAt`, which is read in this zone; Baghdad serves when the record names
  // none. The other times are read without it.
  const zone = readWord(draw.timezone, draw.time_zone) || BAGHDAD;
  const winner = readFinalDrawWinner(draw);
  const { reveal_started_at, replay_started_at, completed_at } = draw;
  // The start of the reveal counts before that of a replay, and the completion comes last. The
  // result serves both as `startsAt` and as a part of the key.
  const revealedAt = firstPresent(reveal_started_at, replay_started_at, completed_at);
  // Keeps only letters and digits, so "T18:30:05Z" becomes "T183005Z". Without a time, the key
  // says "initial".
  const started = readWord(revealedAt).replace(/[^a-z\d]/gi, '') || 'initial';
  // The key changes when the winner arrives: for draw 7 it contains "7_pending" before and "7_A12"
  // after ticket A12 is known. What was remembered under the first does not count as seen under
  // the second.
  const drawn = winner.ticket || winner.userId || 'pending';
  return {
    id: readWord(draw.id),
    status: readWord(draw.status).toLowerCase(),
    scheduledAt: timestampFromScheduledAt(draw.scheduled_at, zone),
    zone,
    prize: readWord(draw.prize_name),
    completedAt: timestampFromScheduledAt(completed_at),
    eligibleUsers: safeNumber(draw.eligible_users_count),
    correctPredictions: safeNumber(draw.total_correct_predictions),
    finalTickets: safeNumber(draw.total_tickets),
    mine: {
      correctPredictions: safeNumber(draw.my_correct_predictions),
      finalTickets: safeNumber(draw.my_ticket_count),
      remainingToNextTicket: safeNumber(draw.my_remaining_correct_predictions_to_next_ticket),
    },
    winner,
    reveal: {
      isAvailable: saysSomething(draw.reveal_is_available),
      startsAt: timestampFromScheduledAt(revealedAt ?? readRecord(draw.winner).completed_at),
      participants: readParticipants(draw.reveal_participants),
      key: `football_final_draw_reveal_seen_${readWord(draw.id) || 'final'}_${drawn}_${started}`,
    },
  };
}

/**
 * Fields of the draw itself win over those of the nested record, for each part separately, so one
 * winner can be put together from both.
 */
function readFinalDrawWinner(draw: ServerRecord): FinalDrawWinner {
  const winner = readRecord(draw.winner);
  const userId = readWord(
    draw.winner_user_id,
    draw.reveal_winner_user_id,
    winner.winner_user_id,
    winner.user_id,
  );
  const name = readWord(
    draw.winner_display_name,
    draw.reveal_winner_name,
    winner.winner_display_name,
    winner.display_name,
    winner.user_name,
  );
  // Without a name, the id 42 gives "User #42". Without either, the name stays empty, which
  // FinalRevealWindow takes to mean that the winner is not known yet.
  return {
    name: name || (userId && `User #${userId}`),
    userId,
    phone: readWord(
      draw.winner_phone_masked,
      draw.reveal_winner_phone_masked,
      winner.winner_phone_masked,
      winner.phone_masked,
    ),
    ticket: readWord(
      draw.winner_ticket_number,
      draw.reveal_winner_ticket_number,
      winner.winner_ticket_number,
      winner.ticket_number,
    ),
  };
}

/** Names come as texts, or in records with their ticket. */
const readParticipants = (list: unknown): FinalDrawParticipant[] =>
  (Array.isArray(list) ? list : []).filter(saysSomething).map((entry: unknown) => {
    // The entry itself is offered as a name first, which serves plain texts; their ticket stays
    // empty. A record with a ticket but no name is shown as "Finalist".
    const { display_name, name, user_name, ticket_number } = readRecord(entry);
    return {
      name: readWord(entry, display_name, name, user_name) || 'Finalist',
      ticket: readWord(ticket_number),
    };
  });
