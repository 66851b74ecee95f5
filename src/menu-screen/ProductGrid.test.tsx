/*
 * Checks how little ProductGrid draws: only some cards of a long menu, and only one button after a
 * cart change. The mocked card parts draw nothing but push a name to mockDrawn, which the tests
 * empty before the step they measure.
 */
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { useCartStore } from '@/cart/stores/useCartStore';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import type { MenuItem } from '@/core/records/menuItem';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { prefetchPicture } from '@/platform/prefetchPicture';

import { ProductGrid } from './ProductGrid';

/**
 * Jest lifts jest.mock above the imports and lets a factory use outer variables only if their
 * names begin with mock.
 */
const mockDrawn: string[] = [];
jest.mock('./cards/CardTexts', () => ({
  CardTexts: ({ content }: { content: { name: string } }) => void mockDrawn.push(content.name),
}));
jest.mock('./cards/AddButton', () => ({
  AddButton: ({ name }: { name: string }) => void mockDrawn.push(`button of ${name}`),
}));

jest.mock('@/platform/prefetchPicture', () => ({ prefetchPicture: jest.fn(async () => true) }));

const items = ['Kebab', 'Tea', 'Rice', 'Soup'].map((name, i) =>
  readMenuItem({ id: i + 1, name, price: 1 }),
);
const menu = {
  businessId: '7',
  currency: 'IQD' as const,
  isFashion: false,
  onAdd: jest.fn(),
  onItemClick: jest.fn(),
};

async function showGrid(products: MenuItem[]) {
  render(
    <LocaleProvider>
      <ProductGrid
        items={products}
        menu={menu}
        header={<View />}
        footer={null}
        footRoom={0}
        onEndReached={() => undefined}
      />
    </LocaleProvider>,
  );
  // Lets pending promises and the state updates they cause settle inside act before a test looks
  // at the result.
  await act(async () => undefined);
}

test('pictures are fetched before their cards are drawn', async () => {
  const pictured = Array.from({ length: 200 }, (_, id) =>
    readMenuItem({ id: id + 1, name: `Item ${id}`, price: 1, card_url: `https://a.b/${id}.jpg` }),
  );
  mockDrawn.length = 0;
  await showGrid(pictured);
  // The set counts a card drawn twice once, and the filter leaves out the buttons. If Item 0 to
  // Item 11 were drawn, drawn is 12 and 12.jpg belongs to the first card not yet drawn.
  const drawn = new Set(mockDrawn.filter((name) => name.startsWith('Item'))).size;
  expect(drawn).toBeLessThan(pictured.length);
  const fetched = jest.mocked(prefetchPicture).mock.calls.map(([address]) => address);
  expect(fetched).toContain(`https://a.b/${drawn}.jpg`);
});

test('a change in the cart draws only the button of its item', async () => {
  await showGrid(items);
  expect(mockDrawn).toContain('button of Soup');

  mockDrawn.length = 0;
  const { addItem, clearCart } = useCartStore.getState();
  act(() => void addItem({ item_id: 2, businessId: '7', price: 1, qty: 1 }));
  // Item 2 is Tea. Its stepper takes the place of the mocked button, so nothing is logged until
  // the cart is empty again.
  expect(mockDrawn).toEqual([]);
  expect(screen.getAllByLabelText('Increase quantity')).toHaveLength(1);
  act(clearCart);
  expect(mockDrawn).toEqual(['button of Tea']);
});
