/*
 * Lays out the labelled figures of an account in a wrapping grid. A Metric takes its label and its
 * note as names below `accounting.` and translates them itself, while the value is shown as it
 * comes, so callers format money beforehand. Metrics merely wraps its children; what makes two
 * columns is the basis in the style of each Metric.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** Figures, two to a row; a last odd one takes a row of its own. */
export const Metrics = ({ children }: { children: ReactNode }) => (
  <View style={styles.metrics}>{children}</View>
);

/**
 * Cuts the prefix off the message keys: `accounting.paid` gives `paid`, and a key of another part
 * gives `never`. A label without a message therefore doesn't compile.
 */
type AccountingText<Key = MessageKey> = Key extends `accounting.${infer Name}` ? Name : never;

interface Props {
  label: AccountingText;
  /** An amount, a count or a code. */
  value: string | number;
  note?: AccountingText;
  icon?: string;
  highlighted?: boolean;
}

/** One figure of an account. */
export function Metric({ label, value, note, icon, highlighted }: Props) {
  const text = useText();
  return (
    <View style={[styles.metric, highlighted && styles.highlighted]}>
      <Row gap={6}>
        {icon ? <Icon icon={icon} width={16} color={ZEZ_COLORS.purple} /> : null}
        <Text preset="caption" numberOfLines={2} style={{ flexShrink: 1 }}>
          {text(`accounting.${label}`)}
        </Text>
      </Row>
      <Text latin size={14} weight="bold">
        {value}
      </Text>
      {note ? (
        <Text size={11} color={ZEZ_COLORS.deepPurple}>
          {text(`accounting.${note}`)}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Two bases of 46% and the gap of 8 fit in a row, three don't; flexGrow then shares out what is
 * left.
 */
const styles = StyleSheet.create({
  metrics: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  metric: {
    flexGrow: 1,
    flexBasis: '46%',
    alignItems: 'flex-start',
    gap: 2,
    padding: 10,
    ...config.framed,
    borderRadius: config.radius.small,
  },
  highlighted: { backgroundColor: ZEZ_COLORS.softPurple },
});
