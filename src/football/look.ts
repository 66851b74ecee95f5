import { ZEZ_COLORS } from '@/kit/theme';

/** Colours that only the challenge has: a stadium at night, and gold for what can be won. */
export const ARENA = {
  night: '#1B1142',
  grass: '#0B5A43',
  gold: '#FCD34D',
  paleGold: '#FDE68A',
  /** For words on pale gold. */
  brown: '#78350F',
  amber: '#FEF3C7',
  /** On the dark grounds. */
  white: ZEZ_COLORS.card,
  lilac: '#E4DCFB',
  glass: 'rgba(255, 255, 255, 0.14)',
  glassEdge: 'rgba(255, 255, 255, 0.26)',
  slate: '#475569',
} as const;

export const PURPLE_GRADIENT = `linear-gradient(160deg, ${ZEZ_COLORS.deepPurple}, ${ZEZ_COLORS.purple})`;
