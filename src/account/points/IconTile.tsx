import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { config } from '@/kit/theme';

/** An icon on a square in a pale tone of its colour. */
export function IconTile({ icon, color }: { icon: string; color: string }) {
  return (
    <View style={[styles.tile, { backgroundColor: `${color}22` }]}>
      <Icon icon={icon} width={22} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
  },
});
