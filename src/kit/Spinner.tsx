import { ActivityIndicator } from 'react-native';

import { ZEZ_COLORS } from './theme';

interface Props {
  size?: 'small' | 'large';
  color?: string;
}

export function Spinner({ size = 'small', color = ZEZ_COLORS.purple }: Props) {
  return <ActivityIndicator size={size} color={color} />;
}
