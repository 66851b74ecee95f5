/*
 * Lets prize tokens fall without end behind the winner's words. One animated value runs from 0 to
 * FALL over and over, and each token derives its own height from it, so a single timing moves them
 * all and their distances hold. The loop starts when the component is mounted and stops when it
 * goes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { nativeDriver } from '@/platform/animation';

import { ARENA } from '../look';

/** From above the window to below it, at 100 points a second. */
const FALL = 720;
/**
 * Added to each height, so the path from 0 to 720 is drawn from -82 to 638, and a token enters
 * from above the edge.
 */
const START = -82;
/**
 * Tied to FALL: changing one without the other changes the speed.
 */
const DURATION_MS = 7200;

/**
 * `ahead` is how far down a token begins. It has to lie between 0 and FALL, or the input range
 * below would run backwards. `left` is also the key, so no two may be equal.
 */
const TOKENS = [
  { left: '9%', ahead: 0, tilt: '-14deg', icon: 'fluent-emoji-flat:trophy' },
  { left: '26%', ahead: 180, tilt: '13deg', icon: 'fluent-emoji-flat:wrapped-gift' },
  { left: '45%', ahead: 360, tilt: '-7deg', money: '50K د.ع' },
  { left: '67%', ahead: 100, tilt: '-12deg', icon: 'fluent-emoji-flat:dollar-banknote' },
  { left: '84%', ahead: 280, tilt: '15deg', icon: 'fluent-emoji-flat:trophy' },
  { left: '18%', ahead: 520, tilt: '8deg', money: '50K' },
] as const;

/** Prizes rain on the winner. */
export function WinnerRain() {
  // Made once and kept, since a new value on a later render would cut the tokens off from the
  // running loop.
  const [fallen] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rain = Animated.loop(
      Animated.timing(fallen, {
        toValue: FALL,
        duration: DURATION_MS,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    rain.start();
    return () => rain.stop();
  }, [fallen]);

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.sky]}>
      {TOKENS.map(({ left, ahead, tilt, ...token }) => {
        // Each begins at another height, and starts again from the top.
        const turn = FALL - ahead;
        // With `ahead` 180, `turn` is 540: the token falls from 98 to 638, jumps to -82 where the
        // input repeats, and is back at 98 when the value reaches 720. The next round starts
        // there, so no seam shows.
        const translateY = fallen.interpolate({
          inputRange: [0, turn, turn, FALL],
          outputRange: [ahead, FALL, 0, ahead].map((height) => height + START),
        });
        return (
          <Animated.View
            key={left}
            style={[styles.token, { left, transform: [{ translateY }, { rotate: tilt }] }]}
          >
            {'icon' in token ? (
              <Icon icon={token.icon} width={24} />
            ) : (
              <View style={styles.money}>
                <Text size={12} weight="bold" color={ARENA.gold}>
                  {token.money}
                </Text>
              </View>
            )}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // Behind the words, which have to be read meanwhile.
  sky: { overflow: 'hidden', pointerEvents: 'none', zIndex: -1 },
  token: { position: 'absolute', top: 0, opacity: 0.72 },
  money: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 14,
    backgroundColor: ARENA.grass,
  },
});
