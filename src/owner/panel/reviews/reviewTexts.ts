/*
 * Gives reviews the colour of their status and the text of their date, for cards and table alike.
 */
import { toInstant } from '@/core/records/instant';
import { formatAmericanDay } from '@/i18n/dates';
import type { Pill } from '@/kit/Pill';

import type { ReviewStatus } from './ownerReview';

/**
 * The "satisfies" check makes a status without a tone, or a tone that Pill doesn't know, a type
 * error.
 */
export const STATUS_TONES = {
  pending: 'warning',
  approved: 'brand',
  rejected: 'danger',
} as const satisfies Record<ReviewStatus, Parameters<typeof Pill>[0]['tone']>;

/**
 * Where no day comes out, "-" stands in.
 */
export const formatReviewDate = (value: string) => formatAmericanDay(toInstant(value)) || '-';
