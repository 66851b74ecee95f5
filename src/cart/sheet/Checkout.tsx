/*
 * Holds one opening of the cart sheet and decides which view it shows: the placed order, the empty
 * cart, the review, the address list or the editing view. The order hook keeps the stage of the
 * order, while the note, the use of points and the chosen address are held here, so they survive
 * the change between views. Losing the focus to another screen ends a review that can still be
 * stopped. Each way out tells the owner its reason, and the ways that don't give the order up save
 * the note first.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStore } from 'zustand';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';
import { Sheet } from '@/kit/Sheet';
import { useCheckoutMark } from '@/orders/openCheckouts';
import { useFrameSize } from '@/platform/useFrameSize';

import { useCheckoutAddress } from '../address/useCheckoutAddress';
import { OrderRestrictionModal } from '../checkout/OrderRestrictionModal';
import { refreshCartPrices } from '../prices/refreshCosts';
import { usePriceNews } from '../prices/usePriceNews';
import { carryNote, forgetCarriedNote, readCarriedNote } from '../stores/carriedNote';
import { useCartStore } from '../stores/useCartStore';
import { AddressList } from './AddressList';
import { CartView } from './CartView';
import type { CloseCart, MenuTerms } from './menuTerms';
import type { OrderNote } from './NoteField';
import { PlacedView } from './PlacedView';
import { ReviewView } from './ReviewView';
import { SheetHead } from './SheetHead';
import { useMenuOrder } from './useMenuOrder';

interface Props {
  open: boolean;
  onClose: CloseCart;
  returned: SavedAddress | null;
  menu: MenuTerms;
}

/** One opening of the cart: what is in it, the review of the order, and the order once placed. */
export function Checkout({ open, onClose, returned, menu }: Props) {
  const text = useText();
  const { height } = useFrameSize();
  // Selects a boolean, so this component is drawn again when the cart becomes empty or filled, not
  // at every change of a line.
  const isEmpty = useCartStore(({ items }) => !items.length);
  const [isChoosing, setChoosing] = useState(false);
  // The function runs once per opening, so a later render can't overwrite what was typed. The
  // order reads the text through `getState` when it needs it, and typing doesn't draw the sheet
  // again.
  const [note] = useState<OrderNote>(() => createStore(() => readCarriedNote(menu.businessId)));
  // Runs after the first render has read the note, so a carried note serves a single opening.
  useEffect(forgetCarriedNote, []);
  const [usePoints, setUsePoints] = useState(false);
  const delivery = useCheckoutAddress(returned);
  const leave = () => onClose('checkout');
  /** The order isn't given up: it waits for a sign-in, or for another item. */
  function leaveForNow() {
    // Saved before leaving, under the business, for the next opening to pick up.
    carryNote(menu.businessId, note.getState());
    leave();
  }
  // A tapped message opens another screen above the cart.
  const isInFront = useIsFocused();
  const order = useMenuOrder({
    ...menu,
    isInFront: open && isInFront,
    address: delivery.address,
    readNote: note.getState,
    usePoints,
    reloadAddresses: delivery.reload,
    onClose: leaveForNow,
  });

  // Nothing may be sent behind another screen.
  const endReview = useEffectEvent(() => {
    // An order that can't be stopped any more is left alone.
    if (order.canStop) order.backToEdit();
  });
  // Depends on the focus alone. The effect event sees the latest order without making the effect
  // run at each of its changes.
  useEffect(() => {
    if (!isInFront) endReview();
  }, [isInFront]);
  useCheckoutMark(open && isInFront);
  useFreshPoints();
  const hasNewPrices = usePriceNews(refreshCartPrices);

  function close() {
    // The outcome of an order on its way has to be shown here, so neither the button nor the sheet
    // itself may close it now.
    if (order.locked) return;
    // It may still wait for the prices.
    if (order.sending) order.backToEdit();
    // `order` is still the one of this render, so a review that was just stopped above counts as
    // 'checkout'. 'manual' is left for closing the plain cart, with no address list open.
    onClose(order.stage === 'edit' && !isChoosing ? 'manual' : 'checkout');
  }

  // A fixed height keeps the sheet still while the views change: on a frame 800 high it is 680.
  // The short notice of an empty cart takes only the room it needs.
  const isTall = order.placed || !isEmpty;
  // The placed order is asked for first, so it stays on the screen even when the cart is empty.
  // The empty cart comes before the review and the address list, as neither makes sense without
  // items.
  return (
    <Sheet
      open={open}
      onClose={close}
      position="bottom"
      maxHeight={height * TALL}
      label={text('menuPage.cartTitle')}
    >
      <View style={[styles.frame, isTall && { height: height * TALL }]}>
        <SheetHead canEmpty={order.stage === 'edit'} onClose={close} />
        {order.placed ? (
          <PlacedView placed={order.placed} shownTotal={order.shownTotal} onClose={close} />
        ) : isEmpty ? (
          <Notice
            icon="solar:cart-large-2-linear"
            title={text('menuPage.cartEmpty')}
            button={{ text: text('menuPage.continueShopping'), onPress: leave }}
          />
        ) : order.stage === 'review' ? (
          <ReviewView
            menu={menu}
            address={order.address}
            note={note}
            usePoints={usePoints}
            counting={order.counting && open}
            sending={order.sending}
            locked={order.locked}
            onSend={order.sendNow}
            onBack={order.backToEdit}
          />
        ) : isChoosing ? (
          <AddressList delivery={delivery} onDone={() => setChoosing(false)} />
        ) : (
          <CartView
            note={note}
            menu={menu}
            hasNewPrices={hasNewPrices}
            delivery={delivery}
            usePoints={usePoints}
            onUsePoints={setUsePoints}
            onChooseAddress={() => {
              // The list opens with what is known and is brought up to date meanwhile.
              delivery.reload();
              setChoosing(true);
            }}
            onSignIn={order.askToSignIn}
            busy={order.preparing}
            onOrder={() => {
              // Whatever arrives later, it stays the one that the customer sees now.
              delivery.selectCheckoutAddress(delivery.address);
              void order.placeOrder();
            }}
          />
        )}
      </View>
      <OrderRestrictionModal
        details={order.restriction}
        onClose={order.dismissRestriction}
        onBackToMenu={leaveForNow}
      />
    </Sheet>
  );
}

/** What the order will cost depends on them. */
function useFreshPoints() {
  const { balance, refreshWallet } = useZezPoints();
  // A balance that is already known is refreshed silently. The effect event reads it once at the
  // opening, so the answer doesn't set off another request.
  const refresh = useEffectEvent(() => refreshWallet({ silent: balance === 'known' }));
  useEffect(() => void refresh(), []);
}

/** Of the screen. */
const TALL = 0.85;

const styles = StyleSheet.create({ frame: { flexShrink: 1 } });
