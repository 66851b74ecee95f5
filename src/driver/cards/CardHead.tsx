import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { describeStatus, formatStatus } from '../tasks/deliveryStatus';

interface Props {
  status: string;
  /** What the order is called by. */
  code: string;
  /** What has to be collected, or that nothing has. It is the largest thing on the card. */
  due: string;
  /** What that amount is. */
  label?: string;
  /** Said in words, not as an amount. */
  inWords?: boolean;
  /** The money is settled. */
  isPast?: boolean;
  /** More about the money. */
  children?: ReactNode;
}

/** Where a task stands, and the money that goes with it. */
export function CardHead({ status, code, due, label, inWords, isPast, children }: Props) {
  const text = useText();
  const { icon, color, background, label: known } = describeStatus(status);
  return (
    <View style={{ gap: 12 }}>
      <Row gap={12}>
        <IconTile icon={icon} color={color} background={background} />
        <View style={styles.words}>
          <Text preset="heading" color={color}>
            {known ? text(known) : formatStatus(status)}
          </Text>
          <Text latin preset="caption">
            {code}
          </Text>
        </View>
      </Row>
      <View style={[styles.money, isPast && styles.settled]}>
        {label ? <Text preset="caption">{label}</Text> : null}
        <Text latin={!inWords} size={inWords ? 24 : isPast ? 20 : 32} weight="bold">
          {due}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, alignItems: 'flex-start' },
  money: {
    alignItems: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softYellow,
  },
  settled: { backgroundColor: ZEZ_COLORS.background },
});
