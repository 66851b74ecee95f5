/*
 * Shows businesses as markers in a full sheet, with a card for the one tapped. A tap stores the
 * marker's id in `selected`, which `findOnMap` turns back into a business. The location button
 * stores a `target`, which from then on takes the place of the overview as the map's centre.
 * `MarkedMap` is memoized, so that only new businesses, a new position or a new target reach the
 * map.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Business } from '@/core/records/business';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { FullSheet } from '@/kit/FullSheet';
import { MapButton } from '@/kit/MapButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import type { MapTarget } from '@/platform/maps/mapContent';
import { MapView } from '@/platform/maps/MapView';
import type { Position } from '@/platform/position';

import { findOnMap, listMarkers, overviewOf } from './businessMarkers';
import { MapBusinessCard } from './MapBusinessCard';
import { useOwnPosition } from './useOwnPosition';

interface ContentProps {
  businesses: readonly Business[];
  onClose: () => void;
}

/** Where some businesses are, and the user. */
export function BusinessesMapModal({ visible, ...content }: ContentProps & { visible: boolean }) {
  const text = useText();
  // Held outside the sheet's content, so a position once found is still there when the map begins
  // anew.
  const own = useOwnPosition(visible);
  return (
    <FullSheet open={visible} onClose={content.onClose} label={text('businesses.mobileMap')}>
      <BusinessesMap {...content} own={own} />
    </FullSheet>
  );
}

/**
 * Closer than the zoom of 13 with which the map opens on a single place.
 */
const NEAR_USER = 15;

interface MapProps extends ContentProps {
  own: ReturnType<typeof useOwnPosition>;
}

/** Begins anew each time that the map opens. */
function BusinessesMap({ businesses, own, onClose }: MapProps) {
  const text = useText();
  const [selected, setSelected] = useState<Id>();
  // Each press of the location button stores a new object, even for the same place, so the map
  // returns to the user after they have moved it away.
  const [target, setTarget] = useState<MapTarget>();
  // Compared with undefined because 0 is a valid identity: that of a first business without an id.
  // `findOnMap` needs the same list that the markers were made from, since an identity can be a
  // place in it.
  const business = selected === undefined ? undefined : findOnMap(businesses, selected);
  return (
    <>
      <Row gap={8} style={styles.head}>
        <Text preset="heading" role="heading" style={{ flex: 1 }}>
          {text('businesses.mobileMap')}
        </Text>
        <CloseButton label={text('common.close')} onPress={onClose} />
      </Row>
      <View style={{ flex: 1 }}>
        <MarkedMap
          businesses={businesses}
          user={own.position}
          target={target}
          onMarkerPress={setSelected}
        />
        <MapButton
          icon="solar:gps-linear"
          label={text('map.myLocation')}
          color={own.position ? ZEZ_COLORS.purple : config.colors.placeholder}
          onPress={() => own.press((place) => setTarget({ ...place, zoom: NEAR_USER }))}
          style={{ top: 12, right: 12 }}
        />
        {business ? (
          <MapBusinessCard
            business={business}
            onClose={() => setSelected(undefined)}
            onLeave={onClose}
          />
        ) : null}
      </View>
    </>
  );
}

interface MarkedMapProps {
  businesses: readonly Business[];
  user?: Position;
  target?: MapTarget;
  /**
   * Must keep its identity between renders, or `memo` has no effect. A state setter does.
   */
  onMarkerPress: (business: Id) => void;
}

/**
 * Stays as it is while the card of a business opens and closes: another `center` would bring the map
 * back to where it began.
 */
const MarkedMap = memo(function MarkedMap({
  businesses,
  user,
  target,
  onMarkerPress,
}: MarkedMapProps) {
  const text = useText();
  // Without the user's dot, which `overviewOf` gets separately; in both, the user would count
  // twice, and a user alone would no longer get a zoom.
  const markers = listMarkers(businesses);
  return (
    <MapView
      label={text('businesses.mobileMap')}
      center={target ?? overviewOf(markers, user)}
      markers={
        user
          ? [...markers, { kind: 'dot', position: user, caption: text('map.yourLocation') }]
          : markers
      }
      onMarkerPress={onMarkerPress}
      style={{ flex: 1 }}
    />
  );
});

const styles = StyleSheet.create({
  head: { paddingStart: 16, paddingEnd: 4, backgroundColor: ZEZ_COLORS.card },
});
