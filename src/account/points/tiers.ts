import { config, ZEZ_COLORS } from '@/kit/theme';

export type TierKey = 'basic' | 'silver' | 'gold';

export interface PointsTier {
  /** The balance that it begins at. */
  min: number;
  label: string;
  color: string;
  gradient: readonly [string, string];
  /** For texts and icons on the gradient: white can't be read on silver and gold. */
  ink: string;
  /** Behind a button on the gradient. */
  pane: string;
  icon: string;
}

/** From the lowest to the highest. */
export const TIERS: Record<TierKey, PointsTier> = {
  basic: {
    min: 0,
    label: 'Basic',
    color: config.colors.placeholder,
    gradient: [config.colors.placeholder, '#4B5563'],
    ink: ZEZ_COLORS.card,
    pane: 'rgba(17, 24, 39, 0.2)',
    icon: 'solar:shield-minimalistic-linear',
  },
  silver: {
    min: 3000,
    label: 'Silver',
    color: config.colors.slate,
    gradient: ['#CBD5E1', config.colors.slate],
    ink: '#1F2937',
    pane: config.colors.glassRim,
    icon: 'solar:shield-star-linear',
  },
  gold: {
    min: 10000,
    label: 'Gold',
    color: config.colors.amber,
    gradient: ['#FCD34D', config.colors.amber],
    ink: '#5B2A06',
    pane: config.colors.glassRim,
    icon: 'solar:crown-star-bold',
  },
};

/** Points for each whole 1,000 IQD of an order. */
export const EARN_RATES: Record<TierKey, number> = { basic: 10, silver: 15, gold: 20 };

/** Points for the first order of an invited friend. */
export const REFERRAL_BONUS = 1000;

const NEXT_TIERS: Record<TierKey, TierKey | null> = { basic: 'silver', silver: 'gold', gold: null };

/** The tier that a balance reaches, and how far it is from the next one. */
export function tierStanding(points: number) {
  const tier = tierAt(points);
  const tierInfo = TIERS[tier];
  const nextTier = NEXT_TIERS[tier];
  const nextTierInfo = nextTier && TIERS[nextTier];
  const climbed = Math.max(0, points - tierInfo.min);
  return {
    tier,
    tierInfo,
    nextTier,
    nextTierInfo,
    /** The share of the way from this tier to the next. */
    progress: nextTierInfo ? climbed / (nextTierInfo.min - tierInfo.min) : 1,
    pointsToNext: nextTierInfo ? nextTierInfo.min - points : 0,
  };
}

function tierAt(points: number): TierKey {
  if (points >= TIERS.gold.min) return 'gold';
  return points >= TIERS.silver.min ? 'silver' : 'basic';
}
