import type { ReactNode } from 'react';

export type TierKey = 'basic' | 'silver' | 'gold';

export function ZezPointsProvider({ children }: { children: ReactNode }) {
  return children;
}

export function useZezPoints() {
  return {
    points: 0,
    tier: 'basic' as TierKey,
    tierInfo: {
      min: 0,
      label: 'Basic',
      color: '#6B7280',
      gradient: ['#9CA3AF', '#6B7280'] as const,
      icon: 'solar:shield-minimalistic-linear',
    },
    nextTier: 'silver' as TierKey | null,
    progress: 0,
    pointsToNext: 3000,
    refreshZezPoints: async (_options?: { silent?: boolean }) => {},
  };
}
