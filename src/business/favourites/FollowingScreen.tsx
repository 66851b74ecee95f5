import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { openTab } from '@/core/navigation/openTab';
import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useFavourites } from '@/favourites/useFavourites';
import { useFollowingStore } from '@/favourites/useFollowingStore';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';

import { MenuBusinessCard, MenuBusinessSkeleton } from './MenuBusinessCard';

/** The businesses that the signed-in user has saved. */
export default function FollowingScreen() {
  const text = useText();
  const navigation = useNavigation();
  const [barHeight, setBarHeight] = useState(0);
  const { following, failed, loadFollowing } = useFollowingStore();
  useFavourites();
  const isGuest = useSignInInstead();

  return (
    <Screen>
      <ScreenHead
        icon="solar:heart-bold"
        title={text('favorites.title')}
        subtitle={text('favorites.description')}
      />
      <FlatList
        data={following}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <MenuBusinessCard business={item} />}
        windowSize={10}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListHeaderComponent={
          failed && following.length ? (
            <FailureNote
              text={text('favorites.loadError')}
              button={{ text: text('common.retry'), onPress: () => void loadFollowing() }}
            />
          ) : null
        }
        ListEmptyComponent={isGuest ? null : <NoFavourites />}
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/** Sign-in takes this screen's place for a guest: a step back from there must not lead here again. */
function useSignInInstead() {
  const navigation = useNavigation();
  const focused = useIsFocused();
  const { loading } = useAuth();
  const isGuest = !useUserKey();
  useEffect(() => {
    if (isGuest && !loading && focused) navigation.dispatch(StackActions.replace('Auth'));
  }, [isGuest, loading, focused, navigation]);
  return isGuest;
}

/** Says why there is no business to see, and what to do about it. */
function NoFavourites() {
  const text = useText();
  const navigation = useNavigation();
  const { list, loading, failed, loadFollowing } = useFollowingStore();
  if (failed && !loading) {
    return <LoadFailure title={text('favorites.loadError')} onRetry={() => void loadFollowing()} />;
  }
  if (!list) {
    return (
      <View style={{ gap: 12 }} aria-hidden>
        {[1, 2, 3].map((key) => (
          <MenuBusinessSkeleton key={key} />
        ))}
      </View>
    );
  }
  return (
    <Notice
      icon="solar:heart-bold"
      title={text('favorites.emptyTitle')}
      text={text('favorites.emptyMessage')}
      button={{
        text: text('favorites.browseBusinesses'),
        onPress: () => openTab(navigation, { screen: 'BusinessesTab' }),
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16, paddingTop: 8 },
});
