import { getMultiBusinessCheckoutAvailability } from '@/cart/basket/orderGroupApi';
import { restoreCarts } from '@/cart/cartLifetime';
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { normalizeMenuCurrency } from '@/catalogue/items/prices';
import type { MenuCartLine } from '@/core/records/cartLine';
import { normalizeBusinessId } from '@/core/records/positiveId';

/** What the customer wants when the cart is another business's; null to leave it as it is. */
export type ConflictAnswer = 'replace' | 'multi' | null;

export type AddOutcome = 'inCart' | 'inBasket' | 'basketUnavailable' | 'refused' | 'kept';

/**
 * Puts a line into the cart that takes it: the basket of several businesses while it holds anything,
 * else the cart of one. Unless the line is in one of them afterwards, both are as they were.
 */
export async function putIntoCart(
  line: MenuCartLine,
  askAboutConflict: (basketAvailable: boolean) => Promise<ConflictAnswer>,
): Promise<AddOutcome> {
  // A line added before the last run's cart is back would take its place.
  await restoreCarts();
  if (useMultiBusinessCartStore.getState().groups.length) return putIntoBasket(line);

  const { tryAddItemForBusiness, replaceCartWithItem } = useCartStore.getState();
  const owner = normalizeBusinessId(useCartStore.getState().businessId);
  if (!owner || owner === normalizeBusinessId(line.businessId)) {
    return tryAddItemForBusiness(line).added ? 'inCart' : 'refused';
  }

  const answer = await askAboutConflict(
    isInDinars([line, ...useCartStore.getState().items]) &&
      (await isBasketAvailable({ force: true })),
  );
  if (!answer) return 'kept';
  if (answer === 'multi') return moveToBasket(line, owner);
  return replaceCartWithItem(line, { expectedBusinessId: owner }).added ? 'inCart' : 'refused';
}

async function putIntoBasket(line: MenuCartLine): Promise<AddOutcome> {
  if (!(await isBasketAvailable())) return 'basketUnavailable';
  return useMultiBusinessCartStore.getState().addItem(line).added ? 'inBasket' : 'refused';
}

/** The other business's cart and the new line become a basket. */
function moveToBasket(newItem: MenuCartLine, expectedBusinessId: string): AddOutcome {
  const { items, businessId, clearCart } = useCartStore.getState();
  const { added } = useMultiBusinessCartStore.getState().activateFromSingleCart({
    singleItems: items,
    singleBusinessId: businessId,
    newItem,
    expectedBusinessId,
  });
  if (!added) return 'refused';
  clearCart();
  return 'inBasket';
}

/** No order of several businesses can contain anything else. */
const isInDinars = (lines: readonly MenuCartLine[]) =>
  lines.every(({ currency }) => normalizeMenuCurrency(currency) === 'IQD');

/** Whether one order can go to several businesses now. The basket learns its limits on the way. */
async function isBasketAvailable(options?: { force: boolean }) {
  try {
    const availability = await getMultiBusinessCheckoutAvailability(options);
    useMultiBusinessCartStore.getState().setAvailability(availability);
    return availability.enabled === true;
  } catch {
    return false;
  }
}
