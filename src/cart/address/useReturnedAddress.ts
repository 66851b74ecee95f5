import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { forgetSelectedAddress, readSelectedAddress } from '@/addresses/selectedAddress';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { SavedAddress } from '@/core/records/savedAddress';

/**
 * Hands over the address that the customer has chosen on another screen for this checkout, once,
 * when the checkout's screen is in front again.
 */
export function useReturnedAddress(onReturn: (address: SavedAddress) => void) {
  const focused = useIsFocused();
  const handOver = useEffectEvent(onReturn);
  useEffect(() => {
    if (!focused) return;
    let inFront = true;
    void readSelectedAddress()
      .then((address) => {
        if (!inFront || !normalizePositiveId(address?.id)) return;
        handOver(address!);
        return forgetSelectedAddress();
      })
      // A text that says nothing waits until another takes its place.
      .catch(() => undefined);
    return () => {
      inFront = false;
    };
  }, [focused]);
}
