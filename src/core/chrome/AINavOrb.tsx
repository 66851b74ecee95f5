/*
 * Draws the face that leads to the assistant, picking one of two breaths and the colours that go
 * with it for `BreathingFace`.
 */
import { StyleSheet } from 'react-native';

import { ZEZ_COLORS } from '@/kit/theme';

import { BreathingFace, type Breath } from './BreathingFace';

const QUIET: Breath = {
  duration: 1450,
  halo: { from: { scale: 0.88, opacity: 0.18 }, to: { scale: 1.08, opacity: 0.04 } },
  orb: { from: { scale: 0.96 }, to: { scale: 1.02 } },
};
/**
 * Takes as long as the quiet one, but its halo is stronger at both ends, and its orb starts at
 * full size instead of below it.
 */
const LIVELY: Breath = {
  duration: 1450,
  halo: { from: { scale: 0.92, opacity: 0.34 }, to: { scale: 1.18, opacity: 0.08 } },
  orb: { from: { scale: 1 }, to: { scale: 1.06 } },
};

/** Leads to the assistant. It is livelier where the user is there already. */
export const AINavOrb = ({ active }: { active: boolean }) => (
  <BreathingFace
    breath={active ? LIVELY : QUIET}
    haloColor={ZEZ_COLORS.yellow}
    style={[styles.orb, active && styles.active]}
  />
);

/**
 * The active style changes colours only; the border keeps its width, so the orb keeps its size.
 */
const styles = StyleSheet.create({
  orb: {
    padding: 2,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: ZEZ_COLORS.purple,
  },
  active: { borderColor: ZEZ_COLORS.yellow, backgroundColor: ZEZ_COLORS.yellow },
});
