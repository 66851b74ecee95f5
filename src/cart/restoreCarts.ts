import { useCartStore } from './useCartStore';
import { useMultiBusinessCartStore } from './useMultiBusinessCartStore';

/** Brings back what both carts held in the last run of the app. */
export const restoreCarts = () =>
  Promise.all([
    useCartStore.getState().loadCart(),
    useMultiBusinessCartStore.getState().loadCart(),
  ]);
