import {
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { restoreCarts } from '@/cart/cartLifetime';
import { inspectCartBusinessScope } from '@/cart/stores/cartScope';
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { showAlert } from '@/core/chrome/showAlert';
import { openScreen } from '@/core/navigation/destination';
import type { RootParams, RouteName } from '@/core/navigation/routes';
import { useText } from '@/i18n/LocaleProvider';

type Params = RootParams['BusinessMenu'];

/** Where the customer came from, and returns to when they close the cart. */
interface CartReturnTarget {
  name: RouteName;
  params?: object;
}

/** They ask for the cart once, so they go as soon as something was done about it. */
const CART_PARAMS = {
  openCart: undefined,
  fromNotification: undefined,
  fromGlobalCart: undefined,
  fromAssistant: undefined,
  returnToRoute: undefined,
  returnToParams: undefined,
  returnOnCartClose: undefined,
};

/** Opens the cart that the customer has, wherever it belongs, and leads back from it. */
export function useMenuCart(businessId: string) {
  const navigation = useNavigation<NavigationProp<RootParams, 'BusinessMenu'>>();
  const { params } = useRoute<RouteProp<RootParams, 'BusinessMenu'>>();
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  const returnTarget = useRef<CartReturnTarget>(null);

  /** Opens the cart here, or leads to the screen that has it. */
  function openMenuCart(target: CartReturnTarget | null = null) {
    returnTarget.current = null;
    if (useMultiBusinessCartStore.getState().groups.length) {
      return navigation.navigate('MultiBusinessCheckout');
    }
    const scope = inspectCartBusinessScope(useCartStore.getState());
    if (!scope.valid || !scope.businessId) {
      return showAlert(text, 'menuPage.cartBusinessMismatch', 'menuPage.cartBusinessMismatchTitle');
    }
    if (scope.businessId !== businessId) {
      const there = { businessId: scope.businessId, openCart: true, fromGlobalCart: true };
      return navigation.navigate('BusinessMenu', there);
    }
    returnTarget.current = target;
    setOpen(true);
  }

  const openAsAsked = useEffectEvent((asked: Params) => {
    navigation.setParams(CART_PARAMS);
    const isEmpty = !useCartStore.getState().getTotalCount();
    if (isEmpty && !useMultiBusinessCartStore.getState().groups.length) return;
    openMenuCart(findReturnTarget(asked));
  });
  useEffect(() => {
    if (!params.openCart) return;
    let current = true;
    // After a cold start, the cart of the last run may still be on its way.
    void restoreCarts().then(() => current && openAsAsked(params));
    return () => {
      current = false;
    };
  }, [params]);

  function handleCartSheetClose(reason: 'manual' | 'checkout' = 'manual') {
    setOpen(false);
    const target = returnTarget.current;
    returnTarget.current = null;
    if (reason === 'manual' && target) requestAnimationFrame(() => returnTo(navigation, target));
  }

  return {
    isOpen,
    openMenuCart: () => openMenuCart(),
    reopenCart: () => setOpen(true),
    handleCartSheetClose,
  };
}

function findReturnTarget(asked: Params): CartReturnTarget | null {
  if (!asked.returnOnCartClose || !(asked.fromGlobalCart || asked.fromAssistant)) return null;
  const route = asked.returnToRoute ?? (asked.fromAssistant ? 'AIAssistant' : undefined);
  return route ? { name: route as RouteName, params: asked.returnToParams } : null;
}

function returnTo(
  navigation: NavigationProp<RootParams, 'BusinessMenu'>,
  target: CartReturnTarget,
) {
  const { routes, index } = navigation.getState();
  const isBelow = routes[index - 1]?.name === target.name;
  if (isBelow && navigation.canGoBack()) navigation.goBack();
  else openScreen(navigation, target, { pop: true });
}
