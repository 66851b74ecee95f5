import { queryOptions } from '@tanstack/react-query';

import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';
import { idPath } from '@/core/api/idPath';
import {
  extractApiList,
  firstText,
  isRecord,
  readEach,
  readId,
  readRecord,
  toAmount,
} from '@/core/api/values';
import { toInstant } from '@/core/records/instant';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { MessageKey, TextLookup } from '@/i18n/i18n';
import { formatNumber } from '@/i18n/numbers';

/** What all published reviews of a business come to. */
export interface ReviewSummary {
  reviews_rating_avg: number;
  reviews_count: number;
  /** How many gave each number of stars, the most stars first. */
  distribution: { stars: number; count: number }[];
}

export interface PublicReview {
  id?: Id;
  /** "" for somebody who doesn't say who they are. */
  author: string;
  /** 0 for a review of words alone. */
  rating: number;
  comment: string;
  /** When it was published; null when nobody knows. */
  publishedAt: number | null;
}

export interface ReviewSubmission {
  /** 1 to 5; null for words alone. */
  rating: number | null;
  comment: string;
}

const SHOWN_REVIEWS = 10;
export const LONGEST_COMMENT = 2000;

export const reviewSummaryQuery = (businessId: string) =>
  queryOptions({
    queryKey: ['reviews', businessId, 'summary'],
    queryFn: async ({ signal }) => {
      const path = idPath`/main/business/${businessId}/reviews/summary`;
      const reply = await getJson(path, undefined, { auth: false, signal });
      const summary = isRecord(reply) ? (reply.data ?? reply) : null;
      if (!isRecord(summary)) throw new BackendError(`No summary from ${path}`);
      return readReviewSummary(summary);
    },
  });

/** The first published reviews of a business. */
export const reviewsQuery = (businessId: string) =>
  queryOptions({
    queryKey: ['reviews', businessId, 'list'],
    queryFn: async ({ signal }) => {
      const path = idPath`/main/business/${businessId}/reviews`;
      const page = { page: 1, per_page: SHOWN_REVIEWS };
      const reply = await getJson(path, page, { auth: false, signal });
      return readEach(extractApiList(reply), readReview);
    },
  });

/** The server takes one from each person. So whoever has to send theirs again hears that it's there. */
export const submitReview = async (by: Sender, businessId: string, review: ReviewSubmission) =>
  by.post(idPath`/main/business/${businessId}/reviews`, review, {
    ifLost: 'sendAgain',
    doneStatus: 409,
  });

/** What to tell somebody whose review the server has refused. */
export function explainRefusedReview(error: unknown): MessageKey {
  const answer = answerOf(error);
  if (!answer) return 'common.mayHaveArrived';
  const { status } = answer;
  if (status === 409) return 'reviews.alreadySubmitted';
  return status === 403 ? 'reviews.notAuthorized' : 'reviews.submitError';
}

/** Such as "26 reviews". */
export const countReviews = (text: TextLookup, count: number) =>
  count === 1
    ? text('reviews.oneReview')
    : text('reviews.totalReviews', undefined, { count: formatNumber(count) });

const readReviewSummary = (summary: ServerRecord): ReviewSummary => ({
  reviews_rating_avg: toAmount(summary.reviews_rating_avg),
  reviews_count: toAmount(summary.reviews_count),
  distribution: Object.entries(readRecord(summary.distribution))
    .map(([stars, count]) => ({ stars: Number(stars), count: toAmount(count) }))
    .sort((one, other) => other.stars - one.stars),
});

function readReview(review: ServerRecord): PublicReview {
  const { first_name, name } = readRecord(review.user);
  return {
    id: readId(review.id),
    author: firstText(first_name, name),
    rating: toAmount(review.rating),
    comment: firstText(review.comment),
    publishedAt: toInstant(review.published_at),
  };
}
