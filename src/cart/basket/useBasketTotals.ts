import { useShallow } from 'zustand/react/shallow';

import { estimatedDeliveryForGroup, getMultiBusinessCartTotals } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { estimateCompanyFee } from './orderGroupApi';

/**
 * What the basket will cost. Without the company's fee nobody knows, and it can't be ordered. While
 * the delivery is null, it isn't in the total.
 */
export const useBasketTotals = () => useMultiBusinessCartStore(useShallow(countBasket));

export const getBasketTotals = () => countBasket(useMultiBusinessCartStore.getState());

function countBasket({ groups, availability }: Basket) {
  const { subtotal, itemCount, businessCount } = getMultiBusinessCartTotals(groups);
  const fees = groups.map(estimatedDeliveryForGroup);
  const delivery = fees.includes(null) ? null : fees.reduce<number>((sum, fee) => sum + fee!, 0);
  const companyFee = estimateCompanyFee(groups.length, availability);
  const total = companyFee === null ? null : subtotal + (delivery ?? 0) + companyFee;
  return { businessCount, itemCount, subtotal, delivery, companyFee, total };
}

type Basket = Pick<
  ReturnType<typeof useMultiBusinessCartStore.getState>,
  'groups' | 'availability'
>;
