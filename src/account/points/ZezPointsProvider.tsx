import { createContext, useContext, useState, type ReactNode } from 'react';

import { REFERRAL_BONUS, TIERS, tierStanding } from './tiers';
import { useEarning } from './useEarning';
import { useTierUpgrade } from './useTierUpgrade';
import { useWallet } from './useWallet';
import type { PointsTransaction } from './walletApi';

type PointsValue = ReturnType<typeof usePointsValue>;

const PointsContext = createContext<PointsValue | null>(null);

/** The signed-in user's Zez points for the whole app. Somebody else sees 0 until theirs arrive. */
export function ZezPointsProvider({ children }: { children: ReactNode }) {
  return <PointsContext value={usePointsValue()}>{children}</PointsContext>;
}

export function useZezPoints() {
  const value = useContext(PointsContext);
  if (!value) throw new Error('useZezPoints must be inside ZezPointsProvider');
  return value;
}

const NO_TRANSACTIONS: PointsTransaction[] = [];

function usePointsValue() {
  const {
    wallet,
    balance,
    transactions = NO_TRANSACTIONS,
    refresh,
    loading,
    incomplete,
  } = useWallet();
  const points = wallet?.points ?? 0;
  const standing = tierStanding(points);
  const upgrade = useTierUpgrade(wallet ? standing.tier : null);
  const earning = useEarning(standing.tier, refresh);
  const [apiConnected, setApiConnected] = useState(false);
  if (wallet && !apiConnected) setApiConnected(true);

  return {
    /** Whether the points and the tier are the user's. Draw them through `WhenKnown`. */
    balance,
    points,
    ...standing,
    walletBalance: wallet?.summary.total_points ?? 0,
    walletSummary: wallet?.summary ?? null,
    transactions,
    referralCode: wallet?.referralCode ?? '',
    referralCount: wallet?.referralCount ?? 0,
    REFERRAL_BONUS,
    TIERS,
    ...upgrade,
    ...earning,
    /** True from the first balance that arrived in this run. */
    apiConnected,
    loading,
    incomplete,
    refreshZezPoints: refresh,
    fetchWallet: refresh,
    refreshWallet: refresh,
  };
}
