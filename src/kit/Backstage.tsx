import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { unseen } from '@/platform/unseen';

interface Props {
  hidden: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * What has its place before it is seen, or keeps it, scrolled and filled in, while something else
 * covers it. Hidden, nobody sees, hears or touches it.
 */
export const Backstage = ({ hidden, style, children }: Props) => (
  <View style={[style, hidden && unseen]} aria-hidden={hidden}>
    {children}
  </View>
);
