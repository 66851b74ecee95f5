import { awardPoints } from '../account/points';
import { SILVER_CUSTOMER, GOLD_CUSTOMER } from '../data/ids';
import { createChance } from '../random';
import type { Person } from '../records';
import { keep, type State } from '../state';
import {
  type Choice,
  CHOICES,
  createTournament,
  isDecided,
  type Match,
  REVEAL_TIME,
} from './tournament';

export const REWARD = 50_000;

interface Prediction {
  id: number;
  personId: number;
  match: Match;
  choice: Choice;
  at: number;
}

interface Challenge {
  matches: Match[];
  predictions: Prediction[];
  hasEnded: boolean;
  /** When the final draw began, and which of the app's users wins it; otherwise one of the crowd. */
  finalDraw?: { startedAt: number; winnerId?: number };
  /** Matches whose prize has been paid. */
  paid: Set<Match>;
}

export const challengeOf = keep((state): Challenge => {
  const matches = createTournament(state.startedAt);
  return {
    matches,
    predictions: [
      // Seven right ones: one ticket for the final draw, and one short of the next.
      ...samplePredictions(SILVER_CUSTOMER, matches.slice(76, 90), 7),
      ...samplePredictions(GOLD_CUSTOMER, matches.slice(38, 92), 31),
    ].map((prediction, index) => ({ ...prediction, id: index + 1 })),
    hasEnded: false,
    paid: new Set(),
  };
});

function samplePredictions(personId: number, matches: Match[], right: number) {
  const chance = createChance(`predictions ${personId}`);
  const played = matches.filter((match) => !match.isCancelled);
  return played.map((match, index) => {
    const wrong = CHOICES.find((choice) => choice !== match.result)!;
    // Spread evenly over all of them.
    const isRight = (index * right) % played.length < right;
    const choice = isRight ? match.result : wrong;
    return { personId, match, choice, at: match.startsAt - chance.between(1, 300) * 60_000 };
  });
}

export const predictionsOf = (state: State, personId?: number) =>
  challengeOf(state).predictions.filter((prediction) => prediction.personId === personId);

export const isRight = ({ match, choice }: Prediction, now: number) =>
  isDecided(match, now) ? match.result === choice : null;

export function predict(state: State, person: Person, match: Match, choice: Choice) {
  const { predictions } = challengeOf(state);
  predictions.push({
    id: predictions.length + 1,
    personId: person.id,
    match,
    choice,
    at: Date.now(),
  });
}

/** Pays the prizes of the draws whose reveal is over. */
export function payPrizes(state: State) {
  const { matches, paid } = challengeOf(state);
  for (const match of matches) {
    const winner = state.people.find(({ id }) => id === match.winnerId);
    if (!winner || paid.has(match) || Date.now() < match.drawnAt + REVEAL_TIME) continue;
    paid.add(match);
    awardPoints(winner, REWARD, `World Football Challenge, match ${match.no}`);
  }
}
