import { toInstant } from '@/core/records/instant';
import type { Pill } from '@/kit/Pill';

import type { ReviewStatus } from './ownerReview';

export const STATUS_TONES = {
  pending: 'warning',
  approved: 'brand',
  rejected: 'danger',
} as const satisfies Record<ReviewStatus, Parameters<typeof Pill>[0]['tone']>;

/** Such as "Mar 5, 2026", in every language. */
export function formatReviewDate(value: string) {
  const instant = toInstant(value);
  return instant === null ? '-' : dayFormat.format(instant);
}

const dayFormat = new Intl.DateTimeFormat('en-US', {
  month: 'short',
  day: 'numeric',
  year: 'numeric',
});
