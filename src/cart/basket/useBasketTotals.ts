import { useShallow } from 'zustand/react/shallow';

import { estimatedDeliveryForGroup, getMultiBusinessCartTotals } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { estimateCompanyFee } from './orderGroupApi';

/** What the basket will cost. Without the company's fee nobody knows, and it can't be ordered. */
export const useBasketTotals = () =>
  useMultiBusinessCartStore(
    useShallow(({ groups, availability }) => {
      const { subtotal, itemCount, businessCount } = getMultiBusinessCartTotals(groups);
      const delivery = groups.reduce((sum, group) => sum + estimatedDeliveryForGroup(group), 0);
      const companyFee = estimateCompanyFee(groups.length, availability);
      const total = companyFee === null ? null : subtotal + delivery + companyFee;
      return { businessCount, itemCount, subtotal, delivery, companyFee, total };
    }),
  );
