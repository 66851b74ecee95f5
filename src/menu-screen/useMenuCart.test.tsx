/*
 * Opens the menu with route parameters that ask for the cart, closes the cart for one reason or
 * the other, and checks where that leads. The drawn text tells cart from menu, and a mock keeps
 * the hook's latest result beside the parameters that its route has by then.
 */
import { useNavigation } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useCartStore } from '@/cart/stores/useCartStore';

import { showScreen } from '../../testing/showScreen';
import { settle } from '../../testing/settle';
import { useMenuCart } from './useMenuCart';

const draw = jest.fn();
const lastDrawn = () => draw.mock.lastCall as [ReturnType<typeof useMenuCart>, object | undefined];

function Menu() {
  const cart = useMenuCart('7');
  const { routes, index } = useNavigation().getState()!;
  draw(cart, routes[index]!.params);
  return <Text>{cart.isOpen ? 'Cart' : 'Menu'}</Text>;
}

const fromTheMap = {
  businessId: 7,
  openCart: true,
  fromGlobalCart: true,
  returnToRoute: 'Main',
  returnToParams: { screen: 'ExploreTab' },
  returnOnCartClose: true,
};

// Only a manual close follows the return target; a checkout forgets it and stays on the menu.
test.each([
  ['manual', 'At Main {"screen":"ExploreTab"}'],
  ['checkout', 'Menu'],
] as const)(
  'a cart opened from the map and closed by "%s" leads to "%s"',
  async (reason, place) => {
    // With an empty cart the wish would be dropped before anything opens, and a cart of another
    // business would lead to that one's menu.
    useCartStore.getState().addItem({ item_id: 5, businessId: '7', price: 1000, qty: 1 });
    await showScreen('BusinessMenu', () => <Menu />, fromTheMap);
    await settle();
    expect(screen.getByText('Cart')).toBeTruthy();
    // The wish is fulfilled once, so that a return to the menu doesn't open the cart again.
    expect(lastDrawn()[1]).not.toHaveProperty('openCart', true);

    act(() => lastDrawn()[0].handleCartSheetClose(reason));
    await settle();
    expect(screen.getByText(place)).toBeTruthy();
  },
);
