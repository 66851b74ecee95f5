import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { AppLanguage } from '@/i18n/languages';
import { useLocale } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

const TEXTS: Record<AppLanguage, Record<'title' | 'body' | 'button', string>> = {
  en: {
    title: 'Login Required',
    body: 'You need to sign in to access this page',
    button: 'Sign In',
  },
  ar: {
    title: 'تسجيل الدخول مطلوب',
    body: 'يجب تسجيل الدخول للوصول إلى هذه الصفحة',
    button: 'تسجيل الدخول',
  },
  ku: {
    title: 'چوونەژوورەوە پێویستە',
    body: 'پێویستە بچیتە ژوورەوە بۆ دیتنی ئەم پەڕەیە',
    button: 'چوونەژوورەوە',
  },
};

/** Stands in the place of the owner panel for guests. */
export function LoginRequired() {
  const navigation = useNavigation();
  const { title, body, button } = TEXTS[useLocale().locale];
  return (
    <View style={styles.page}>
      <Gradient colors={['#6252A31A', '#6252A30D']} style={styles.tile}>
        <Icon icon="solar:lock-password-linear" width={44} color={ZEZ_COLORS.purple} />
      </Gradient>
      <Text preset="title" align="center" role="heading">
        {title}
      </Text>
      <Text color={ZEZ_COLORS.muted} align="center" style={styles.body}>
        {body}
      </Text>
      <Button text={button} onPress={() => navigation.navigate('Auth')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  tile: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.large,
  },
  body: { maxWidth: '80%' },
});
