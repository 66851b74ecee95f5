import { ActivityIndicator, View } from 'react-native';

import { ZEZ_COLORS } from './theme';

interface Props {
  size?: 'small' | 'large';
  color?: string;
}

/** Says that something goes on. Screen readers hear it from the words or the control beside it. */
export function Spinner({ size = 'small', color = ZEZ_COLORS.purple }: Props) {
  return (
    <View aria-hidden>
      <ActivityIndicator size={size} color={color} />
    </View>
  );
}
