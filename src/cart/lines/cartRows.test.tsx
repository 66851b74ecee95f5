/*
 * Counts which components are drawn again when the quantity of one line changes. Each component
 * pushes a text to one shared array as it renders, and the tests empty that array before a step,
 * so that it then holds just what the step caused. The lists read keys and the rows read their own
 * lines, through the hooks under test.
 */
import { act, render } from '@testing-library/react-native';
import { memo } from 'react';

import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { getCartLineKey } from './cartLine';
import {
  stepBasketLine,
  stepCartLine,
  useBasketBusinessIds,
  useBasketLine,
  useBasketLineKeys,
  useCartLine,
  useCartLineKeys,
} from './cartRows';

const drawn: string[] = [];

/**
 * Without memo, each drawing of the list would draw its rows too, though their keys are the same.
 */
const CartRow = memo(function CartRow({ lineKey }: { lineKey: string }) {
  const line = useCartLine(lineKey);
  drawn.push(`line ${line?.item_id}: ${line?.qty}`);
  return null;
});

function Cart() {
  const keys = useCartLineKeys();
  drawn.push('list');
  return keys.map((key) => <CartRow key={key} lineKey={key} />);
}

function Total() {
  drawn.push(`total ${useCartStore((cart) => cart.getSubtotal())}`);
  return null;
}

const BasketRow = memo(function BasketRow(row: { businessId: string; lineKey: string }) {
  const line = useBasketLine(row.businessId, row.lineKey);
  drawn.push(`line ${row.businessId}.${line?.item_id}: ${line?.qty}`);
  return null;
});

const Group = memo(function Group({ businessId }: { businessId: string }) {
  const keys = useBasketLineKeys(businessId);
  drawn.push(`group ${businessId}`);
  return keys.map((key) => <BasketRow key={key} businessId={businessId} lineKey={key} />);
});

function Basket() {
  const ids = useBasketBusinessIds();
  drawn.push('basket');
  return ids.map((id) => <Group key={id} businessId={id} />);
}

beforeEach(() => jest.useFakeTimers());

test('of a hundred lines, a tap on plus draws its own again, and the total', () => {
  for (let item_id = 1; item_id <= 100; item_id++) {
    useCartStore.getState().addItem({ item_id, businessId: 12, price: 1000 });
  }
  render(
    <>
      <Cart />
      <Total />
    </>,
  );
  // The list, its 100 rows and the total, once each.
  expect(drawn).toHaveLength(102);
  // The key leaves out the quantity, so it still names this line after the first step.
  const key = getCartLineKey(useCartStore.getState().items[41]!);

  drawn.length = 0;
  act(() => stepCartLine(key, 1));
  expect(drawn.sort()).toEqual(['line 42: 2', 'total 101000']);

  drawn.length = 0;
  // 2 - 2 = 0 takes the line out. The list has one key less, and the 99 rows that stay aren't
  // drawn.
  act(() => stepCartLine(key, -2));
  expect(drawn.sort()).toEqual(['list', 'total 99000']);
});

test('in the basket, it draws nothing of the other businesses', () => {
  const basket = useMultiBusinessCartStore.getState();
  [1, 2, 3].forEach((item_id) => basket.addItem({ item_id, businessId: 12 }));
  basket.addItem({ item_id: 1, businessId: 7 });
  render(<Basket />);
  // The key says nothing of the business, so it names item 1 in the groups of both 12 and 7.
  const key = getCartLineKey({ item_id: 1 });

  drawn.length = 0;
  act(() => stepBasketLine('12', key, 1));
  expect(drawn).toEqual(['line 12.1: 2']);

  drawn.length = 0;
  // 1 - 1 = 0 leaves business 7 without lines, so the list of ids changes. Group 12 keeps its
  // props and is skipped.
  act(() => stepBasketLine('7', key, -1));
  expect(drawn).toEqual(['basket']);
});
