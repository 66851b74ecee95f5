import { StyleSheet, View } from 'react-native';

import type { PictureProps } from './Picture';

/**
 * The browser's own element. React Native's image there measures itself whenever it comes into sight,
 * and that takes a frame in each list that moves.
 */
export function Picture({ source, style, fit = 'cover', label, onError }: PictureProps) {
  return (
    <View style={[styles.frame, style]}>
      <img
        src={String(source)}
        alt={label ?? ''}
        draggable={false}
        decoding="async"
        onError={onError}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
