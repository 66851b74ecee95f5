import { StyleSheet, View } from 'react-native';

import { Badge } from '@/kit/Badge';
import { Icon } from '@/kit/Icon';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  /** How many things are in the cart. */
  count: number;
  color: string;
}

/** A cart, with the number of things in it on its corner. */
export const CartIcon = ({ count, color }: Props) => (
  <View>
    <Icon icon="solar:cart-large-2-bold" width={26} color={color} />
    <Badge
      count={count}
      most={99}
      color={ZEZ_COLORS.yellow}
      textColor={ZEZ_COLORS.deepPurple}
      style={styles.badge}
    />
  </View>
);

const styles = StyleSheet.create({ badge: { position: 'absolute', top: -8, end: -10 } });
