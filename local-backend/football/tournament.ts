import { createChance } from '../random';
import { groups, type Team } from './teams';

export type Choice = 'team_a' | 'draw' | 'team_b';
export const CHOICES: Choice[] = ['team_a', 'draw', 'team_b'];

/** Who plays: a team, or whoever comes out of an earlier match. */
type Side = Team | { of: Match; as: 'Winner' | 'Loser' };

export interface Match {
  id: number;
  no: number;
  stage: string;
  group?: string;
  sides: [Side, Side];
  startsAt: number;
  /** What nobody knows before `resultAt`. */
  result: Choice;
  resultAt: number;
  /** When the reveal of its prize draw begins. */
  drawnAt: number;
  isCancelled?: boolean;
  /** How many of the crowd predicted what. */
  crowd: Record<Choice, number>;
  /** Who wins the draw: one of the app's users, or one of the crowd. */
  winnerId?: number;
  hasNoWinner?: boolean;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const HALF_HOUR = 30 * MINUTE;

/** The matches of the present moment: all before them are over, all after them lie ahead. */
export const DRAWN_NEXT = 91;
const PLAYED_NOW = 92;
export const CLOSES_NEXT = 93;

const LIKELY_RESULTS = ['team_a', 'team_a', 'draw', 'team_b', 'team_b'] as const;
const KNOCKOUT = ['Round of 32', 'Round of 16', 'Quarter-final', 'Semi-final'];

/** A tournament of 104 matches that has come to its round of sixteen. */
export function createTournament(startedAt: number): Match[] {
  const chance = createChance('tournament');
  const matches: Match[] = [];

  function play(stage: string, sides: [Side, Side], group?: string) {
    const no = matches.length + 1;
    const count = () => Math.round(chance.between(1500, 24_000));
    const match: Match = {
      id: 7000 + no,
      no,
      stage,
      group,
      sides,
      ...timesOf(no, startedAt),
      result: chance.pick(LIKELY_RESULTS),
      crowd: { team_a: count(), draw: count(), team_b: count() },
    };
    matches.push(match);
    return match;
  }

  for (const [[a, b], [c, d]] of ROUNDS) {
    for (const { code, teams } of groups) {
      play('Group stage', [teams[a]!, teams[b]!], code);
      play('Group stage', [teams[c]!, teams[d]!], code);
    }
  }

  let left: Side[] = qualified(matches);
  for (const stage of KNOCKOUT) {
    const round: Match[] = [];
    for (let i = 0; i < left.length / 2; i += 1) {
      round.push(play(stage, [left[i]!, left[left.length - 1 - i]!]));
    }
    left = round.map((of) => ({ of, as: 'Winner' }));
    if (round.length === 2) play('Third place', [loserOf(round[0]!), loserOf(round[1]!)]);
  }
  play('Final', [left[0]!, left[1]!]);

  matches[29]!.isCancelled = true;
  matches[89]!.hasNoWinner = true;
  return matches;
}

const ROUNDS = [
  [
    [0, 1],
    [2, 3],
  ],
  [
    [0, 2],
    [1, 3],
  ],
  [
    [0, 3],
    [1, 2],
  ],
] as const;

const loserOf = (of: Match): Side => ({ of, as: 'Loser' });

/** The first two of each group and the eight best of the others. */
function qualified(played: Match[]): Team[] {
  const tables = groups.map(({ teams }) =>
    [...teams].sort((one, other) => pointsOf(other, played) - pointsOf(one, played)),
  );
  const thirds = tables.map((table) => table[2]!);
  thirds.sort((one, other) => pointsOf(other, played) - pointsOf(one, played));
  return [
    ...tables.map((table) => table[0]!),
    ...thirds.slice(0, 8),
    ...tables.map((table) => table[1]!),
  ];
}

const pointsOf = (team: Team, played: Match[]) =>
  played.reduce((points, { sides, result }) => {
    const side = sides.indexOf(team);
    if (side < 0) return points;
    if (result === 'draw') return points + 1;
    return points + (result === CHOICES[side * 2] ? 3 : 0);
  }, 0);

/**
 * The next match to close is over within minutes, so that somebody who tries it out sees it all. No
 * other draw begins meanwhile: it would cover the match until that has closed.
 */
function timesOf(no: number, now: number) {
  const halfHour = (time: number) => Math.round(time / HALF_HOUR) * HALF_HOUR;
  if (no === DRAWN_NEXT) {
    return { startsAt: halfHour(now - 3 * HOUR), resultAt: now - HOUR, drawnAt: now + HOUR };
  }
  if (no === PLAYED_NOW) {
    const startsAt = Math.floor(now / MINUTE) * MINUTE - 40 * MINUTE;
    return { startsAt, resultAt: startsAt + 2 * HOUR, drawnAt: startsAt + 2.5 * HOUR };
  }
  if (no === CLOSES_NEXT) {
    const startsAt = Math.ceil(now / MINUTE) * MINUTE + MINUTE;
    return { startsAt, resultAt: startsAt + MINUTE, drawnAt: startsAt + 2 * MINUTE };
  }
  const hours = no < DRAWN_NEXT ? (no - DRAWN_NEXT) * 5 - 3 : 3 + (no - CLOSES_NEXT - 1) * 12;
  const startsAt = halfHour(now + hours * HOUR);
  return { startsAt, resultAt: startsAt + 2 * HOUR, drawnAt: startsAt + 2.5 * HOUR };
}

/** Predictions open so long before the kick-off. */
const OPEN_FOR = 16 * HOUR;
/** The server takes its time to mark a match as closed; what counts is the lock. */
const MARKED_AFTER = 5 * SECOND;
export const REVEAL_TIME = MINUTE;

export type Status =
  | 'scheduled'
  | 'active'
  | 'locked'
  | 'finished'
  | 'draw_done'
  | 'draw_done_no_winner'
  | 'cancelled';

export function statusOf(match: Match, now: number): Status {
  const { startsAt, resultAt, drawnAt, hasNoWinner, isCancelled } = match;
  if (isCancelled) return 'cancelled';
  if (now >= drawnAt) return hasNoWinner ? 'draw_done_no_winner' : 'draw_done';
  if (now >= resultAt) return 'finished';
  if (now >= startsAt + MARKED_AFTER) return 'locked';
  return now >= startsAt - OPEN_FOR ? 'active' : 'scheduled';
}

export const isDecided = (match: Match, now: number) => !match.isCancelled && now >= match.resultAt;

/** The team on a side, or what is known of it until the match before is over. */
export function teamOf(side: Side, now: number): Team | string {
  if (!('of' in side)) return side;
  const { of, as } = side;
  if (!isDecided(of, now)) return `${as} of match ${of.no}`;
  // After a draw, penalties have decided for the first team.
  const won = of.result === 'team_b' ? 1 : 0;
  return teamOf(of.sides[as === 'Winner' ? won : 1 - won]!, now);
}
