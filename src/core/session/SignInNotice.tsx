import { useNavigation } from '@react-navigation/native';

import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';

/**
 * Stands in the place of what belongs to a user while nobody is signed in. A session can end on any
 * screen, and no other try would bring back what was there.
 */
export function SignInNotice({ icon = 'solar:lock-password-linear' }) {
  const text = useText();
  const navigation = useNavigation();
  return (
    <Notice
      icon={icon}
      title={text('profile.loginRequired')}
      button={{ text: text('auth.login'), onPress: () => navigation.navigate('Auth') }}
    />
  );
}
