import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';
import { Pulse } from '@/platform/Pulse';

const BREATH_MS = 1600;
const HALO = { from: { scale: 0.95, opacity: 0.22 }, to: { scale: 1.12, opacity: 0.06 } };
const CORE = { from: { scale: 1 }, to: { scale: 1.04 } };

/** The assistant's face, which breathes. */
export function AssistantOrb() {
  const focused = useIsFocused();
  return (
    <View style={styles.place}>
      <Pulse {...HALO} duration={BREATH_MS} running={focused} style={styles.halo} />
      <Pulse {...CORE} duration={BREATH_MS} running={focused} style={styles.core}>
        <Picture source={avatar} style={styles.face} />
      </Pulse>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  halo: {
    position: 'absolute',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ZEZ_COLORS.purple,
    pointerEvents: 'none',
  },
  core: {
    width: 34,
    height: 34,
    borderRadius: 17,
    borderWidth: 2,
    borderColor: ZEZ_COLORS.card,
    backgroundColor: ZEZ_COLORS.yellow,
  },
  face: { width: 30, height: 30, borderRadius: 15 },
});
