/*
 * Draws the row of tabs that choose which list of tasks the driver sees. It keeps no state: the
 * parent passes the selected tab and the counts, and a press only hands the tab's key back through
 * onSelect. The highlight therefore moves once the parent passes the new value.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Badge } from '@/kit/Badge';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { DeliveryTab } from './tasks/deliveryTasks';

/**
 * The order here is the order on screen. `as const` keeps the keys and labels as literal types, so
 * that a key can index counts and be passed to onSelect.
 */
const TABS = [
  { tab: 'available', label: 'delivery.availableOrders' },
  { tab: 'active', label: 'delivery.activeDelivery' },
  { tab: 'history', label: 'delivery.deliveryHistory' },
] as const;

interface Props {
  selected: DeliveryTab;
  onSelect: (tab: DeliveryTab) => void;
  /** How many tasks wait in a tab. */
  counts: Partial<Record<DeliveryTab, number>>;
}

/**
 * A tab without a count hands 0 to its badge. On the dashboard that is history, which gets no
 * count, and active until its list has loaded.
 */
export function DeliveryTabs({ selected, onSelect, counts }: Props) {
  const text = useText();
  return (
    <View role="tablist" style={styles.row}>
      {TABS.map(({ tab, label }) => {
        const isSelected = tab === selected;
        return (
          <Touchable
            key={tab}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(tab)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text
              fixed
              size={13}
              weight="semiBold"
              align="center"
              color={isSelected ? ZEZ_COLORS.card : ZEZ_COLORS.text}
            >
              {text(label)}
            </Text>
            <Badge
              count={counts[tab] ?? 0}
              most={99}
              color={isSelected ? ZEZ_COLORS.yellow : ZEZ_COLORS.danger}
              textColor={isSelected ? ZEZ_COLORS.text : ZEZ_COLORS.card}
              style={styles.badge}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  tab: {
    flex: 1,
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 4,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  selected: { backgroundColor: ZEZ_COLORS.purple },
  badge: { position: 'absolute', top: -6, end: -4, ...config.shadow.soft },
});
