import { formatNumber } from '@/i18n/numbers';
import type { TextLookup } from '@/i18n/i18n';

import { fillIn } from './wording';

/** The prize of a match, where the server names no other. A point is worth a dinar. */
export const REWARD_POINTS = 50_000;

export const rewardPointsText = (text: TextLookup, points: number) =>
  fillIn(text('footballChallenge.rewardValuePrimary'), formatNumber(points));

export const rewardIqdText = (text: TextLookup, points: number) =>
  fillIn(text('footballChallenge.rewardValueIqd'), formatNumber(points));

export const rewardFullText = (text: TextLookup, points: number) =>
  `${rewardPointsText(text, points)} ${rewardIqdText(text, points)}`;

export const rewardSubtitleText = (text: TextLookup, points: number) =>
  fillIn(text('footballChallenge.rewardValueSubtitle'), formatNumber(points));
