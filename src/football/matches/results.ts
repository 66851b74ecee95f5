import type { TextLookup } from '@/i18n/i18n';

import type { Pick } from '../prediction';
import type { FootballMatch } from './matchRecord';

export type ResultTone = 'correct' | 'incorrect' | 'neutral';

/** The registered result, in words that are the same in every language. */
export function resultOptionInfo({ result, teams }: FootballMatch) {
  if (result === 'draw') return { label: 'Draw', flag: '🏆' };
  if (result !== 'team_a' && result !== 'team_b') return { label: '-', flag: '🏁' };
  const { name, placeholder, flag } = teams[result];
  return { label: name || placeholder || (result === 'team_a' ? 'Team A' : 'Team B'), flag };
}

/** What somebody predicted, as the user calls it. */
export function predictionLabelForMatch(match: FootballMatch, choice: string, text: TextLookup) {
  if (choice === 'draw') return text('footballChallenge.draw');
  return choice === 'team_a' || choice === 'team_b'
    ? teamName(match, choice, text)
    : labelize(choice);
}

/** While nobody knows which team it is, the server says where it comes from. */
export function teamName({ teams }: FootballMatch, side: 'team_a' | 'team_b', text: TextLookup) {
  const { name, placeholder } = teams[side];
  const unknown = side === 'team_a' ? 'footballChallenge.teamA' : 'footballChallenge.teamB';
  return name || placeholder || text(unknown);
}

/** The server's verdict counts. Until it comes, the result tells. */
export function resultToneForPrediction({ result }: FootballMatch, pick: Pick | null): ResultTone {
  if (!pick) return 'neutral';
  const { choice, isCorrect } = pick;
  if (isCorrect === null && !(choice && result)) return 'neutral';
  return (isCorrect ?? choice === result) ? 'correct' : 'incorrect';
}

/** "draw_done_no_winner" shows as "Draw Done No Winner". */
export const labelize = (value: string) =>
  (value || '-').replace(/_/g, ' ').replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
