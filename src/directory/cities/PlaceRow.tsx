/*
 * Draws one row for a place and takes its role from the props. Without `chosen` it is a plain
 * button; with it, a radio button, or a checkbox if `many` is set. The row holds no state, so a
 * press changes its look only when the owner passes a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';

import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /**
   * Gives way to a check mark while the row is chosen.
   */
  icon?: string;
  name: string;
  /** For what can be chosen itself. */
  chosen?: boolean;
  /** It can be chosen together with others. */
  many?: boolean;
  /** A province leads to its cities. */
  leadsOn?: boolean;
  onPress: () => void;
}

/** A city or a province to press. */
export function PlaceRow({
  icon = 'solar:map-point-linear',
  name,
  chosen,
  many,
  leadsOn,
  onPress,
}: Props) {
  // False and undefined differ here: false is a choice not yet made and is announced as unchecked,
  // while undefined means that there is nothing to check.
  return (
    <Touchable
      role={chosen === undefined ? 'button' : many ? 'checkbox' : 'radio'}
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.row, chosen && styles.chosenRow]}
    >
      <View style={[styles.mark, chosen && styles.chosenMark]}>
        <Icon
          icon={chosen ? 'material-symbols:check-small-rounded' : icon}
          width={18}
          color={chosen ? ZEZ_COLORS.card : ZEZ_COLORS.purple}
        />
      </View>
      <Text weight="medium" numberOfLines={1} style={{ flex: 1 }}>
        {name}
      </Text>
      {leadsOn ? <ForwardArrow color={ZEZ_COLORS.muted} /> : null}
    </Touchable>
  );
}

/**
 * The transparent border takes up its 1 point from the start, so a row doesn't change size when it
 * is chosen and the border gets its colour.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    ...config.row,
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: ZEZ_COLORS.background,
  },
  chosenRow: { borderColor: ZEZ_COLORS.purple, backgroundColor: '#F4EEF9' },
  mark: { ...square(32), borderRadius: 10, backgroundColor: ZEZ_COLORS.softPurple },
  chosenMark: { backgroundColor: ZEZ_COLORS.purple },
});
