import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { Picture } from '@/platform/Picture';
import { Pulse, type PulseProps } from '@/platform/Pulse';

type Looks = Pick<PulseProps, 'from' | 'to'>;

/** How the halo and the orb look breathed in and breathed out. */
export interface Breath {
  duration: number;
  halo: Looks;
  orb: Looks;
}

interface Props {
  breath: Breath;
  haloColor: string;
  /** The ring around the face. */
  style: StyleProp<ViewStyle>;
}

/** The assistant's face in a glowing orb. It breathes while its screen is in front. */
export function BreathingFace({ breath: { duration, halo, orb }, haloColor, style }: Props) {
  const pulse = { duration, running: useIsFocused() };
  return (
    <View style={styles.place}>
      <Pulse {...halo} {...pulse} style={[styles.halo, { backgroundColor: haloColor }]} />
      <Pulse {...orb} {...pulse} style={[styles.orb, style]}>
        <Picture source={avatar} style={styles.face} />
      </Pulse>
    </View>
  );
}

const styles = StyleSheet.create({
  // The halo reaches a little beyond it.
  place: { width: 40, height: 36, alignItems: 'center', justifyContent: 'center' },
  halo: { position: 'absolute', width: 40, height: 40, borderRadius: 20, pointerEvents: 'none' },
  orb: { width: 34, height: 34, borderRadius: 17 },
  face: { flex: 1, borderRadius: 15 },
});
