/*
 * Lays out the explore tab: a full map with a category row, a location prompt, a sheet and the
 * bottom bar over it. The customer's position feeds the discovery of businesses, and a tracked
 * order swaps both the map and the sheet's content for those of tracking. The floating parts
 * report their measured heights, from which the screen works out where the sheet stands and how
 * much of the map is hidden.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import type { TabParams } from '@/core/navigation/routes';
import { Screen } from '@/kit/Screen';
import { useFrameSize } from '@/platform/useFrameSize';

import { CategoryRow } from './CategoryRow';
import { DiscoveryMap } from './DiscoveryMap';
import { FloatingSheet } from './FloatingSheet';
import { LocationPrompt } from './LocationPrompt';
import { NearbyPanel } from './NearbyPanel';
import { TrackingMap } from './TrackingMap';
import { TrackingPanel } from './TrackingPanel';
import { useDiscovery } from './useDiscovery';
import { useOrderEnd } from './useOrderEnd';
import { useOwnPlace } from './useOwnPlace';
import { useTrackedOrder } from './useTrackedOrder';

/** The bottom bar floats below the sheet. */
const ABOVE_BAR = 92;
const GAP = 6;

/** The businesses around the customer on a map; while an order is under way, the way that it takes. */
export default function ExploreMapScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<TabParams, 'ExploreTab'>>();
  const { height } = useFrameSize();
  const { top, bottom } = useSafeAreaInsets();
  const own = useOwnPlace();
  // Runs while an order is tracked too, since hooks can't be skipped; its results just aren't
  // shown then.
  const discovery = useDiscovery(own.position);
  const tracking = useTrackedOrder(params);
  useOrderEnd(tracking.order);
  // Heights are 0 until the first layout reports them, so the positions below settle a moment
  // after the first render.
  const [barHeight, setBarHeight] = useState(0);
  const [sheetHeight, setSheetHeight] = useState(0);
  const [promptHeight, setPromptHeight] = useState(0);

  // On a frame 800 high the sheet takes at most 320. It derives from the frame and not from the
  // measured sheet, so measuring can't set off another change of size.
  const tallest = Math.round(height * 0.4);
  // The bar carries the carts as well.
  const sheetBottom = Math.max(bottom + ABOVE_BAR, barHeight + GAP);
  const { order } = tracking;
  // While an order is followed, there are no categories above the prompt.
  const promptTop = top + (order ? 12 : 64);
  // The map is told which strips at its top and foot are hidden. With insets of 50 and 34, a bar
  // of 110 and a sheet of 320, the sheet stands at max(126, 116) = 126 and covers 446 from below;
  // a prompt 70 high covers 50 + 64 + 70 = 184 from above. An old promptHeight does no harm once
  // the prompt is gone, as it counts only while the position is missing.
  const covered = {
    top: own.missing ? promptTop + promptHeight : top + 64,
    bottom: sheetBottom + sheetHeight,
  };
  return (
    <Screen>
      {order ? (
        <TrackingMap order={order} driver={tracking.driver} covered={covered} />
      ) : (
        <DiscoveryMap {...discovery} user={own.position} covered={covered} />
      )}
      {order ? null : (
        <View style={[styles.categories, { top: top + 8 }]}>
          <CategoryRow {...discovery} />
        </View>
      )}
      {own.missing ? (
        <View
          style={[styles.prompt, { top: promptTop }]}
          onLayout={({ nativeEvent }) => setPromptHeight(nativeEvent.layout.height)}
        >
          <LocationPrompt busy={own.busy} onEnable={own.enable} />
        </View>
      ) : null}
      <FloatingSheet
        bottom={sheetBottom}
        // Its field stays under the finger while a search finds less and less.
        minHeight={order ? undefined : tallest}
        maxHeight={tallest}
        onHeightChange={setSheetHeight}
      >
        {order ? (
          <TrackingPanel {...tracking} order={order} />
        ) : (
          <NearbyPanel {...discovery} locating={own.busy} onLocate={own.enable} />
        )}
      </FloatingSheet>
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/**
 * Only the sides are fixed here; top depends on the insets and is added at render. Using start and
 * end lets the layout follow the writing direction.
 */
const styles = StyleSheet.create({
  categories: { position: 'absolute', start: 0, end: 0 },
  prompt: { position: 'absolute', start: 12, end: 12 },
});
