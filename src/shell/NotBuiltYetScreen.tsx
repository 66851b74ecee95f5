import { View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';

/** Stands in for every screen that the app doesn't have yet. */
export default function NotBuiltYetScreen() {
  const text = useText();
  return (
    <Screen>
      <View style={{ paddingTop: 12 }}>
        <BackButton />
      </View>
      <Notice icon="solar:star-shine-linear" title={text('common.comingSoon')} />
    </Screen>
  );
}
