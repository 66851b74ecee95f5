import { getMultiBusinessCheckoutAvailability } from '@/cart/basket/orderGroupApi';
import { restoreCarts } from '@/cart/cartLifetime';
import { keepOneBusiness } from '@/cart/stores/keepOneBusiness';
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import type { MenuCartLine } from '@/core/records/cartLine';
import { normalizeBusinessId } from '@/core/records/positiveId';
import { readUserKey } from '@/core/session/useUserStore';
import { within } from '@/platform/within';

/** What the customer wants when the cart is another business's; null to leave it as it is. */
export type ConflictAnswer = 'replace' | 'multi' | null;

/** What stands in the way of a line. */
export type Conflict =
  /** The cart of another business, which can become a basket or not. */
  | { with: 'cart'; basketAvailable: boolean }
  /** A basket of several businesses, while no order can go to them. */
  | { with: 'basket' };

export type AddOutcome =
  | 'inCart'
  | 'inBasket'
  | 'basketUnavailable'
  /** The basket can't be ordered with it. */
  | 'otherCurrency'
  | 'refused'
  | 'kept';

/**
 * Puts a line into the cart that takes it: the basket of several businesses while it holds anything,
 * else the cart of one. Unless the line is in one of them afterwards, both are as they were.
 */
export async function putIntoCart(
  line: MenuCartLine,
  askAboutConflict: (conflict: Conflict) => Promise<ConflictAnswer>,
): Promise<AddOutcome> {
  // A line added before the last run's cart is back would take its place.
  await restoreCarts();
  if (useMultiBusinessCartStore.getState().groups.length) {
    // Guests are asked to sign in before they order.
    const isOffered = isGuest() || (await isBasketAvailable());
    if (isOffered === null) return 'basketUnavailable';
    if (isOffered) {
      if (!isInDinars([line])) return 'otherCurrency';
      return useMultiBusinessCartStore.getState().addItem(line).added ? 'inBasket' : 'refused';
    }
    if (!(await askAboutConflict({ with: 'basket' }))) return 'kept';
    keepOneBusiness(normalizeBusinessId(line.businessId)!);
  }

  const { tryAddItemForBusiness, replaceCartWithItem } = useCartStore.getState();
  const owner = normalizeBusinessId(useCartStore.getState().businessId);
  if (!owner || owner === normalizeBusinessId(line.businessId)) {
    return tryAddItemForBusiness(line).added ? 'inCart' : 'refused';
  }

  const basketAvailable =
    isInDinars([line, ...useCartStore.getState().items]) &&
    (await isBasketAvailable({ force: true })) === true;
  const answer = await askAboutConflict({ with: 'cart', basketAvailable });
  if (!answer) return 'kept';
  if (answer === 'multi') return moveToBasket(line, owner);
  return replaceCartWithItem(line, { expectedBusinessId: owner }).added ? 'inCart' : 'refused';
}

const isGuest = () => !readUserKey();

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
  lines.every(({ currency }) => (currency ?? 'IQD') === 'IQD');

/** Then the tap has its answer, whatever the line does. */
const PATIENCE_MS = 4000;

/**
 * Whether one order can go to several businesses now, or null when nobody can tell. The basket learns
 * its limits on the way. When the server takes its time, the last answer counts.
 */
function isBasketAvailable(options?: { force: boolean }) {
  const basket = useMultiBusinessCartStore;
  const answer = getMultiBusinessCheckoutAvailability(options).then(
    (availability) => {
      basket.getState().setAvailability(availability);
      return availability.enabled === true;
    },
    () => null,
  );
  return within(PATIENCE_MS, answer).catch(() => basket.getState().featureEnabled);
}
