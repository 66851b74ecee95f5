/*
 * Draws one rounded tab and keeps no state of its own. The parent's active flag switches the
 * background, label and icon colours together and is passed on as aria-selected.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  label: string;
  icon?: string;
  active: boolean;
  onPress: () => void;
  /**
   * Fires as the finger goes down, before onPress, so a caller can start work early; a press that
   * is then cancelled still fires it.
   */
  onPressIn?: () => void;
}

/** A part of a category, or its offers. */
export const SelectionTab = ({ label, icon, active, onPress, onPressIn }: Props) => (
  <Touchable
    role="tab"
    aria-selected={active}
    onPress={onPress}
    onPressIn={onPressIn}
    style={[styles.tab, active && styles.active]}
  >
    {icon ? (
      <Icon icon={icon} width={13} color={active ? ZEZ_COLORS.card : config.colors.red} />
    ) : null}
    <Text
      anyLanguage
      size={13}
      weight="semiBold"
      color={active ? ZEZ_COLORS.card : ZEZ_COLORS.purple}
      numberOfLines={1}
    >
      {label}
    </Text>
  </Touchable>
);

/**
 * The least size of 44 each way keeps a tab with a very short label easy to hit.
 */
const styles = StyleSheet.create({
  tab: {
    minHeight: 44,
    minWidth: 44,
    flexDirection: 'row',
    gap: 5,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  active: { backgroundColor: ZEZ_COLORS.purple },
});
