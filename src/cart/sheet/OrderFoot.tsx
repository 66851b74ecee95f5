import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';

import type { useCheckoutAddress } from '../address/useCheckoutAddress';
import { BlockNote } from '../checkout/BlockNote';
import type { Costs } from '../checkout/checkoutTotals';
import { useOrderingBlock } from '../checkout/useOrderingBlock';
import { useCartStore } from '../stores/useCartStore';
import type { MenuTerms } from './menuTerms';
import { TotalRow } from './Totals';

interface Props extends Costs, Pick<MenuTerms, 'settings' | 'currency'> {
  delivery: ReturnType<typeof useCheckoutAddress>;
  busy: boolean;
  onOrder: () => void;
}

/** The total stays in sight, with what still stands in the way of the order. */
export function OrderFoot({ settings, delivery, busy, onOrder, ...costs }: Props) {
  const text = useText();
  const isGuest = !useUserKey();
  const block = useOrderingBlock(
    settings,
    costs.currency,
    useCartStore((cart) => cart.getSubtotal()),
  );
  // A guest is asked to sign in first, and has no address before.
  const isAddressed = isGuest || !!delivery.address;
  return (
    <Foot>
      <TotalRow {...costs} />
      {block ? <BlockNote {...block} /> : null}
      <Button
        text={text('menuPage.placeOrder')}
        busy={busy}
        disabled={!!block || !isAddressed}
        onPress={onOrder}
      />
    </Foot>
  );
}
