/*
 * Draws one pressable line with an icon tile, a badge on the tile, a title and an optional second
 * line. The caller supplies the texts and the action. With danger set, the same line becomes a
 * bordered card without an arrow, meant to stand outside a HubSection.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/kit/Badge';
import { ForwardArrow } from '@/kit/Arrows';
import { IconTile } from '@/kit/IconTile';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  title: string;
  subtitle?: string;
  icon: string;
  /**
   * Tints the icon tile, and in a danger row the title as well. Purple when left out.
   */
  color?: string;
  /** How much waits behind the row. */
  badge?: number;
  /** For what ends something: the row is a card of its own, in its colour and without an arrow. */
  danger?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** A row of the hub. */
export function HubRow({
  title,
  subtitle,
  icon,
  color = ZEZ_COLORS.purple,
  badge = 0,
  danger,
  disabled,
  onPress,
}: Props) {
  // Later styles win over earlier ones, so danger can replace the side padding of row, and the
  // fading of disabled applies to both kinds.
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      style={[styles.row, danger && styles.danger, disabled && styles.disabled]}
    >
      <IconTile icon={icon} color={color} style={styles.square}>
        <Badge count={badge} style={styles.badge} />
      </IconTile>
      <View style={styles.texts}>
        <Text size={15} weight="bold" color={danger ? color : ZEZ_COLORS.text} numberOfLines={1}>
          {title}
        </Text>
        {subtitle ? (
          <Text preset="caption" numberOfLines={2}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {danger ? null : <ForwardArrow color={ZEZ_COLORS.muted} />}
    </Touchable>
  );
}

/**
 * The danger card pads its sides by 15 and has a border of 1. Together that is the 16 of a plain
 * row, so the icons of both kinds line up.
 */
const styles = StyleSheet.create({
  row: { minHeight: 64, ...config.row, gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  danger: {
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: config.radius.large,
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
  disabled: { opacity: 0.62 },
  square: { width: 38, height: 38 },
  badge: { position: 'absolute', top: -6, end: -6 },
  texts: { flex: 1 },
});
