/*
 * Draws the editing stage of the cart: the lines, then the delivery, note, points and totals, and
 * a foot with the order button. The list gets only the keys of the lines, and each row looks up
 * its own line, so a changed quantity doesn't draw the whole list again. The cards under the lines
 * are the list's footer and scroll with it, while the foot stands outside and stays in view.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { FlatList } from '@/kit/scrolling';
import { ZEZ_COLORS } from '@/kit/theme';

import type { useCheckoutAddress } from '../address/useCheckoutAddress';
import { Remark } from '../checkout/Remark';
import { CartLineRow } from '../lines/CartLineRow';
import { stepCartLine, useCartLine, useCartLineKeys } from '../lines/cartRows';
import { DeliveryCard } from './DeliveryCard';
import type { MenuTerms } from './menuTerms';
import { NoteField, type OrderNote } from './NoteField';
import { OrderFoot } from './OrderFoot';
import { PointsCard } from './PointsCard';
import { Totals } from './Totals';

interface Props {
  menu: MenuTerms;
  /** Since the cart was filled. */
  hasNewPrices: boolean;
  /**
   * A store and not a string. This view hands it on without listening, so typing doesn't draw the
   * cart again.
   */
  note: OrderNote;
  delivery: ReturnType<typeof useCheckoutAddress>;
  usePoints: boolean;
  onUsePoints: (usePoints: boolean) => void;
  onChooseAddress: () => void;
  onSignIn: () => void;
  busy: boolean;
  onOrder: () => void;
}

/** What is in the cart, where it goes, and what it costs. */
export function CartView({
  menu,
  hasNewPrices,
  note,
  delivery,
  usePoints,
  onUsePoints,
  onChooseAddress,
  onSignIn,
  busy,
  onOrder,
}: Props) {
  const text = useText();
  const keys = useCartLineKeys();
  // One object for the points, the totals and the foot, so that all three reckon with the same
  // terms and the same choice about points.
  const costs = { ...menu, usePoints };
  return (
    <>
      <FlatList
        data={keys}
        // The form for an address stands in it; `SheetWindow` says why.
        removeClippedSubviews={false}
        keyExtractor={(key) => key}
        renderItem={({ item }) => <Line lineKey={item} currency={menu.currency} />}
        ItemSeparatorComponent={Rule}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          hasNewPrices ? <Remark text={text('menuPage.pricesChangedInCart')} /> : null
        }
        ListFooterComponent={
          <View style={styles.rest}>
            <DeliveryCard delivery={delivery} onChoose={onChooseAddress} onSignIn={onSignIn} />
            <NoteField note={note} />
            <PointsCard {...costs} onChange={onUsePoints} />
            <Totals {...costs} />
          </View>
        }
      />
      <OrderFoot {...costs} delivery={delivery} busy={busy} onOrder={onOrder} />
    </>
  );
}

/** Reads its own line, so that a tap on plus draws no other one. */
function Line({ lineKey, currency }: { lineKey: string; currency: Currency }) {
  const line = useCartLine(lineKey);
  // A line can be removed while its row is still mounted, before the list has dropped the key.
  if (!line) return null;
  // The price may come as text, so '1500' with a quantity of 3 gives 4500.
  const amount = formatMoney(Number(line.price) * line.qty!, currency);
  return <CartLineRow line={line} amount={amount} onStep={(step) => stepCartLine(lineKey, step)} />;
}

/**
 * Stands outside the view to remain the same component; one made in each render would mount all
 * separators anew.
 */
const Rule = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  rule: { height: 1, backgroundColor: ZEZ_COLORS.border },
  rest: { gap: 16, paddingTop: 12 },
});
