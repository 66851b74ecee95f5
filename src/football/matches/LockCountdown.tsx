/*
 * Shows a label and a running clock in one box; useCountdown turns the closing time into parts,
 * and compactCountdown turns those into text.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { compactCountdown } from '../challengeTime';
import { useCountdown } from '../useCountdown';

/** The time that is left to predict a match. */
export function LockCountdown({ locksAt }: { locksAt: number | null }) {
  const text = useText();
  // Without parts the clock stays blank, but the box and its label remain, so a parent that wants
  // neither must leave the component out.
  const parts = useCountdown(locksAt);
  return (
    <Row justify="space-between" style={styles.box}>
      <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple} style={{ flexShrink: 1 }}>
        {text('footballChallenge.predictionClosesIn')}
      </Text>
      <Text latin size={18} weight="bold" color={ZEZ_COLORS.deepPurple} style={styles.clock}>
        {parts && compactCountdown(parts)}
      </Text>
    </Row>
  );
}

/**
 * Digits of equal width keep the clock from shifting sideways as it ticks.
 */
const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: '#86EFAC',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  clock: { fontVariant: ['tabular-nums'] },
});
