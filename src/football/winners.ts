/*
 * Reads a winner of the challenge from the server's record. The match and the time of the award
 * may each stand under one of two field names, and a name is put together from whatever the record
 * offers.
 */
import { readRecord, readWord, safeNumber } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { timestampFromScheduledAt } from './challengeTime';
import { firstPresent } from './fields';
import { matchLabel } from './prediction';
import { REWARD_POINTS } from './rewards';

/** Somebody who has won the prize of a match. */
export interface FootballWinner {
  id: string;
  name: string;
  matchLabel: string;
  awardedAt: number | null;
  points: number;
}

/**
 * A reward that is missing or 0 becomes `REWARD_POINTS`, since 0 counts as absent here.
 */
export const readWinner = (record: ServerRecord): FootballWinner => ({
  id: readWord(record.id),
  name: winnerName(record),
  matchLabel: matchLabel(readRecord(firstPresent(record.match, record.football_match))),
  awardedAt: timestampFromScheduledAt(firstPresent(record.awarded_at, record.created_at)),
  points: safeNumber(record.reward_points) || REWARD_POINTS,
});

/** The server masks the names of others. */
function winnerName({ user, masked_user, masked_name, user_name, user_id }: ServerRecord) {
  // The masked name goes in ahead of the plain one. With no name at all, user 12 is shown as "User
  // #12", and without an id the word "Winner" is left.
  const { masked_name: masked, name } = readRecord(user);
  const id = readWord(user_id);
  return (
    readWord(masked, name, masked_user, masked_name, user_name) || (id ? `User #${id}` : 'Winner')
  );
}
