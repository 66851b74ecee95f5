import { firstText, readRecord, readWord, valueAt } from '@/core/api/values';
import type { Localized } from '@/core/records/localized';
import { readTranslated } from '@/core/records/readTranslated';
import type { ServerRecord } from '@/core/records/serverRecord';

/** A customer's review as the owner of the business sees it. Texts are "" where nothing is said. */
export interface OwnerReview {
  id: string;
  /** 0 to 5 stars. */
  rating: number;
  comment: string;
  /** What the review is about. */
  service: Localized;
  author: string;
  status: ReviewStatus;
  /** What Ziruzi remarks on it. */
  moderation_note: string;
  created_at: string;
}

/** Ziruzi reads each review before customers see it. */
export const REVIEW_STATUSES = ['pending', 'approved', 'rejected'] as const;
export type ReviewStatus = (typeof REVIEW_STATUSES)[number];

/** The server calls some fields by a second name. */
export function readOwnerReview(review: ServerRecord): OwnerReview {
  const textOf = (name: string) => firstText(review[name], review[`reviews_${name}`]);
  const status = textOf('status');
  return {
    id: readWord(review.id, review.reviews_id),
    rating: Number(readWord(review.rating, review.reviews_rating, review.rate)) || 0,
    comment: textOf('comment'),
    service: readTranslated(readRecord(review.service), 'name'),
    author: firstText(valueAt(review, 'user.name'), review.user_name, review.name),
    status: REVIEW_STATUSES.find((one) => one === status) ?? 'pending',
    moderation_note: textOf('moderation_note'),
    created_at: textOf('created_at'),
  };
}
