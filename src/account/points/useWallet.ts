import { queryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';

import { fetchTransactions, fetchWalletSummary, type WalletSummary } from './walletApi';

export const walletKey = (userKey: string | null) => ['zez-wallet', userKey];
export const walletQuery = (userKey: string | null) =>
  queryOptions({ queryKey: walletKey(userKey), queryFn: fetchWallet, enabled: !!userKey });
export const historyKey = (userKey: string | null) => ['zez-wallet', userKey, 'history'];

export interface Wallet {
  summary: WalletSummary;
  /** The balance with what was earned on the device since the last load. */
  points: number;
  referralCode: string;
  referralCount: number;
}

/** Whether the balance is there. A guest's is: 0. */
type BalanceState = 'known' | 'loading' | 'missing';

/** The signed-in user's points and their history: what arrived last, whatever fails later. */
export function useWallet() {
  const { loading: sessionLoading } = useAuth();
  const userKey = useUserKey();
  const [reloading, setReloading] = useState(false);

  const {
    data: wallet,
    isFetched: walletAsked,
    refetch: refetchWallet,
  } = useQuery({
    ...walletQuery(userKey),
    refetchOnWindowFocus: false,
  });
  const {
    data: transactions,
    isFetched: historyAsked,
    refetch: refetchHistory,
  } = useQuery({
    queryKey: historyKey(userKey),
    queryFn: fetchTransactions,
    enabled: !!userKey && walletAsked,
    refetchOnWindowFocus: false,
  });

  /** Never rejects. A call during a load adds no requests. */
  async function refresh({ silent = false } = {}) {
    if (!userKey) return;
    if (!silent) setReloading(true);
    await refetchWallet({ cancelRefetch: false });
    await refetchHistory({ cancelRefetch: false });
    setReloading(false);
  }

  const loading = sessionLoading || reloading || (!!userKey && !historyAsked);
  const walletLoading = sessionLoading || reloading || !walletAsked;
  const isGuest = !userKey && !sessionLoading;
  const balance: BalanceState = wallet || isGuest ? 'known' : walletLoading ? 'loading' : 'missing';
  return {
    wallet,
    balance,
    transactions,
    refresh,
    loading,
    /** Something of this user never arrived. */
    incomplete: !!userKey && !loading && !(wallet && transactions),
  };
}

async function fetchWallet(): Promise<Wallet> {
  const summary = await fetchWalletSummary();
  // The server's summary carries no referral code and no count of friends.
  return { summary, points: summary.total_points, referralCode: '', referralCount: 0 };
}
