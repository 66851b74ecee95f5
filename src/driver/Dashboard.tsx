import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FlatList } from '@/kit/scrolling';
import { noteCover } from '@/platform/cover';

import { shouldShareDriverLocationForOrder } from './tasks/deliveryStatus';
import { DeliveryTabs } from './DeliveryTabs';
import { orderStepKey } from './tasks/deliverySteps';
import { getDeliveryTaskKey, type DeliveryTab, type DeliveryTask } from './tasks/deliveryTasks';
import { GroupOrderCard } from './cards/GroupOrderCard';
import { ImagePreview } from './ImagePreview';
import { NewOrderBanner } from './NewOrderBanner';
import { NotDeliveredSheet } from './NotDeliveredSheet';
import { NoTasks } from './NoTasks';
import { OrderCard } from './cards/OrderCard';
import { startLocationUpdates } from './location/locationUpdates';
import { ShiftCard } from './shift/ShiftCard';
import { useDeliveryActions } from './tasks/useDeliveryActions';
import { useDeliveryTasks } from './tasks/useDeliveryTasks';
import { useDriverShift } from './shift/useDriverShift';
import { useShiftChange } from './shift/useShiftChange';

export function Dashboard() {
  const [tab, setTab] = useState<DeliveryTab>('available');
  const [image, setImage] = useState<string | null>(null);
  const { bottom } = useSafeAreaInsets();
  const lists = useDeliveryTasks(tab);

  const { shift, tracking, isNoDriver } = useDriverShift();
  useInboxForOthers(isNoDriver);
  const actions = useDeliveryActions({
    isOffShift: shift?.onShift === false,
    onAccepted: () => setTab('active'),
  });
  const isUnderWay = !!lists.active.data?.some(shouldShareDriverLocationForOrder);
  const shouldShareLocation = !!shift?.onShift || isUnderWay;
  const { toggleShift, changing } = useShiftChange(shift, lists.active.data);
  // While the phone itself tells where the driver is, the screen needn't.
  useLocationSharing(shouldShareLocation && tracking?.running === false);

  const list = useRef<FlatList<DeliveryTask>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [tab]);

  const { running } = actions;
  // A report can arrive without its answer, and dispatch can take an order away: then nobody asks on.
  const undelivered = lists.active.data?.find(
    ({ type, id }) => type === 'single' && id === actions.undelivered,
  );
  if (actions.undelivered && lists.active.data && !undelivered) actions.closeReasons();
  const offered = lists.available.data?.length ?? 0;

  const shown = lists[tab].data;
  // Orders come, go and move on, and the banner pushes them down: a tap just then was meant for the
  // button that stood there.
  const shape = shown?.map(shapeOf).join();
  useLayoutEffect(noteCover, [shape, offered > 0, shift?.onShift]);

  return (
    <>
      <FlatList
        ref={list}
        data={shown ?? []}
        keyExtractor={getDeliveryTaskKey}
        renderItem={({ item }) =>
          item.type === 'group' ? (
            <GroupOrderCard
              group={item}
              activeTab={tab}
              onAction={actions.handleGroupAction}
              running={running}
            />
          ) : (
            <OrderCard
              order={item}
              activeTab={tab}
              onAction={actions.handleAction}
              running={running}
              onImagePress={setImage}
            />
          )
        }
        ListHeaderComponent={
          <View style={styles.head}>
            <ShiftCard
              shift={shift}
              tracking={tracking}
              onPress={toggleShift}
              changing={changing}
            />
            <DeliveryTabs
              selected={tab}
              onSelect={setTab}
              counts={{ available: offered, active: lists.active.data?.length }}
            />
            {offered ? <NewOrderBanner count={offered} /> : null}
          </View>
        }
        ListEmptyComponent={
          <NoTasks list={lists[tab]} waitsForShift={tab === 'available' && !shift?.onShift} />
        }
        // A card alone fills half a screen, and the past has hundreds.
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={7}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
      />
      <NotDeliveredSheet
        open={!!undelivered}
        onClose={actions.closeReasons}
        onChoose={(reason) => undelivered && actions.submitNotDelivered(undelivered.id, reason)}
        busy={running.includes(orderStepKey(undelivered?.id ?? '', 'not-delivered'))}
        disabled={running.length > 0}
      />
      <ImagePreview address={image} onClose={() => setImage(null)} />
    </>
  );
}

/** What moves the buttons. The rest, such as where the driver is, can change with every answer. */
const shapeOf = (task: DeliveryTask) =>
  [
    getDeliveryTaskKey(task),
    task.delivery_status,
    ...(task.type === 'group' ? task.pickups.map(({ status }) => status) : []),
  ].join();

/**
 * A driver's message can stay on a phone where somebody else signs in. Whatever there is for them
 * stands in their inbox.
 */
function useInboxForOthers(isNoDriver: boolean) {
  const navigation = useNavigation();
  const focused = useIsFocused();
  useEffect(() => {
    if (isNoDriver && focused) navigation.dispatch(StackActions.replace('Notifications'));
  }, [isNoDriver, focused, navigation]);
}

/** Goes on behind other screens, for as long as this one is there. */
function useLocationSharing(wanted: boolean) {
  useEffect(() => (wanted ? startLocationUpdates() : undefined), [wanted]);
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  head: { gap: 8, paddingTop: 4 },
});
