import { createContext, type ComponentType } from 'react';

import type { Navigate } from '@/core/navigation/openTab';

export interface CartBarProps {
  navigation: Navigate;
  /** Set where the screen already shows what the bar would lead to. */
  hidden?: boolean;
}

export interface MiniCartBarProps extends CartBarProps {
  /** Where to return to when the cart is closed. */
  currentRouteName?: string;
  currentRouteParams?: object;
}

/**
 * The cart's floating bars, which the bottom bar carries. The cart stands on top of this floor, so
 * the shell hands them down.
 */
export const CartBars = createContext<{
  MultiBusinessCartBar: ComponentType<CartBarProps>;
  MiniCartBar: ComponentType<MiniCartBarProps>;
} | null>(null);
