/*
 * Sets the colours and the pace of the breathing face for the assistant.
 */
import { StyleSheet } from 'react-native';

import { BreathingFace, type Breath } from '@/core/chrome/BreathingFace';
import { ZEZ_COLORS } from '@/kit/theme';

/**
 * The halo fades from 0.22 to 0.06 as it grows, while the orb swells by just 4 percent.
 */
const CALM: Breath = {
  duration: 1600,
  halo: { from: { scale: 0.95, opacity: 0.22 }, to: { scale: 1.12, opacity: 0.06 } },
  orb: { from: { scale: 1 }, to: { scale: 1.04 } },
};

/** Dudu at the top of a conversation. */
export const AssistantOrb = () => (
  <BreathingFace breath={CALM} haloColor={ZEZ_COLORS.purple} style={styles.orb} />
);

const styles = StyleSheet.create({
  orb: { borderWidth: 2, borderColor: ZEZ_COLORS.card, backgroundColor: ZEZ_COLORS.yellow },
});
