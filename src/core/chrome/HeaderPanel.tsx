/*
 * Draws the middle of the header in one of two forms, chosen by whether `onCityPress` is given.
 * With it, the mark stands beside a chip that names the city and opens the choice; without it, the
 * brand's name follows the mark. The panel measures itself on layout, and that width decides
 * whether the chip shows words or only icons. The size of the mark depends on the whole window
 * instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Picture } from '@/platform/Picture';
import { useFrameSize } from '@/platform/useFrameSize';

/** How the city choice of the menus tab stands. */
export type CityStatus = 'detecting' | 'attention' | 'selected' | 'unsupported';

/**
 * The status only changes the chip's colours. The words that explain it come separately in
 * `cityStatusLabel`, and without them the chip has a single line.
 */
export interface CityProps {
  cityLabel?: string;
  cityStatus?: CityStatus;
  cityStatusLabel?: string;
  /** Opens the choice of a city. Without it, the brand's name takes the chip's place. */
  onCityPress?: () => void;
}

/** Below this width the chip has no room for a readable name. */
const ROOM_FOR_CITY = 118;

/** Below this width the mark is drawn smaller, for the city's sake. */
const NARROW_FRAME = 350;

/** The middle of the header: the brand, or the brand's mark and the chosen city. */
export function HeaderPanel({ onCityPress, ...city }: CityProps) {
  // Zero means not measured yet. The chip is then drawn with its words, and drops them only after
  // a real width has proved too small.
  const [width, setWidth] = useState(0);
  // The smaller mark gives 8 points back to the chip.
  const markSize = useFrameSize().width < NARROW_FRAME ? 20 : 28;
  // The panel fills the room its neighbours leave, so its width doesn't depend on what the chip
  // shows, and hiding the name can't start a circle of new layouts. Rounding lets 117.6 pass as
  // 118, which is just enough for the name, and spares a drawing when only a fraction changes.
  return (
    <View
      style={[styles.panel, !!onCityPress && styles.withCity]}
      onLayout={({ nativeEvent: { layout } }) =>
        layout.width > 0 && setWidth(Math.round(layout.width))
      }
    >
      <Picture source={logotype} style={{ width: markSize, height: markSize }} fit="contain" />
      {onCityPress ? (
        <CityChip {...city} compact={width > 0 && width < ROOM_FOR_CITY} onPress={onCityPress} />
      ) : (
        <BrandName caption={config.colors.white} name={config.colors.yellowOnPurple} />
      )}
    </View>
  );
}

/** "Platform Ziruzi" in two lines, each in its colour. */
export function BrandName({ caption, name }: { caption: string; name: string }) {
  // The colours come from outside because the name stands on the purple panel here and on the
  // drawer's own ground there.
  const text = useText();
  return (
    <View style={{ flexShrink: 1 }}>
      <Text fixed size={10} weight="semiBold" color={caption} numberOfLines={1}>
        {text('auth.platform')}
      </Text>
      <Text fixed size={15} weight="bold" color={name} numberOfLines={1}>
        {text('auth.ziruzi')}
      </Text>
    </View>
  );
}

interface ChipProps extends Omit<CityProps, 'onCityPress'> {
  /** Only the icons. */
  compact: boolean;
  /**
   * Required here, unlike `onCityPress`, since the chip is only drawn when there is something to
   * open.
   */
  onPress: () => void;
}

function CityChip({ cityLabel, cityStatus, cityStatusLabel, compact, onPress }: ChipProps) {
  const text = useText();
  // An empty label counts as missing too, so the chip then invites the user to select a city.
  const city = cityLabel || text('menus.selectCity');
  // Only these two ask for the user's notice with a yellow chip. A city that is being detected or
  // is already selected looks plain.
  const marked = cityStatus === 'attention' || cityStatus === 'unsupported';
  // The label holds the city and its status even when only the icons are drawn, so a screen reader
  // loses nothing in a narrow header. A missing status is filtered out and leaves no trailing
  // comma.
  return (
    <Touchable
      label={[city, cityStatusLabel].filter(Boolean).join(', ')}
      onPress={onPress}
      hitSlop={8}
      style={[styles.chip, !!cityStatusLabel && styles.tall, marked && styles.marked]}
    >
      <Icon icon="solar:map-point-linear" width={14} color={ZEZ_COLORS.purple} />
      {compact ? null : (
        <View style={{ flexShrink: 1 }}>
          <Text
            anyLanguage
            fixed
            size={11}
            weight="bold"
            numberOfLines={1}
            style={{ lineHeight: 15 }}
          >
            {city}
          </Text>
          {cityStatusLabel ? (
            <Text
              fixed
              size={9}
              weight="semiBold"
              color={ZEZ_COLORS.muted}
              numberOfLines={1}
              style={{ lineHeight: 12 }}
            >
              {cityStatusLabel}
            </Text>
          ) : null}
        </View>
      )}
      <Icon icon="solar:alt-arrow-down-linear" width={12} color={ZEZ_COLORS.purple} />
    </Touchable>
  );
}

/**
 * The two lines of text take 15 + 12 = 27 points, which is why a chip with a status is raised from
 * 32 to 36. `withCity`, `tall` and `marked` work by replacing values of the style listed before
 * them, so their order in the arrays matters.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    minHeight: 54,
    ...config.row,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: 'rgba(254, 211, 4, 0.35)',
    backgroundColor: ZEZ_COLORS.purple,
  },
  withCity: { justifyContent: 'space-between', gap: 4, paddingStart: 7, paddingEnd: 5 },
  chip: {
    flexShrink: 1,
    maxWidth: 120,
    height: 32,
    ...config.row,
    gap: 2,
    paddingStart: 6,
    paddingEnd: 5,
    borderRadius: config.radius.round,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    backgroundColor: 'rgba(255, 255, 255, 0.94)',
  },
  tall: { height: 36 },
  marked: { borderColor: ZEZ_COLORS.yellow, backgroundColor: ZEZ_COLORS.softYellow },
});
