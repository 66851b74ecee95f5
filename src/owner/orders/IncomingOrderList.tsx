/*
 * Draws the orders of one business as a list whose header scrolls along with it and carries the
 * title, a refresh button, the status filter and a banner about waiting orders. The data and the
 * chosen status belong to the caller, so taps only go back up through `reload` and `onStatus`.
 * When there are no rows, `orders` and `failed` together pick between an empty notice, a full
 * failure and a skeleton. A hook beside the component remembers which card was typed in and
 * scrolls to it when the list gets shorter.
 */
import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { needsDecision } from '@/core/records/orderFacts';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { FailureNote } from '@/kit/FailureNote';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { useWords } from '@/kit/language';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { FlatList } from '@/kit/scrolling';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { noteCover } from '@/platform/cover';

import type { IncomingOrder } from './incomingOrder';
import { IncomingOrderCard } from './IncomingOrderCard';
import { OrdersSkeleton } from './OrdersSkeleton';
import { StatusFilter } from './StatusFilter';
import { WaitingOrders } from './WaitingOrders';

interface Props {
  /** Nothing until they have been loaded once. */
  orders?: IncomingOrder[];
  /**
   * With orders already loaded this only adds a note in the header; without them it replaces the
   * skeleton by a full failure. Both retry through `reload`.
   */
  failed: boolean;
  loading: boolean;
  reload: () => void;
  businessName: string;
  /** How many orders of this business wait. */
  waiting: number;
  /** Nothing for orders in any state. */
  status?: string;
  onStatus: (status?: string) => void;
  withCustomer?: boolean;
  head?: ReactNode;
  /**
   * Appears below the empty notice, so only once a load has brought an empty list, not while
   * loading or after a first load that failed.
   */
  whenEmpty?: ReactNode;
}

/** The orders of one business, with what waits above them. */
export function IncomingOrderList({
  orders,
  failed,
  loading,
  reload,
  businessName,
  waiting,
  status,
  onStatus,
  withCustomer,
  head,
  whenEmpty,
}: Props) {
  const text = useText();
  const words = useWords();
  const { bottom } = useSafeAreaInsets();
  // Orders come and go by themselves, and a tap just then was meant for the one that stood there.
  const shape = orders?.map((order) => `${order.id}${needsDecision(order)}`).join();
  // Runs again when an order is added, removed or moved, or when its need for a decision changes.
  // Orders 7 and 8 with only 7 open give "7true,8false"; once 7 is decided it becomes
  // "7false,8false". A new price or note leaves the string as it was.
  useLayoutEffect(noteCover, [shape]);

  const { list, typedIn, onLayout } = useTypedCard(orders);
  const name = businessName || text('menuOrders.unnamedBusiness');
  return (
    <AboveKeyboard>
      <FlatList
        ref={list}
        onLayout={onLayout}
        data={orders}
        keyExtractor={({ id }, i) => String(id ?? i)}
        renderItem={({ item }) => (
          <View onFocus={() => (typedIn.current = item.id)}>
            <IncomingOrderCard order={item} withCustomer={withCustomer} />
          </View>
        )}
        initialNumToRender={8}
        maxToRenderPerBatch={8}
        windowSize={5}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
        ListHeaderComponent={
          <View style={styles.head}>
            {head}
            <Row>
              <Row style={styles.title}>
                <Icon icon="solar:bag-4-linear" width={20} color={ZEZ_COLORS.purple} />
                <Text preset="heading" role="heading">
                  {text('menuOrders.title')}
                </Text>
                {waiting > 0 ? (
                  <Pill
                    tone="warning"
                    text={text('menuOrders.needConfirmationCount', undefined, { count: waiting })}
                  />
                ) : null}
              </Row>
              <IconButton
                icon="solar:refresh-linear"
                label={words.refresh}
                busy={loading}
                onPress={reload}
              />
            </Row>
            <StatusFilter status={status} onSelect={onStatus} />
            {waiting > 0 ? (
              <WaitingOrders businessName={name} count={waiting} orders={orders} />
            ) : null}
            {failed && orders ? (
              <FailureNote text={text('menuOrders.errorLoading')} onRetry={reload} />
            ) : null}
          </View>
        }
        ListEmptyComponent={
          orders ? (
            <>
              <Notice
                icon="solar:bag-4-linear"
                title={text('menuOrders.noOrdersForBusiness', undefined, { businessName: name })}
              />
              {whenEmpty}
            </>
          ) : failed ? (
            <LoadFailure title={text('menuOrders.errorLoading')} onRetry={reload} />
          ) : (
            <OrdersSkeleton />
          )
        }
      />
    </AboveKeyboard>
  );
}

/**
 * Android keeps the field that is typed in above the keyboard, but not the buttons below it. They end
 * their card, so its end comes into view.
 */
function useTypedCard(orders?: IncomingOrder[]) {
  const list = useRef<FlatList<IncomingOrder>>(null);
  // The order whose card last took the focus. As a ref it changes without rendering the list
  // again.
  const typedIn = useRef<Id>(undefined);
  // Starts at 0 so that the first layout can't pass for an opening keyboard: 0 to 700 is growth, a
  // later 700 to 400 is not.
  const height = useRef(0);
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Must be compared before the next line overwrites the old height.
    const hasKeyboardOpened = layout.height < height.current;
    height.current = layout.height;
    // Looks the order up again by id, because a reload may have replaced the object and
    // `scrollToItem` finds only what is in the present data. The check on `id` keeps an order
    // without one from matching while nothing has been typed in.
    const item = orders?.find(({ id }) => id && id === typedIn.current);
    if (hasKeyboardOpened && item) {
      // Position 1 lines up the card's end with the bottom of the list, and the negative offset
      // scrolls 12 further, so that a gap stays below it.
      list.current?.scrollToItem({ item, viewPosition: 1, viewOffset: -GAP });
    }
  }
  return { list, typedIn, onLayout };
}

/**
 * Shared by the space between cards and the scroll above. It has to stand before `styles`, which
 * reads it as soon as the module loads.
 */
const GAP = 12;

const styles = StyleSheet.create({
  list: { gap: GAP, paddingHorizontal: 16 },
  head: { gap: 12 },
  title: { flex: 1, flexWrap: 'wrap' },
});
