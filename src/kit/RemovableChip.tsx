/*
 * Draws a text and a closing icon on one purple pill, the whole of which is the button that calls
 * onRemove. The list of chips belongs to the caller, who has to take the chip out.
 */
import { StyleSheet } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

/** Something that narrows a list, on a pill. A press takes it away. */
export const RemovableChip = ({ text, onRemove }: { text: string; onRemove: () => void }) => (
  <Touchable onPress={onRemove} hitSlop={4} style={styles.chip}>
    <Text
      anyLanguage
      size={13}
      weight="semiBold"
      color={ZEZ_COLORS.card}
      numberOfLines={1}
      style={{ flexShrink: 1 }}
    >
      {text}
    </Text>
    <Icon icon="solar:close-circle-bold" width={18} color={ZEZ_COLORS.card} />
  </Touchable>
);

/**
 * A long text shrinks to one cut line, so the icon keeps its room within the full width.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    minHeight: 36,
    ...config.row,
    gap: 6,
    paddingStart: 14,
    paddingEnd: 8,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.purple,
  },
});
