import { useEffect } from 'react';
import { create } from 'zustand';

const useOpenCheckouts = create(() => 0);

/** Says that a checkout is open. Nothing may cover it: its order could go out unseen. */
export function useCheckoutMark(open: boolean) {
  useEffect(() => {
    if (!open) return;
    useOpenCheckouts.setState((count) => count + 1, true);
    return () => useOpenCheckouts.setState((count) => count - 1, true);
  }, [open]);
}

export const useIsCheckoutOpen = () => useOpenCheckouts((count) => count > 0);
