import { normalizeDigits } from '@/i18n/digits';

/** The digits of what was typed, on whichever keyboard. */
export const keepDigits = (typed: string) => normalizeDigits(typed).replace(/\D/g, '');
