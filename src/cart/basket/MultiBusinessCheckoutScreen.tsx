/*
 * Draws the basket of several businesses and leads it to one grouped order. `Checkout` holds the
 * address and the open state of its sheet, and hands them to the delivery part, the foot and the
 * sending of the order. What is drawn depends on the basket: a skeleton while it loads, a notice
 * when it is empty, the choice of one business when grouped orders are off, else the full
 * checkout. While an order is being sent, `sending` locks the parts that could change it.
 */
import { useNavigation, useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openTab } from '@/core/navigation/openTab';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useHolder } from '@/core/session/holder';
import { useText } from '@/i18n/LocaleProvider';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';
import { useCheckoutMark } from '@/orders/openCheckouts';

import { useReturnedAddress } from '../address/useReturnedAddress';
import { Remark } from '../checkout/Remark';
import { useBasketBusinessIds } from '../lines/cartRows';
import { refreshBasketPrices } from '../prices/refreshCosts';
import { usePriceNews } from '../prices/usePriceNews';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { BasketFoot } from './BasketFoot';
import { BasketHead } from './BasketHead';
import { areSummable } from './basketMenus';
import { BusinessPart } from './BusinessPart';
import { ChoiceOfOne } from './ChoiceOfOne';
import { DeliveryChoice } from './DeliveryChoice';
import { Payment } from './Payment';
import { useAvailabilityCheck } from './useAvailabilityCheck';
import { useBasketMenus } from './useBasketMenus';
import { useBasketOrder } from './useBasketOrder';

/**
 * The basket of several businesses, up to the one order. Each user begins anew. From the press on,
 * nothing in it can be changed until the order has its outcome.
 */
export default function MultiBusinessCheckoutScreen() {
  return (
    <Screen>
      <AboveKeyboard>
        <Checkout key={useHolder()} />
      </AboveKeyboard>
    </Screen>
  );
}

/**
 * Calls all hooks before `drawBasket` picks a view, so their order stays the same whichever view
 * returns early.
 */
function Checkout() {
  const text = useText();
  const navigation = useNavigation();
  const loaded = useMultiBusinessCartStore((basket) => basket.loaded);
  // Compares with false on purpose: as long as the answer is unknown, the checkout stays.
  const isOff = useMultiBusinessCartStore((basket) => basket.featureEnabled === false);
  const businessIds = useBasketBusinessIds();
  const menus = useBasketMenus(businessIds);
  // Goes to both `Payment` and `BasketFoot`, so that they agree on whether the sums mean anything.
  // One menu in dollars makes it false for the whole basket.
  const summable = areSummable(menus);
  const [address, setAddress] = useState<SavedAddress | null>(null);
  // Held here because the button in the foot opens the same sheet as the address row.
  const [isChoosing, setChoosing] = useState(false);
  const checking = useAvailabilityCheck();
  const { sending, send } = useBasketOrder(address);
  // An address handed over by another screen lands in the same state as one picked in the sheet.
  useReturnedAddress(setAddress);
  // The mark follows the focus and not the mounting, since this screen stays mounted under one
  // opened above it.
  useCheckoutMark(useIsFocused());
  const hasNewPrices = usePriceNews(refreshBasketPrices);

  // The order of the cases matters. A basket that hasn't loaded may look empty, so loading comes
  // first; an empty one has no business to choose, so that comes before the choice.
  function drawBasket() {
    if (!loaded) return <BasketSkeleton />;
    if (!businessIds.length) {
      return (
        <Notice
          icon="solar:bag-cross-linear"
          title={text('multiBusiness.empty')}
          button={{
            text: text('menuPage.continueShopping'),
            onPress: () => openTab(navigation, { screen: 'MenusTab' }),
          }}
        />
      );
    }
    // An earlier no doesn't count while it is being checked again; the checkout stays, and its
    // foot is told of the check.
    if (isOff && !checking) return <ChoiceOfOne businessIds={businessIds} menus={menus} />;
    return (
      <>
        <FlatList
          data={businessIds}
          // The addresses to choose from stand in it; `SheetWindow` says why.
          removeClippedSubviews={false}
          keyExtractor={(id) => id}
          renderItem={({ item, index }) => (
            <BusinessPart businessId={item} menu={menus[index]} locked={sending} />
          )}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            hasNewPrices ? <Remark text={text('menuPage.pricesChangedInCart')} /> : null
          }
          ListFooterComponentStyle={styles.rest}
          ListFooterComponent={
            <>
              <DeliveryChoice
                address={address}
                onSelect={setAddress}
                isChoosing={isChoosing}
                onChoosing={setChoosing}
                locked={sending}
              />
              <Payment summable={summable} />
            </>
          }
        />
        <BasketFoot
          summable={summable}
          addressed={!!address}
          onChooseAddress={() => setChoosing(true)}
          busy={sending}
          checking={checking}
          onSend={send}
        />
      </>
    );
  }

  return (
    <>
      <BasketHead locked={sending} />
      {drawBasket()}
    </>
  );
}

/**
 * Shares the list's style, so the placeholders have the same margins and gaps as the parts that
 * follow.
 */
const BasketSkeleton = () => (
  <View style={styles.list}>
    <Skeleton width="100%" height={220} radius={config.radius.medium} />
    <Skeleton width="100%" height={220} radius={config.radius.medium} />
  </View>
);

/**
 * The footer is a single child of the list, so the list's gap doesn't reach between its parts;
 * `rest` repeats it there.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  rest: { gap: 12 },
});
