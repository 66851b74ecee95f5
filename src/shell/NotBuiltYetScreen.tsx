import { useNavigation, useRoute } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import character from '@/assets/brand/dudu-character.png';
import BottomNavBar from '@/core/chrome/BottomNavBar';
import Header, { type HeaderProps } from '@/core/chrome/Header';
import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { Screen } from '@/kit/Screen';
import { Text } from '@/kit/Text';
import { Picture } from '@/platform/Picture';

const ZezPointsMiniCard = lazy(async () => ({
  default: (await import('./laterScreens')).ZezPointsMiniCard,
}));

/** The tabs and their headers. */
const TABS: Record<string, HeaderProps | null> = {
  HomeTab: { leftAction: 'addresses' },
  BusinessesTab: {},
  ExploreTab: null,
};

const SCREENS_WITH_BAR = ['Addresses', 'FAQ', 'UserFollowings', 'Bookmarks', 'BusinessManagement'];

/** Stands in for every screen that the app doesn't have yet. */
export default function NotBuiltYetScreen() {
  const text = useText();
  const navigation = useNavigation();
  const { name } = useRoute();
  const header = TABS[name];
  return (
    <Screen>
      {header ? <Header {...header} /> : null}
      {name === 'HomeTab' ? (
        <Suspense>
          <View style={styles.card}>
            <ZezPointsMiniCard />
          </View>
        </Suspense>
      ) : null}
      {name in TABS ? null : (
        <View style={styles.back}>
          <BackButton />
        </View>
      )}
      <View style={styles.content}>
        <Picture source={character} style={styles.character} fit="contain" />
        <Text preset="title" align="center">
          {text('common.comingSoon')}
        </Text>
      </View>
      {name in TABS || SCREENS_WITH_BAR.includes(name) ? (
        <BottomNavBar navigation={navigation} />
      ) : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  back: { paddingTop: 12, paddingHorizontal: 16 },
  card: { paddingTop: 16 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingBottom: 48,
  },
  character: { width: 160, height: 160 },
});
