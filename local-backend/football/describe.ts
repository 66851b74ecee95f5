/*
 * Turns the matches, predictions and draws of the challenge into the answers the app gets. Each
 * answer takes the time once and passes it on, so that its parts agree on what is decided and what
 * may be shown. A match gains fields as time passes: first the result and the counts, and from
 * drawnAt the draw, whose winner stays null until the reveal is over. The final draw follows the
 * same pattern with its own start.
 */
import { baghdadTime } from '../baghdadTime';
import { createChance } from '../random';
import type { State } from '../state';
import { challengeOf, isRight, predictionsOf, REWARD } from './challenge';
import { crowd } from './teams';
import { isDecided, type Match, REVEAL_TIME, statusOf, teamOf } from './tournament';

export function describeMatch(state: State, match: Match, personId?: number) {
  const now = Date.now();
  const [first, second] = match.sides.map((side) => teamOf(side, now));
  // Without a personId nothing is found, as predictions carry a number. Matches are compared as
  // objects, so the match has to be one of those from challengeOf.
  const own = predictionsOf(state, personId).find((prediction) => prediction.match === match);
  // Some of the older records have no offset.
  const startsAt = baghdadTime(match.startsAt, match.no % 9 !== 0);
  // Spreading false adds nothing, so the counts are absent until the match is decided, and the
  // draw is absent before drawnAt or for a cancelled match.
  return {
    id: match.id,
    match_no: match.no,
    match_title: match.stage,
    group_code: match.group ?? null,
    ...describeSide('team_a', first!),
    ...describeSide('team_b', second!),
    status: statusOf(match, now),
    starts_at: startsAt,
    locks_at: startsAt,
    is_locked: false,
    final_result: isDecided(match, now) ? match.result : null,
    reward_points: REWARD,
    already_predicted: !!own,
    my_prediction: own ? { prediction: own.choice, is_correct: isRight(own, now) } : null,
    ...(isDecided(match, now) && describeCounts(match)),
    ...(!match.isCancelled && now >= match.drawnAt && describeDraw(state, match, now)),
  };
}

/**
 * A text in place of a team means it is not known yet: team_a is then null and the text goes into
 * team_a_placeholder.
 */
const describeSide = (side: string, team: ReturnType<typeof teamOf>) =>
  typeof team === 'string'
    ? { [side]: null, [`${side}_placeholder`]: team }
    : { [side]: team.name, [`${side}_flag`]: team.flag };

/**
 * The crowd is taken apart for the sum and also kept whole, so that the result can pick its count.
 * With 50, 20 and 30 predictions and a draw, that is 100 in all, 20 correct and 20 tickets, or 0
 * tickets if there is no winner.
 */
function describeCounts({
  crowd: { team_a, draw, team_b },
  result,
  hasNoWinner,
  crowd: counts,
}: Match) {
  return {
    predictions_count: team_a + draw + team_b,
    team_a_predictions_count: team_a,
    draw_predictions_count: draw,
    team_b_predictions_count: team_b,
    correct_predictions_count: counts[result],
    final_draw_tickets_count: hasNoWinner ? 0 : counts[result],
  };
}

function describeDraw(state: State, match: Match, now: number) {
  const { drawnAt } = match;
  if (match.hasNoWinner) {
    return { draw_status: 'no_eligible_winner', draw_locked_at: baghdadTime(drawnAt) };
  }
  // payPrizes waits for the same moment, so the winner is not named before the prize is due.
  const endsAt = drawnAt + REVEAL_TIME;
  return {
    draw_status: 'completed',
    draw_locked_at: baghdadTime(drawnAt),
    reveal_is_available: true,
    reveal_is_active: now < endsAt,
    reveal_started_at: new Date(drawnAt).toISOString(),
    reveal_ends_at: new Date(endsAt).toISOString(),
    reveal_participants: crowd.map((display_name) => ({ display_name })),
    winner: now < endsAt ? null : describeWinner(state, match),
  };
}

/**
 * Does not look at the time itself: a caller has to wait for the end of the reveal, as
 * describeDraw does.
 */
export function describeWinner(state: State, match: Match) {
  return {
    ...describePerson(state, match.winnerId, `match ${match.no}`),
    reward_points: REWARD,
    transaction_id: 880_000 + match.no,
    awarded_at: new Date(match.drawnAt + REVEAL_TIME).toISOString(),
  };
}

/** One of the app's users, or one of the crowd. */
function describePerson({ people }: State, id: number | undefined, seed: string) {
  const person = people.find((one) => one.id === id);
  // The seed is fixed for each draw, so that asking again can give the same invented winner. The
  // order of the calls on chance matters for this too: ending, id, then name.
  const chance = createChance(seed);
  const ending = person?.phone.slice(-2) ?? Math.floor(chance.between(10, 99));
  // For one of the app's users only the first letter of fname and the last two digits of the phone
  // are shown, as in +964 750 *** **47.
  return {
    id: person?.id ?? Math.floor(chance.between(20_000, 90_000)),
    display_name: person ? `${person.name} ${person.fname[0]}***` : chance.pick(crowd),
    phone_masked: `+964 750 *** **${ending}`,
  };
}

/** The draw for the phone, a day after the final. */
export function describeFinalDraw(state: State, personId?: number) {
  const now = Date.now();
  const { matches, finalDraw } = challengeOf(state);
  const decided = matches.filter((match) => isDecided(match, now));
  const correct = decided.reduce((sum, match) => sum + match.crowd[match.result], 0);
  // isRight gives null for an undecided match, so filter drops it along with the wrong ones.
  const mine = predictionsOf(state, personId).filter((one) => isRight(one, now)).length;
  // Four correct predictions make a ticket: 7 give one ticket with 1 more needed, 8 give two with
  // 4 more needed. The reveal is spread last because its status has to replace scheduled.
  return {
    id: 1,
    status: 'scheduled',
    scheduled_at: baghdadTime(matches.at(-1)!.startsAt + 24 * 3_600_000, false),
    timezone: 'Asia/Baghdad',
    prize_name: null,
    total_tickets: Math.floor(correct / 4),
    eligible_users_count: Math.floor(correct / 31),
    total_correct_predictions: correct,
    ...(personId && {
      my_correct_predictions: mine,
      my_ticket_count: Math.floor(mine / 4),
      my_remaining_correct_predictions_to_next_ticket: 4 - (mine % 4),
    }),
    ...(finalDraw && describeFinalReveal(state, finalDraw, now)),
  };
}

function describeFinalReveal(
  state: State,
  { startedAt, winnerId }: { startedAt: number; winnerId?: number },
  now: number,
) {
  const endsAt = startedAt + REVEAL_TIME;
  const ticketOf = (name: string) => `T-${Math.floor(createChance(name).between(10_000, 99_999))}`;
  // Worked out while the draw still runs, but added to the answer only from endsAt on. Without a
  // winnerId it is one of the crowd.
  const { id, display_name, phone_masked } = describePerson(state, winnerId, 'final draw');
  return {
    status: now < endsAt ? 'running' : 'completed',
    reveal_is_available: true,
    reveal_started_at: new Date(startedAt).toISOString(),
    reveal_participants: crowd.map((name) => ({
      display_name: name,
      ticket_number: ticketOf(name),
    })),
    ...(now >= endsAt && {
      completed_at: new Date(endsAt).toISOString(),
      winner_display_name: display_name,
      winner_user_id: id,
      winner_phone_masked: phone_masked,
      winner_ticket_number: ticketOf(`${display_name} ${id}`),
    }),
  };
}
