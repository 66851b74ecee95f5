/*
 * Draws one entry of the drawer as a touchable row with an icon, a title, a description and a
 * badge. It keeps no state: the parent decides whether the row is active, what it counts and what
 * a press does. Its texts are looked up by the entry's name, so a new entry needs translations
 * under matching keys.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Badge } from '@/kit/Badge';
import { IconTile } from '@/kit/IconTile';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { DrawerEntry } from './panelEntries';

interface Props {
  entry: DrawerEntry;
  /** It is the screen beside the drawer. */
  active: boolean;
  /** What waits there. */
  count: number;
  onPress: () => void;
}

export function PanelEntryRow({ entry, active, count, onPress }: Props) {
  const text = useText();
  // An entry named reviews reads dashboard.reviews and dashboard.reviewsDesc. The title of home
  // comes from navigation.home instead, though its description still comes from
  // dashboard.homeDesc.
  const { name, icon } = entry;
  const color = active ? ZEZ_COLORS.purple : ZEZ_COLORS.muted;
  return (
    <Touchable
      aria-current={active ? 'page' : undefined}
      onPress={onPress}
      style={[styles.row, active && styles.active]}
    >
      <IconTile icon={icon} color={color} style={styles.tile} />
      <View style={{ flex: 1 }}>
        <Text size={14} weight={active ? 'bold' : 'regular'} color={color} numberOfLines={1}>
          {text(name === 'home' ? 'navigation.home' : `dashboard.${name}`)}
        </Text>
        <Text size={11} color={ZEZ_COLORS.muted} numberOfLines={2}>
          {text(`dashboard.${name}Desc`)}
        </Text>
      </View>
      <Badge count={count} most={99} color={config.colors.warning} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    ...config.row,
    gap: 12,
    paddingHorizontal: 6,
    borderRadius: config.radius.small,
  },
  active: { backgroundColor: ZEZ_COLORS.softPurple },
  tile: { width: 40, height: 40 },
});
