import { useNavigation } from '@react-navigation/native';

import { prefetchMenuBuyAgain } from '@/catalogue/buy-again/buyAgainCache';
import { prefetchMenuOverview } from '@/catalogue/menus/menuOverviews';
import type { Id } from '@/core/records/serverRecord';

/** For what opens a menu: its loading begins while the finger is still down. */
export function useMenuOpening() {
  const navigation = useNavigation();
  return {
    onPressIn: prefetchMenu,
    onPress: (businessId: Id) => {
      prefetchMenu(businessId);
      navigation.navigate('BusinessMenu', { businessId });
    },
  };
}

function prefetchMenu(businessId: Id) {
  void prefetchMenuOverview(businessId);
  void prefetchMenuBuyAgain(businessId);
}
