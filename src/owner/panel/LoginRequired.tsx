/*
 * Shows a guest a lock, a heading, a hint and a button that leads to the `Auth` route. It holds no
 * state of its own: `BusinessManagementScreen` renders it while there is no user, and puts the
 * panel in its place once there is one.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';

/** Stands in the place of the owner panel for guests. */
export function LoginRequired() {
  const navigation = useNavigation();
  const text = useText();
  // The tile's colours carry their opacity in the last two digits: 1A is 26 of 255, about 10%, and
  // 0D is 13 of 255, about 5%.
  return (
    <View style={styles.page}>
      <Gradient colors={['#6252A31A', '#6252A30D']} style={styles.tile}>
        <Icon icon="solar:lock-password-linear" width={44} color={ZEZ_COLORS.purple} />
      </Gradient>
      <Text preset="title" align="center" role="heading">
        {text('dashboard.loginRequired')}
      </Text>
      <Text color={ZEZ_COLORS.muted} align="center" style={styles.body}>
        {text('dashboard.loginRequiredHint')}
      </Text>
      <Button text={text('dashboard.signIn')} onPress={() => navigation.navigate('Auth')} />
    </View>
  );
}

/**
 * `flex: 1` takes the height that the bottom bar leaves, and the content is centred in it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  tile: { ...square(100), borderRadius: config.radius.large },
  body: { maxWidth: '80%' },
});
