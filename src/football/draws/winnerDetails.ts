import type { TextLookup } from '@/i18n/i18n';

import { rewardFullText } from '../rewards';
import { keepInOrder } from '../wording';
import type { MatchWinner } from './matchDraw';

interface Winner {
  userId: string;
  phone: string;
}

/** Some winners have only a number. */
export const nameOfWinner = ({ name, userId }: MatchWinner, text: TextLookup) =>
  name ||
  (userId
    ? `${text('footballChallenge.winner')} ${keepInOrder(`#${userId}`)}`
    : text('footballChallenge.winnerPending'));

/** What is known of a winner beside the name. A phone number keeps its order in every language. */
export const winnerDetails = ({ userId, phone }: Winner, text: TextLookup) => [
  ...(userId ? [`${text('footballChallenge.userId')}: ${userId}`] : []),
  ...(phone ? [`${text('footballChallenge.phone')}: ${keepInOrder(phone)}`] : []),
];

/** What the winner of a match gets, and under which number it was paid. */
export const rewardDetails = ({ points, transactionId }: MatchWinner, text: TextLookup) => [
  `${text('footballChallenge.reward')}: ${rewardFullText(text, points)}`,
  ...(transactionId
    ? [`${text('footballChallenge.transaction')} ${keepInOrder(`#${transactionId}`)}`]
    : []),
];
