/*
 * Draws the sign-in page and leaves it once somebody is signed in. LoginForm gets no props, so the
 * page learns of a sign-in through the `user` of useAuth and not from the form. useLeadOn watches
 * that value and calls leaveSignIn when a user appears after a time without one. The other ways
 * out are presses: the link at the top and the logotype both call resetToMain, and the button at
 * the end opens the BusinessesTab.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { openTab } from '@/core/navigation/openTab';
import { resetToMain } from '@/core/navigation/resetToMain';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Button } from '@/kit/Button';
import { Row } from '@/kit/Row';
import { Screen } from '@/kit/Screen';
import { ScrollView } from '@/kit/scrolling';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Picture } from '@/platform/Picture';

import { LoginForm } from './LoginForm';
import { leaveSignIn } from './leaveSignIn';

export default function LoginScreen() {
  const text = useText();
  const navigation = useNavigation();
  // Shared by the link at the top and the logotype. The wrapper hands resetToMain no arguments,
  // whatever a press passes along.
  const backToSite = () => resetToMain();
  useLeadOn();

  // lowerHalf comes first so that it lies behind the scrolling page, whose own background covers
  // it until the page is pulled away.
  return (
    <Screen>
      {/* Seen below the end of the page when it is pulled too far. */}
      <View style={styles.lowerHalf} />
      <AboveKeyboard>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <Row justify="flex-end" style={styles.top}>
            <TextLink text={text('auth.backToSite')} onPress={backToSite} />
          </Row>

          <View style={styles.overPurple}>
            <View style={styles.card}>
              <View style={styles.welcome}>
                <Touchable label={text('auth.ziruzi')} onPress={backToSite} style={styles.tile}>
                  <Picture source={logotype} style={styles.logotype} />
                </Touchable>
                <Text preset="title" role="heading" align="center">
                  {text('auth.loginToPanel')}
                </Text>
                <Text color={ZEZ_COLORS.muted} align="center">
                  {text('auth.welcomeMessage')}
                </Text>
              </View>
              <LoginForm />
            </View>
          </View>

          <View style={styles.about}>
            <Text size={18} weight="bold" color={ZEZ_COLORS.card} align="center">
              {text('auth.ziruziSlogan')}
            </Text>
            <Text size={14} color={ZEZ_COLORS.card} align="justify">
              {text('auth.ziruziDescription')}
            </Text>
            <Button
              kind="outline"
              text={text('auth.viewAllCenters')}
              onPress={() => openTab(navigation, { screen: 'BusinessesTab' })}
            />
          </View>
        </ScrollView>
      </AboveKeyboard>
    </Screen>
  );
}

/** The check of the stored session can end after the form was opened. */
function useLeadOn() {
  const { user } = useAuth();
  // Whoever has just pressed "Logout" is still there for a moment.
  const guest = useRef(!user);
  // Runs after the first render and after each change of `user`. If a user is present at the
  // start, `guest` is false and nothing happens; when that user goes, it turns true, and the next
  // one to appear leads on. Without the ref, someone in the middle of a logout would be sent
  // straight off this page.
  useEffect(() => {
    if (!user) guest.current = true;
    else if (guest.current) leaveSignIn();
  }, [user]);
}

/** How far the card reaches into the purple section. */
const OVERLAP = 180;

/**
 * The purple section is pulled up by 180 behind the card and padded by 180 + 32 = 212, so its text
 * starts 32 below the card's end. The zIndex of overPurple keeps the card in front, as the section
 * comes later and would otherwise be drawn over it. flexGrow lets the page and the section fill a
 * tall screen.
 */
const styles = StyleSheet.create({
  lowerHalf: {
    position: 'absolute',
    top: '50%',
    bottom: 0,
    start: 0,
    end: 0,
    backgroundColor: ZEZ_COLORS.purple,
  },
  page: { flexGrow: 1, backgroundColor: ZEZ_COLORS.background },
  top: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
  overPurple: { zIndex: 1, paddingHorizontal: 16 },
  card: {
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    gap: 24,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
  welcome: { alignItems: 'center', gap: 4 },
  tile: {
    ...square(72),
    marginBottom: 12,
    borderRadius: config.radius.large,
    borderWidth: 3,
    borderColor: ZEZ_COLORS.softYellow,
    backgroundColor: ZEZ_COLORS.purple,
  },
  logotype: { width: 44, height: 44 },
  about: {
    flexGrow: 1,
    gap: 16,
    marginTop: -OVERLAP,
    borderTopStartRadius: 32,
    borderTopEndRadius: 32,
    paddingTop: OVERLAP + 32,
    paddingHorizontal: 24,
    paddingBottom: 100,
    backgroundColor: ZEZ_COLORS.purple,
  },
});
