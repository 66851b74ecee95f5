/*
 * A card with one button whose target depends on the session: a signed-in user goes to the form
 * for a new business, inside the `BusinessManagement` navigator, and a guest to `Auth`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Gradient } from '@/kit/Gradient';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** Invites business owners. Guests sign in first. */
export function RegisterBusinessCard() {
  const text = useText();
  const navigation = useNavigation();
  // The button reads `user` when pressed, from the latest render, so once a guest has signed in
  // the same button leads to the form. `Auth` is opened without parameters and isn't told about
  // the form.
  const { user } = useAuth();
  return (
    <Gradient colors={[ZEZ_COLORS.deepPurple, ZEZ_COLORS.purple]} style={styles.card}>
      <View style={{ gap: 4 }}>
        <Text preset="title" role="heading" color={ZEZ_COLORS.card}>
          {text('home.registerBusiness')}
        </Text>
        <Text color={ZEZ_COLORS.card}>{text('home.registerBusinessDesc')}</Text>
      </View>
      <Text size={13} color={ZEZ_COLORS.softPurple}>
        {text('home.registerBusinessText')}
      </Text>
      <Button
        kind="white"
        icon="solar:user-plus-rounded-outline"
        text={text('home.registerBusinessBtn')}
        onPress={() =>
          user
            ? navigation.navigate('BusinessManagement', { screen: 'NewBusiness' })
            : navigation.navigate('Auth')
        }
      />
    </Gradient>
  );
}

/**
 * The card brings its own side margins, since the column it stands in on the home page has no
 * padding.
 */
const styles = StyleSheet.create({
  card: { gap: 16, marginHorizontal: 16, padding: 20, borderRadius: config.radius.large },
});
