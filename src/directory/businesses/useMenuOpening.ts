import { useNavigation } from '@react-navigation/native';

import { prefetchMenuBuyAgain } from '@/catalogue/buy-again/buyAgainCache';
import { prefetchMenuOverview } from '@/catalogue/menus/menuOverviews';
import type { Id } from '@/core/records/serverRecord';

/**
 * For what opens a menu: its loading begins while the finger is still down. Whoever has been asked
 * for their age already isn't asked again by a menu for smokers.
 */
export function useMenuOpening({ isOver21 = false } = {}) {
  const navigation = useNavigation();
  return {
    onPressIn: prefetchMenu,
    onPress: (businessId: Id) => {
      prefetchMenu(businessId);
      navigation.navigate('BusinessMenu', { businessId, ...(isOver21 && { isOver21 }) });
    },
  };
}

function prefetchMenu(businessId: Id) {
  void prefetchMenuOverview(businessId);
  void prefetchMenuBuyAgain(businessId);
}
