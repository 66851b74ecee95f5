/*
 * Changes the cached wallet and history directly, so that points earned or spent show before the
 * server's figures come. The cache keys hold the current user's key, so a change lands in that
 * user's data.
 */
import { useQueryClient } from '@tanstack/react-query';

import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { EARN_RATES, REFERRAL_BONUS, type TierKey } from './tiers';
import { historyKey, walletKey, type Wallet } from './useWallet';
import { reportEarning, sendReferralCode, type PointsTransaction } from './walletApi';

/** Points that show at once. The next load replaces them with the server's figures. */
export function useEarning(tier: TierKey, reload: () => Promise<void>) {
  const client = useQueryClient();
  const userKey = useUserKey();

  // An updater that gets no data returns undefined, which leaves the cache as it was: points are
  // never added to a wallet that hasn't loaded. Wallet and history are checked apart.
  function addPoints(points: number, type: 'earn' | 'referral', description: string) {
    const friends = type === 'referral' ? 1 : 0;
    const row = { id: Date.now(), type, points, description, date: today() };
    client.setQueryData<Wallet>(
      walletKey(userKey),
      (wallet) =>
        wallet && {
          ...wallet,
          points: wallet.points + points,
          referralCount: wallet.referralCount + friends,
        },
    );
    client.setQueryData<PointsTransaction[]>(historyKey(userKey), (rows) => rows && [row, ...rows]);
  }

  return {
    /** What an order took can't be spent again, even while the wallet can't be loaded. */
    spendPoints(spent: number) {
      client.setQueryData<Wallet>(
        walletKey(userKey),
        (wallet) => wallet && { ...wallet, points: Math.max(0, wallet.points - spent) },
      );
    },

    /** Gives the points that an order earns. */
    async earnPoints(
      amount_iqd: number,
      description = '',
      business_id: Id | null = null,
      order_id: Id | null = null,
    ) {
      // Only whole thousands count: 12,750 IQD on silver give 12 * 15 = 180 points, and 999 IQD
      // give none, so nothing is reported.
      const points = Math.floor(amount_iqd / 1000) * EARN_RATES[tier];
      if (points <= 0) return 0;
      addPoints(points, 'earn', description);
      await reportEarning({ amount_iqd, description, business_id, order_id }).catch(
        () => undefined,
      );
      return points;
    },

    async applyReferralCode(code: string) {
      const result = await sendReferralCode(code);
      // Nothing is added locally here; the reload brings what the code changed.
      if (result.success) await reload();
      return result;
    },

    earnReferralBonus(name = '') {
      const description = name ? `Referral: ${name}'s first order` : 'Referral bonus';
      addPoints(REFERRAL_BONUS, 'referral', description);
      return REFERRAL_BONUS;
    },
  };
}

const today = () => new Date().toISOString().slice(0, 10);
