/*
 * Draws a purple panel with the logotype, a welcome and one button that leads to the Auth route.
 * It takes no props and keeps no state: whoever renders it decides that the user is a guest.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';

/** What the hub shows to somebody who isn't signed in. */
export function GuestWelcome() {
  const navigation = useNavigation();
  const text = useText();
  // The two circles come first so that the logotype, the text and the button are painted over
  // them.
  return (
    <View style={styles.panel}>
      <View style={[styles.circle, styles.upperCircle]} />
      <View style={[styles.circle, styles.lowerCircle]} />
      <View style={styles.frame}>
        <Picture source={logotype} fit="contain" style={styles.logotype} />
      </View>
      <Text preset="title" size={26} color={ZEZ_COLORS.card} align="center">
        {text('auth.welcome')}
      </Text>
      <Button
        kind="white"
        text={text('auth.login')}
        onPress={() => navigation.navigate('Auth')}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The circles lie partly outside the panel, the upper one by 72 at the top and at the end side,
 * and overflow hidden cuts them off at its edge. A radius of 120 is half of the 240 width, which
 * makes them round. Their start and end offsets swap sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 32,
    paddingVertical: 64,
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
    backgroundColor: ZEZ_COLORS.purple,
    overflow: 'hidden',
  },
  circle: {
    position: 'absolute',
    width: 240,
    height: 240,
    borderRadius: 120,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  upperCircle: { top: -72, end: -72 },
  lowerCircle: { bottom: -96, start: -88 },
  frame: { ...circle(120), backgroundColor: config.colors.glass },
  logotype: { width: 64, height: 64 },
  button: { alignSelf: 'stretch' },
});
