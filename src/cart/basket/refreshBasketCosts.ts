import { refreshBasketPrices, settleCosts } from '../prices/refreshCosts';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { refreshMenuTerms } from './basketMenus';
import { getMultiBusinessCheckoutAvailability } from './orderGroupApi';

/** Asks for all that the cost of the basket depends on. What doesn't come stays as it was. */
export function refreshBasketCosts() {
  const { groups, setAvailability } = useMultiBusinessCartStore.getState();
  return settleCosts([
    getMultiBusinessCheckoutAvailability({ force: true }).then(setAvailability),
    ...groups.map(({ businessId }) => refreshMenuTerms(businessId)),
    // Last, for they are a request for each item, and a phone sends only a few at a time.
    refreshBasketPrices(0),
  ]);
}
