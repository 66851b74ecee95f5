/*
 * Answers the requests about the football challenge and lets a control request push it forward.
 * The handlers share the challenge that `challengeOf` returns for the state, and `changeChallenge`
 * alters that same object, so later answers show the change. Hardly anything is stored about a
 * match's progress: its status follows from comparing its times with the clock at each request.
 * The route table at the end decides which handlers need somebody signed in.
 */
import { baghdadTime } from '../baghdadTime';
import { findByPhone } from '../account/signIn';
import {
  type Handler,
  ok,
  refuse,
  type Routes,
  type SignedInHandler,
  signedInPerson,
} from '../protocol';
import { challengeOf, isRight, payPrizes, predict, predictionsOf } from './challenge';
import { describeFinalDraw, describeMatch, describeWinner } from './describe';
import { rules } from './rules';
import {
  type Choice,
  CHOICES,
  CLOSES_NEXT,
  isDecided,
  REVEAL_TIME,
  statusOf,
  teamOf,
} from './tournament';

/**
 * Works with or without somebody signed in. Cancelled matches count only in the total: a fresh
 * tournament has 3 active, 90 finished, 10 upcoming and 1 cancelled, which makes 104.
 */
const readCampaign: Handler = (request, state) => {
  const { matches, hasEnded } = challengeOf(state);
  const person = signedInPerson(request, state);
  // One moment serves all the status counts, so a match that changes status meanwhile is not
  // counted twice or missed.
  const now = Date.now();
  const count = (...statuses: string[]) =>
    matches.filter((match) => statuses.includes(statusOf(match, now))).length;
  // The final is the last match that `createTournament` adds, so it must stay at the end of the
  // list.
  const final = matches.at(-1)!;
  return ok({
    is_active: !hasEnded,
    status: hasEnded ? 'ended' : 'active',
    campaign_stats: {
      active_matches: count('active'),
      finished_matches: count('finished', 'draw_done', 'draw_done_no_winner'),
      upcoming_fixtures: count('scheduled', 'locked'),
      total_fixtures: matches.length,
      winners_count: listWinningMatches(state).length,
      my_tickets_count: predictionsOf(state, person?.id).filter((one) => isRight(one, now)).length,
      reward_points: 50_000,
    },
    final_match: { match_no: final.no, starts_at: baghdadTime(final.startsAt) },
    world_cup_final_at: baghdadTime(final.startsAt),
    world_cup_final_timezone: 'Asia/Baghdad',
  });
};

/**
 * Although it is a GET, this may change the state: prizes are paid before the matches are
 * described, so the answer already reflects them.
 */
const listMatches: Handler = (request, state) => {
  payPrizes(state);
  const person = signedInPerson(request, state);
  const { matches } = challengeOf(state);
  return ok({ matches: matches.map((match) => describeMatch(state, match, person?.id)) });
};

/**
 * A match appears here once its reveal is over: drawn at 12:00, it is listed from 12:01 on, so the
 * list does not give a winner away early.
 */
const listWinners: Handler = (_request, state) =>
  ok({
    winners: listWinningMatches(state).map((match) => {
      const { display_name, awarded_at, reward_points } = describeWinner(state, match);
      return {
        id: match.no,
        user: { masked_name: display_name },
        match: describeTeams(match),
        awarded_at,
        reward_points,
      };
    }),
  });

/** The newest first. */
const listWinningMatches = (state: Parameters<Handler>[1]) =>
  challengeOf(state)
    .matches.filter((match) => !match.isCancelled && !match.hasNoWinner)
    .filter((match) => Date.now() >= match.drawnAt + REVEAL_TIME)
    .reverse();

/**
 * A side whose earlier match is undecided yields a text such as "Winner of match 102" in place of
 * a team, so both cases end up as a plain string.
 */
function describeTeams({ id, sides }: Parameters<typeof statusOf>[0]) {
  const [team_a, team_b] = sides
    .map((side) => teamOf(side, Date.now()))
    .map((team) => (typeof team === 'string' ? team : team.name));
  return { id, team_a, team_b };
}

/**
 * The ticket id derives from the prediction: a right prediction 12 has ticket 90012, any other has
 * null.
 */
const listMyPredictions: SignedInHandler = ({ person }, state) => {
  const now = Date.now();
  const predictions = predictionsOf(state, person.id).map((prediction) => ({
    id: prediction.id,
    football_match_id: prediction.match.id,
    match: describeTeams(prediction.match),
    prediction: prediction.choice,
    is_correct: isRight(prediction, now),
    predicted_at: new Date(prediction.at).toISOString(),
    ticket: isRight(prediction, now) ? { id: 90_000 + prediction.id } : null,
  }));
  // `map` has made a new array, so reversing it in place leaves the stored order alone.
  return ok({ predictions: predictions.reverse() });
};

/**
 * The order of the checks decides the message: whoever has predicted a match that is now closed
 * hears that the prediction was already submitted.
 */
const predictMatch: SignedInHandler = ({ params, body, person }, state) => {
  const { matches, hasEnded } = challengeOf(state);
  // The id in the path is text, so the numbers are turned into text for the comparison.
  const match = matches.find(({ id }) => String(id) === params.id);
  if (!match) return refuse(404, 'There is no such match.');
  // The cast checks nothing; the test against `CHOICES` below is what keeps other values out.
  const choice = body.prediction as Choice;
  if (!CHOICES.includes(choice)) return refuse(422, 'The prediction is team_a, draw or team_b.');
  if (predictionsOf(state, person.id).some((prediction) => prediction.match === match)) {
    return refuse(422, 'You have already submitted a prediction for this match.');
  }
  const now = Date.now();
  // The status alone is not enough, since it stays active for 5 seconds after the start. With a
  // start at 12:00:00, a request at 12:00:03 still finds an active match and is refused by its
  // time.
  if (hasEnded || now >= match.startsAt || statusOf(match, now) !== 'active') {
    return refuse(422, 'Predictions for this match are closed.');
  }
  predict(state, person, match, choice);
  return ok({});
};

/**
 * {match, result} ends a match, {match, draw: true} draws its winner, and {finalDraw: true} runs the
 * final draw; both may have a `winner`, by the phone number of a user. {ended: true} ends it all.
 */
const changeChallenge: Handler = ({ body }, state) => {
  const challenge = challengeOf(state);
  const now = Date.now();
  const winner = body.winner ? findByPhone(state, String(body.winner)) : undefined;
  if (body.winner && !winner) return refuse(404, 'Nobody has this phone number.');
  // Only a real boolean counts, so `false` opens the challenge again and a missing value leaves it
  // as it is.
  if (typeof body.ended === 'boolean') challenge.hasEnded = body.ended;
  if (body.finalDraw) challenge.finalDraw = { startedAt: now, winnerId: winner?.id };

  if (body.result || body.draw) {
    const match = challenge.matches.find(({ no }) => no === (body.match ?? CLOSES_NEXT));
    if (!match) return refuse(404, 'There is no such match.');
    // Each match has a result from the beginning, so a missing or unknown one here keeps that.
    if (CHOICES.includes(body.result as Choice)) match.result = body.result as Choice;
    // A start that lies ahead moves to now, which closes predictions; an earlier one stays.
    match.startsAt = Math.min(match.startsAt, now);
    if (!isDecided(match, now)) match.resultAt = now;
    // Without `draw`, at least a minute remains before the draw: with `drawnAt` at 10:03:00, a
    // request at 10:02:30 moves it to 10:03:30.
    match.drawnAt = body.draw ? now : Math.max(match.drawnAt, now + REVEAL_TIME);
    // This overwrites an earlier choice, so a request without `winner` clears it.
    match.winnerId = winner?.id;
  }
  return ok({});
};

/**
 * Handlers under `forSignedIn` receive a `person`; those under `forEverybody` have to look for one
 * and cope with none.
 */
export const footballRoutes: Routes = {
  forEverybody: {
    'GET /football-challenge': readCampaign,
    'GET /football-challenge/matches': listMatches,
    'GET /football-challenge/winners': listWinners,
    'GET /football-challenge/rules': () => ok({ rules }),
    'GET /football-challenge/final-draw': (request, state) =>
      ok(describeFinalDraw(state, signedInPerson(request, state)?.id)),
  },
  forSignedIn: {
    'GET /football-challenge/my-predictions': listMyPredictions,
    'POST /football-challenge/matches/{id}/predict': predictMatch,
  },
  control: { 'POST /football': changeChallenge },
};
