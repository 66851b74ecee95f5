import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { gradientGround } from '@/platform/gradientGround';
import { useFrameSize } from '@/platform/useFrameSize';

import { ARENA } from '../look';

interface StageProps {
  /** Of its corners. */
  radius: number;
  children: (size: number) => ReactNode;
}

/** All lights are on what stands here. */
export function Stage({ radius, children }: StageProps) {
  // A low phone has to show all that stands below it, too.
  const size = Math.min(168, useFrameSize().height / 5);
  return (
    <View style={[styles.stage, { borderRadius: radius }]}>
      <View style={styles.light} />
      {children(size)}
    </View>
  );
}

/** Holds the names, on a ground on which they can be read. */
export const NamePanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.names}>{children}</View>
);

/** The last seconds, as large as they can be. */
export function FinalCountdown({ seconds }: { seconds: number }) {
  const text = useText();
  return (
    <View role="timer" aria-live="polite">
      <Text size={18} weight="bold" color={ARENA.paleGold} align="center">
        {text('footballChallenge.finalCountdown')}
      </Text>
      <Text latin size={92} weight="bold" color={ARENA.white} align="center" style={styles.number}>
        {seconds}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    alignSelf: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: 'rgba(252, 211, 77, 0.45)',
    backgroundColor: 'rgba(252, 211, 77, 0.12)',
  },
  light: {
    position: 'absolute',
    inset: -90,
    pointerEvents: 'none',
    ...gradientGround(
      'radial-gradient(circle, rgba(253, 224, 71, 0.5), rgba(253, 224, 71, 0.14) 42%, rgba(253, 224, 71, 0) 68%)',
    ),
  },
  names: {
    gap: 4,
    padding: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: 'rgba(252, 211, 77, 0.55)',
    backgroundColor: 'rgba(15, 9, 40, 0.68)',
  },
  number: { lineHeight: 104 },
});
