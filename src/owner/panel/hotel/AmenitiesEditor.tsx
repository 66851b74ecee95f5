/*
 * Shows the amenities a hotel can have as chips that are switched on and off. It draws the
 * selected keys it is given and keeps none itself: a tap passes a whole new array to onChange, and
 * the chip changes only once the parent hands that array back.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { HOTEL_COLORS, PartHead } from './hotelControls';
import { HOTEL_AMENITIES } from './hotelRecords';

interface Props {
  /** Their keys, in the order in which they were chosen. */
  selected?: string[];
  onChange?: (selected: string[]) => void;
}

export function AmenitiesEditor({ selected = [], onChange }: Props) {
  // A chosen key is filtered out and any other is added at the end, in a new array each time,
  // since React would not notice a change made in place. With wifi and pool chosen, toggling wifi
  // leaves pool, and toggling it again gives pool, wifi.
  const toggle = (key: string) =>
    onChange?.(selected.includes(key) ? selected.filter((one) => one !== key) : [...selected, key]);
  // The number in the heading is the length of selected, so a key that has no chip in
  // HOTEL_AMENITIES would be counted but not shown.
  return (
    <View style={{ gap: 12 }}>
      <PartHead title={`Amenities & Facilities (${selected.length})`} />
      <View style={styles.chips}>
        {HOTEL_AMENITIES.map(({ key, label, icon }) => {
          const on = selected.includes(key);
          const color = on ? HOTEL_COLORS.on : ZEZ_COLORS.muted;
          return (
            <Touchable
              key={key}
              role="checkbox"
              aria-checked={on}
              onPress={() => toggle(key)}
              style={[styles.chip, on && styles.on]}
            >
              <Icon icon={icon} width={18} color={color} />
              <Text size={13} weight={on ? 'semiBold' : 'regular'} color={color}>
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 44,
    ...config.row,
    gap: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: config.radius.round,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
  on: { borderColor: HOTEL_COLORS.on, backgroundColor: HOTEL_COLORS.onGround },
});
