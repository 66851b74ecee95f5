/*
 * Shows the saved businesses as cards, and sends a guest to sign-in instead. A failed load appears
 * in one of two places: as a note above the cards if there are some, or else in the empty area,
 * where NoFavourites chooses between failure, nothing saved and placeholders. Both parts read the
 * same store, so a retry from either updates the other.
 */
import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useFavourites } from '@/favourites/useFavourites';
import { useFollowingStore } from '@/favourites/useFollowingStore';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { LoadFailure } from '@/kit/LoadFailure';

import { MenuBusinessCard, MenuBusinessSkeleton } from './MenuBusinessCard';
import { NothingSaved, SavedBusinesses } from './SavedBusinesses';

const ICON = 'solar:heart-bold';

/** The businesses that the signed-in user has saved. */
export default function FollowingScreen() {
  const text = useText();
  const { following, failed, loadFollowing } = useFollowingStore();
  // A guest gets an empty area with nothing in it while sign-in takes over.
  const isGuest = useSignInInstead();
  useFavourites();
  return (
    <SavedBusinesses
      icon={ICON}
      businesses={following}
      renderCard={(business) => <MenuBusinessCard business={business} />}
      header={
        failed && following.length ? (
          <FailureNote text={text('favorites.loadError')} onRetry={loadFollowing} />
        ) : null
      }
      empty={isGuest ? null : <NoFavourites />}
    />
  );
}

/** Sign-in takes this screen's place for a guest: a step back from there must not lead here again. */
function useSignInInstead() {
  const navigation = useNavigation();
  const focused = useIsFocused();
  const { loading } = useAuth();
  // Also true while the session is still loading, when a missing key proves nothing yet.
  const isGuest = !useUserKey();
  // Waits until the session is known and this screen is in front, so that nothing is replaced
  // behind another screen. Focus is a dependency, so a guest who comes to it later is sent on
  // then.
  useEffect(() => {
    if (isGuest && !loading && focused) navigation.dispatch(StackActions.replace('Auth'));
  }, [isGuest, loading, focused, navigation]);
  return isGuest;
}

/** Says why there is no business to see. */
function NoFavourites() {
  const text = useText();
  const { list, loading, failed, loadFollowing } = useFollowingStore();
  // During a retry the failure gives way to the placeholders below.
  if (failed && !loading) {
    return <LoadFailure title={text('favorites.loadError')} onRetry={() => void loadFollowing()} />;
  }
  // A list that exists has been loaded, and this component stands where no cards are. Without a
  // list, the first load is still to come or under way.
  if (list) return <NothingSaved icon={ICON} />;
  return (
    <View style={{ gap: 12 }} aria-hidden>
      {[1, 2, 3].map((key) => (
        <MenuBusinessSkeleton key={key} />
      ))}
    </View>
  );
}
