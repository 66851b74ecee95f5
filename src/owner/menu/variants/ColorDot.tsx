import { View } from 'react-native';

import { config } from '@/kit/theme';

import { getFashionColorSwatch } from './fashionValues';

/** A colour, outlined so that it shows on any ground. */
export const ColorDot = ({ color, size = 14 }: { color: string; size?: number }) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: 1,
      borderColor: /^(white|cream)$/i.test(color) ? config.colors.slate : config.colors.glassRim,
      backgroundColor: getFashionColorSwatch(color),
    }}
  />
);
