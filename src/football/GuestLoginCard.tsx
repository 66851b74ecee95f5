/*
 * Shows a card with the caller's title, a fixed hint about signing in to predict, and a button
 * that opens the `Auth` screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

/** Stands where somebody who has signed in sees something of their own. */
export function GuestLoginCard({ title }: { title: string }) {
  // The hint and the button are worded here, but `title` must come already translated.
  const text = useText();
  // The card navigates by itself, so it has to be rendered inside a navigator.
  const navigation = useNavigation();
  return (
    <Card style={styles.card}>
      <Text size={15} weight="bold">
        {title}
      </Text>
      <Text size={13} color={ZEZ_COLORS.muted}>
        {text('footballChallenge.loginToPredict')}
      </Text>
      <Button
        text={text('footballChallenge.login')}
        onPress={() => navigation.navigate('Auth')}
        style={{ alignSelf: 'flex-start' }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
