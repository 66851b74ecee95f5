/*
 * Serves several routes with one page, and decides by the name of the route it stands on what
 * surrounds the picture. ExploreTab gets the bottom bar and no back button, Bookmarks gets both,
 * and a name outside the list gets only the back button. It has to be drawn inside a navigator,
 * which the hooks for the route and the navigation need.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import character from '@/assets/brand/dudu-character.png';
import BottomNavBar from '@/core/chrome/BottomNavBar';
import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { Screen } from '@/kit/Screen';
import { Text } from '@/kit/Text';
import { Picture } from '@/platform/Picture';

/**
 * Route names, compared as plain strings: when a route is renamed, the compiler doesn't point
 * here.
 */
const SCREENS_WITH_BAR = ['ExploreTab', 'UserFollowings', 'Bookmarks', 'BusinessManagement'];

/** Stands in for every screen that the app doesn't have yet. */
export default function NotBuiltYetScreen() {
  const text = useText();
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <Screen>
      {name === 'ExploreTab' ? null : (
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
      {SCREENS_WITH_BAR.includes(name) ? <BottomNavBar navigation={navigation} /> : null}
    </Screen>
  );
}

/**
 * The padding of 48 at the foot lifts the centred content 24 above the middle of its area.
 */
const styles = StyleSheet.create({
  back: { paddingTop: 12, paddingHorizontal: 16 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingBottom: 48,
  },
  character: { width: 160, height: 160 },
});
