import type { ComponentProps } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { IconButton } from './IconButton';
import { config, ZEZ_COLORS } from './theme';

interface Props extends ComponentProps<typeof IconButton> {
  /** Where on the map it lies. Maps aren't mirrored: left stays left. */
  style: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
}

/** An icon to press that lies on a map. */
export const MapButton = ({ style, ...button }: Props) => (
  <IconButton {...button} style={[styles.button, style]} />
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
});
