import { StyleSheet, View } from 'react-native';

import { Badge } from '@/kit/Badge';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  title: string;
  subtitle?: string;
  icon: string;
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
  const { direction } = useLanguage();
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      style={[styles.row, danger && styles.danger, disabled && styles.disabled]}
    >
      <View style={[styles.square, { backgroundColor: `${color}1A` }]}>
        <Icon icon={icon} width={20} color={color} />
        <Badge count={badge} style={styles.badge} />
      </View>
      <View style={styles.texts}>
        <Text size={15} weight="bold" color={danger ? color : ZEZ_COLORS.text} numberOfLines={1}>
          {title}
        </Text>
        {subtitle ? (
          <Text preset="caption" numberOfLines={1}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {danger ? null : (
        <Icon
          icon={
            direction === 'rtl' ? 'solar:alt-arrow-left-linear' : 'solar:alt-arrow-right-linear'
          }
          width={18}
          color={ZEZ_COLORS.muted}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  danger: {
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: config.radius.large,
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
  disabled: { opacity: 0.62 },
  square: {
    width: 38,
    height: 38,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { position: 'absolute', top: -6, end: -6 },
  texts: { flex: 1 },
});
