/*
 * Turns the raw dates and state codes of the records into the words and colours that the cards and
 * the details sheet share. Input it can't place gets a plain fallback rather than an error.
 */
import { toInstant } from '@/core/records/instant';
import { formatDay } from '@/i18n/dates';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** Such as "05 Mar 2026"; "-" for what is no date. */
export const formatDate = (value: unknown) => formatDay(toInstant(value)) || '-';

export const formatPeriod = ({ from, to }: { from: string; to: string }) =>
  `${formatDate(from)} - ${formatDate(to)}`;

/** The codes of the server, such as "pending_approval", in words. */
export const formatStatus = (status: string) =>
  (status || 'draft').replace(/_/g, ' ').replace(/\b[a-z0-9]/gi, (letter) => letter.toUpperCase());

/**
 * Spread straight into Pill, so these names have to match its props.
 */
export interface StatusTone {
  color: string;
  background: string;
}

const NEUTRAL: StatusTone = { background: config.colors.grey, color: config.colors.fieldText };

/**
 * Keyed by the server's own codes, not by the words of formatStatus. The match is exact: "draft",
 * "on_hold" and "PAID" all get the neutral tone.
 */
const TONES = new Map<string, StatusTone>([
  ['paid', { background: ZEZ_COLORS.softPurple, color: ZEZ_COLORS.deepPurple }],
  ['approved', { background: ZEZ_COLORS.softPurple, color: '#1D4ED8' }],
  ['cancelled', { background: '#FEE2E2', color: config.colors.dangerInk }],
  ['pending_approval', { background: config.colors.amberSoft, color: '#92400E' }],
]);

export const getStatusTone = (status: string) => TONES.get(status) ?? NEUTRAL;
