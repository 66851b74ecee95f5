/*
 * Draws one business of the nearby list as a pressable card, and a placeholder of the same outline
 * for loading. What is known of the business decides the picture, the place line, the label at the
 * end and where a press leads. Card and placeholder share the card style, so the list keeps its
 * shape when the businesses arrive.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { EMOJI_PICTURES } from './emojiPictures';
import type { NearbyBusiness } from './exploreFilters';

/**
 * The business and its estimate come from NearbyBusiness. As the card is memoized, it renders
 * again for new props only when one of the three changes identity, so a selection redraws just the
 * cards whose flag flips.
 */
interface Props extends NearbyBusiness {
  /** Its marker was tapped. */
  selected: boolean;
}

/** A business near the customer. It leads to its menu, or to its page when it has none. */
export const NearbyCard = memo(function NearbyCard({ business, estimate, selected }: Props) {
  const text = useText();
  const navigation = useNavigation();
  // The emoji stands in for the picture when the business has no image.
  const { id, name, category, city, image, emoji, hasMenu, menuId } = business;
  // Nobody knows what is near while nobody knows where the customer is.
  const place = estimate?.distanceLabel ?? city;

  function open() {
    // The menu needs an id of its own. A business said to have a menu but lacking menuId opens its
    // page instead, and one without either id does nothing when pressed. The estimate goes along
    // to the page, and may be undefined.
    if (hasMenu && menuId) navigation.navigate('BusinessMenu', { businessId: menuId });
    else if (id) navigation.navigate('BusinessDetail', { id, exploreDistanceInfo: estimate });
  }

  // With an estimate the distance stands beside the pin and the city joins the category above;
  // without one the city takes the place beside the pin and is left out above, so it isn't shown
  // twice. The selected style comes after the card's, so its border colour and background win.
  return (
    <Touchable onPress={open} style={[styles.card, selected && styles.selected]}>
      {image ? (
        <Photo source={image} icon="solar:shop-2-linear" style={styles.tile} />
      ) : (
        <View style={[styles.tile, styles.sign]}>
          <Icon icon={EMOJI_PICTURES[emoji]} width={30} />
        </View>
      )}
      <View style={{ flex: 1, gap: 2 }}>
        <Row gap={6}>
          <Text anyLanguage preset="label" weight="bold" numberOfLines={1} style={styles.name}>
            {name || text('explore.businessFallback')}
          </Text>
          {hasMenu ? <Pill tone="warning" text={text('explore.freeDelivery')} /> : null}
        </Row>
        <Text anyLanguage preset="caption" numberOfLines={1}>
          {[category, estimate && city].filter(Boolean).join(' • ')}
        </Text>
        <Row gap={4}>
          {place ? (
            <Icon icon="solar:map-point-linear" width={14} color={ZEZ_COLORS.muted} />
          ) : null}
          <Text anyLanguage preset="caption" numberOfLines={1} style={{ flex: 1 }}>
            {place}
          </Text>
          <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
            {text(hasMenu ? 'explore.viewMenu' : 'explore.viewDetails')}
          </Text>
        </Row>
      </View>
    </Touchable>
  );
});

/** The shape of a card that is still loading. */
export const NearbySkeleton = () => (
  <View style={styles.card} aria-hidden>
    <Skeleton width={58} height={58} radius={18} />
    <View style={{ flex: 1, gap: 8 }}>
      <Skeleton width="60%" height={14} />
      <Skeleton width="40%" height={10} />
      <Skeleton width="90%" height={10} />
    </View>
  </View>
);

/**
 * The tile's 58 by 58 with radius 18 is repeated in the skeleton, so change both together. A long
 * name shrinks through flexShrink and is cut to one line, which leaves room for the delivery pill.
 */
const styles = StyleSheet.create({
  card: {
    ...config.row,
    gap: 12,
    marginHorizontal: 12,
    padding: 8,
    ...config.framed,
    borderRadius: config.radius.medium,
  },
  selected: { borderColor: ZEZ_COLORS.yellow, backgroundColor: ZEZ_COLORS.softYellow },
  tile: { width: 58, height: 58, borderRadius: 18 },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  name: { flexShrink: 1 },
});
