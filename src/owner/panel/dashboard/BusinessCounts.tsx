/*
 * Counts the given businesses by their flags and shows four tiles, the first with the length of
 * the list and the others with one flag each. Everything is worked out anew on each render, so the
 * numbers follow the list that is passed in.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnBusiness } from '../../ownBusiness';

/** How many businesses there are, and how they stand with Ziruzi. */
export function BusinessCounts({ businesses }: { businesses: OwnBusiness[] }) {
  // Each flag is counted by itself, so the three needn't add up to the total. A business with none
  // of them set appears only in the total.
  const count = (state: 'is_active' | 'is_pending' | 'is_rejected') =>
    businesses.filter((business) => business[state]).length;
  return (
    <View style={styles.counts}>
      <Count name="totalBusinesses" value={businesses.length} icon="solar:buildings-2-linear" />
      <Count name="activeBusinesses" value={count('is_active')} icon="solar:check-circle-linear" />
      <Count
        name="pendingApproval"
        value={count('is_pending')}
        icon="solar:clock-circle-linear"
        color={config.colors.warning}
      />
      <Count
        name="rejectedBusinesses"
        value={count('is_rejected')}
        icon="solar:close-circle-linear"
        color={ZEZ_COLORS.danger}
      />
    </View>
  );
}

interface CountProps {
  /**
   * These are also the last parts of message keys: totalBusinesses is looked up as
   * dashboard.totalBusinesses. A new name needs its message too.
   */
  name: 'totalBusinesses' | 'activeBusinesses' | 'pendingApproval' | 'rejectedBusinesses';
  value: number;
  icon: string;
  color?: string;
}

function Count({ name, value, icon, color = ZEZ_COLORS.purple }: CountProps) {
  const text = useText();
  return (
    <View style={styles.count}>
      <Row justify="space-between">
        <Text latin size={26} weight="bold" color={color}>
          {value}
        </Text>
        <Icon icon={icon} width={24} color={color} />
      </Row>
      <Text preset="caption">{text(`dashboard.${name}`)}</Text>
    </View>
  );
}

/**
 * Two tiles take 92% and leave room for the gap, while a third would need 138% and wraps. flexGrow
 * then fills what is left of the row.
 */
const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  count: {
    flexGrow: 1,
    flexBasis: '46%',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
});
