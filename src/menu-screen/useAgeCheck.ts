import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { findGroup } from '@/cart/stores/basketGroups';
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import type { RootParams } from '@/core/navigation/routes';
import type { MenuOverview } from '@/core/records/menuOverview';

/**
 * Whether the customer has to say that they are over 21 before they see a menu. Many ways lead to it,
 * and only some of them ask.
 */
export function useAgeCheck(businessId: string, menu: MenuOverview | undefined) {
  const { params } = useRoute<RouteProp<RootParams, 'BusinessMenu'>>();
  const isInCart = useCartStore((cart) => cart.businessId === businessId);
  const isInBasket = useMultiBusinessCartStore(({ groups }) => !!findGroup(groups, businessId));
  const [isOver21, setOver21] = useState(params.isOver21 === true);
  // Whoever comes back to their cart was asked before they filled it.
  if ((isInCart || isInBasket) && !isOver21) setOver21(true);
  return { isAsked: !!menu?.is_for_smokers && !isOver21, confirm: () => setOver21(true) };
}
