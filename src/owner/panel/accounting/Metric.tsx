import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { DirectedView } from '@/platform/DirectedView';

/** Figures, two to a row; a last odd one takes a row of its own. */
export const Metrics = ({ children }: { children: ReactNode }) => (
  <View style={styles.metrics}>{children}</View>
);

interface Props {
  label: string;
  /** An amount, a count or a code. */
  value: string | number;
  note?: string;
  icon?: string;
  highlighted?: boolean;
}

/**
 * One figure of an account. Owners compare amounts by their last digits, so in every language all of
 * it ends at the right.
 */
export function Metric({ label, value, note, icon, highlighted }: Props) {
  const { direction } = useLanguage();
  return (
    <DirectedView direction="ltr" style={[styles.metric, highlighted && styles.highlighted]}>
      <DirectedView direction={direction} style={styles.label}>
        {icon ? <Icon icon={icon} width={16} color={ZEZ_COLORS.purple} /> : null}
        <Text preset="caption" numberOfLines={2} style={{ flexShrink: 1 }}>
          {label}
        </Text>
      </DirectedView>
      <Text latin size={14} weight="bold" style={{ textAlign: 'right' }}>
        {value}
      </Text>
      {note ? (
        <Text size={11} color={ZEZ_COLORS.deepPurple}>
          {note}
        </Text>
      ) : null}
    </DirectedView>
  );
}

const styles = StyleSheet.create({
  metrics: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  metric: {
    flexGrow: 1,
    flexBasis: '46%',
    alignItems: 'flex-end',
    gap: 2,
    padding: 10,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  highlighted: { backgroundColor: ZEZ_COLORS.softPurple },
});
