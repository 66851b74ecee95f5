import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';
import { Pulse } from '@/platform/Pulse';

const BREATH_MS = 1450;

/** How the halo and the orb look breathed in and breathed out. */
const INACTIVE = {
  halo: { from: { scale: 0.88, opacity: 0.18 }, to: { scale: 1.08, opacity: 0.04 } },
  orb: { from: { scale: 0.96 }, to: { scale: 1.02 } },
};
const ACTIVE = {
  halo: { from: { scale: 0.92, opacity: 0.34 }, to: { scale: 1.18, opacity: 0.08 } },
  orb: { from: { scale: 1 }, to: { scale: 1.06 } },
};

/** The assistant's face. It breathes while its screen is in front. */
export function AINavOrb({ active }: { active: boolean }) {
  const focused = useIsFocused();
  const { halo, orb } = active ? ACTIVE : INACTIVE;
  return (
    <View style={styles.place}>
      <Pulse {...halo} duration={BREATH_MS} running={focused} style={styles.halo} />
      <Pulse
        {...orb}
        duration={BREATH_MS}
        running={focused}
        style={[styles.orb, active && styles.activeOrb]}
      >
        <Picture source={avatar} style={styles.face} />
      </Pulse>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: 40, height: 36, alignItems: 'center', justifyContent: 'center' },
  halo: {
    position: 'absolute',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ZEZ_COLORS.yellow,
    pointerEvents: 'none',
  },
  orb: {
    width: 34,
    height: 34,
    padding: 2,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: ZEZ_COLORS.purple,
  },
  activeOrb: { borderColor: ZEZ_COLORS.yellow, backgroundColor: ZEZ_COLORS.yellow },
  face: { flex: 1, borderRadius: 15 },
});
