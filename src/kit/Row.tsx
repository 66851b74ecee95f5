/*
 * Lays its children out in a line, centred across it and 8 apart unless told otherwise, and hands
 * other View props on.
 */
import { View, type ViewProps } from 'react-native';

import { readAloud } from '@/platform/readAloud';

import { keptStyle } from './keptStyle';

interface Props extends ViewProps {
  gap?: number;
  align?: 'center' | 'flex-start' | 'flex-end' | 'stretch';
  justify?: 'flex-start' | 'center' | 'space-between' | 'flex-end';
}

/** Things beside each other, from the start of the reading direction. */
export function Row({ gap = 8, align = 'center', justify, style, ...rest }: Props) {
  // Order matters: the caller's props win over those from readAloud, and its style over the row's.
  return (
    <View
      {...readAloud(rest)}
      {...rest}
      style={[
        keptStyle({ flexDirection: 'row', alignItems: align, justifyContent: justify, gap }),
        style,
      ]}
    />
  );
}
