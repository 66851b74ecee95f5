import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  selected: boolean;
  onPress: () => void;
  icon?: string;
  /** Something else than an icon in front of the text. */
  before?: ReactNode;
  /** One of several that can be chosen together; otherwise another choice takes its place. */
  many?: boolean;
  disabled?: boolean;
  /** Stands out among the others until it is chosen. */
  accent?: boolean;
}

/** A choice on a pill. */
export function Chip({ text, selected, onPress, icon, before, many, disabled, accent }: Props) {
  const color = disabled ? ZEZ_COLORS.muted : selected ? ZEZ_COLORS.card : ZEZ_COLORS.text;
  return (
    <Touchable
      role={many ? 'checkbox' : 'radio'}
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.chip,
        accent && styles.accent,
        selected && styles.selected,
        disabled && styles.disabled,
      ]}
    >
      {icon ? <Icon icon={icon} width={16} color={color} /> : null}
      {before}
      <Text anyLanguage size={13} weight="semiBold" color={color} numberOfLines={1}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    minWidth: 44,
    ...config.row,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    ...config.framed,
  },
  accent: { borderColor: ZEZ_COLORS.yellow, backgroundColor: ZEZ_COLORS.yellow },
  selected: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.purple },
  disabled: { borderColor: config.colors.disabled, backgroundColor: config.colors.disabled },
});
