import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import stadium from '@/assets/footballChallenge/world-football-landing-hero.png';
import { gradientGround } from '@/platform/gradientGround';
import { Picture } from '@/platform/Picture';

import { PURPLE_GRADIENT } from './look';

interface Props {
  picture?: number;
  /** Between the picture and the words, so that they can be read. */
  wash: string;
  /** Shows through a faint picture, and alone when it can't be loaded. */
  ground?: string;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A surface with one of the challenge's pictures behind its content. */
export function PictureCard({
  picture = stadium,
  wash,
  ground = PURPLE_GRADIENT,
  opacity = 1,
  style,
  children,
}: Props) {
  const [failed, setFailed] = useState(false);
  return (
    <View style={[styles.card, gradientGround(ground), style]}>
      {failed ? null : (
        <Picture
          source={picture}
          onError={() => setFailed(true)}
          style={[StyleSheet.absoluteFill, styles.picture, { opacity }]}
        />
      )}
      <View style={[StyleSheet.absoluteFill, gradientGround(wash)]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
