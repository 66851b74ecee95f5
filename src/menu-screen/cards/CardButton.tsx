import { StyleSheet, View } from 'react-native';

import {
  adjustLatestMenuCartLineQuantity,
  useMenuCartLineQuantity,
  useMenuCartProductQuantity,
} from '@/cart/lines/menuCartQuantities';
import { useText } from '@/i18n/LocaleProvider';
import { Badge } from '@/kit/Badge';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';

import { AddButton } from './AddButton';

interface Props {
  businessId: string;
  itemId: string;
  name: string;
  hasChoices: boolean;
  isAvailable: boolean;
  /** Where it stands on the card, always at the right. */
  top: number;
  /** Adds one; shows the choices where there are any. */
  onPress: () => void;
}

/**
 * Adds a product, and says how many are in the cart. It alone watches the cart, so that a change
 * there draws no card anew, and no button of another item.
 */
export function CardButton({ businessId, itemId, top, ...button }: Props) {
  const quantity = useMenuCartLineQuantity({ businessId, itemId });
  const product = { businessId, itemId, top };
  if (quantity > 0) {
    return <CardStepper {...product} quantity={quantity} isAvailable={button.isAvailable} />;
  }
  return (
    <>
      <AddButton {...button} series={plusOf(itemId)} style={[styles.place, { top }]} />
      {button.hasChoices ? <InCart {...product} /> : null}
    </>
  );
}

type Product = Pick<Props, 'businessId' | 'itemId' | 'top'>;

/** How many of an item are in the cart, whatever was chosen for them. */
function InCart({ top, ...product }: Product) {
  const text = useText();
  const quantity = useMenuCartProductQuantity(product);
  if (!quantity) return null;
  return (
    <View
      role="img"
      aria-label={`${quantity} ${text('menuPage.inCart')}`}
      style={[styles.place, styles.count, { top: top - 6 }]}
    >
      <Badge
        count={quantity}
        most={99}
        color={ZEZ_COLORS.yellow}
        textColor={ZEZ_COLORS.deepPurple}
      />
    </View>
  );
}

interface StepperProps extends Product, Pick<Props, 'isAvailable'> {
  quantity: number;
}

/** It acts on what the cart holds at the moment of the press. */
function CardStepper({ quantity, isAvailable, top, ...product }: StepperProps) {
  const text = useText();
  const step = (by: number) => adjustLatestMenuCartLineQuantity(product, by);
  return (
    <DirectedView direction="ltr" style={[styles.place, styles.stepper, { top }]}>
      <View style={styles.pill} />
      <Touchable label={text('common.oneLess')} onPress={() => step(-1)} style={styles.step}>
        <Icon
          icon="material-symbols:check-indeterminate-small-rounded"
          width={18}
          color={ZEZ_COLORS.card}
        />
      </Touchable>
      <Text latin size={13} weight="bold" color={ZEZ_COLORS.card} aria-live="polite">
        {quantity}
      </Text>
      <Touchable
        label={text('common.oneMore')}
        series={plusOf(product.itemId)}
        disabled={!isAvailable}
        onPress={() => step(1)}
        style={styles.step}
      >
        <Icon icon="material-symbols:add-2-rounded" width={18} color={ZEZ_COLORS.card} />
      </Touchable>
    </DirectedView>
  );
}

/** The plus of the stepper stands where the card's own was, and quick taps on it all count. */
const plusOf = (itemId: string) => `one more ${itemId}`;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0 },
  count: { right: 4, pointerEvents: 'none' },
  stepper: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    position: 'absolute',
    top: 6,
    bottom: 6,
    left: 4,
    right: 4,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.purple,
  },
  step: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
