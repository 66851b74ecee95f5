import { useNavigation } from '@react-navigation/native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';

/** Stands in the place of a business that doesn't exist, or no longer. */
export function MissingBusiness() {
  const text = useText();
  const navigation = useNavigation();
  return (
    <>
      <ScreenHead />
      <Notice
        icon="solar:shop-2-linear"
        title={text('errors.pageNotFound')}
        button={{ text: text('common.back'), onPress: () => safeGoBack(navigation) }}
      />
    </>
  );
}
