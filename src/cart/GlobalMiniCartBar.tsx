import type { MiniCartBarProps } from '@/core/chrome/cartBars';

/** Leads back to the cart of one business while it holds something. */
export function GlobalMiniCartBar(_props: MiniCartBarProps) {
  return null;
}
