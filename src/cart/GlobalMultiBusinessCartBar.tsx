import type { CartBarProps } from '@/core/chrome/cartBars';

/** Leads back to the basket that spans several businesses while it holds something. */
export function GlobalMultiBusinessCartBar(_props: CartBarProps) {
  return null;
}
