import { useEffect, useRef, useState } from 'react';

import { useUserKey } from '@/core/session/userKey';
import { keyValueStore } from '@/platform/keyValueStore';

import type { TierKey } from './tiers';

export interface TierUpgrade {
  from: string;
  to: TierKey;
}

const LAST_TIER_ENTRY = 'zez_last_tier';

/**
 * Tells when the user's tier changes to silver or gold. The first tier that is known of a user in
 * a run is only recorded. Without a known tier, nothing happens.
 */
export function useTierUpgrade(tier: TierKey | null) {
  const userKey = useUserKey();
  const [notice, setNotice] = useState<{ userKey: string | null; upgrade: TierUpgrade }>();
  const checkedUser = useRef<string | null>(null);

  useEffect(() => {
    if (!tier) return;
    const first = checkedUser.current !== userKey;
    checkedUser.current = userKey;
    exchangeLastTier(tier).then((from) => {
      if (first || !from || from === tier || tier === 'basic') return;
      setNotice({ userKey, upgrade: { from, to: tier } });
    });
  }, [userKey, tier]);

  return {
    tierUpgrade: notice && notice.userKey === userKey ? notice.upgrade : null,
    dismissTierUpgrade: () => setNotice(undefined),
  };
}

/** Stores the tier and gives the one that was stored before. */
async function exchangeLastTier(tier: TierKey) {
  try {
    const last = await keyValueStore.get(LAST_TIER_ENTRY);
    await keyValueStore.set(LAST_TIER_ENTRY, tier);
    return last;
  } catch {
    return null;
  }
}
