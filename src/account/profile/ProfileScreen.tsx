import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import BottomNavBar, { BAR_HEIGHT } from '@/core/chrome/BottomNavBar';
import { useAuth } from '@/core/session/AuthProvider';
import { useRefreshInView } from '@/core/session/useRefreshInView';
import { useSignInForGuests } from '@/core/session/useSignInForGuests';
import { useFavourites } from '@/favourites/useFavourites';
import { Screen } from '@/kit/Screen';
import { ScrollView } from '@/kit/scrolling';

import { GuestWelcome } from './GuestWelcome';
import { ProfileHub } from './ProfileHub';

/** The user's own corner of the app; for a guest, the way to sign in. */
export default function ProfileScreen() {
  const { user } = useAuth();
  const navigation = useNavigation();
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  useSignInForGuests();
  useFreshData();

  return (
    <Screen>
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: barHeight + 16 }}>
        {user ? <ProfileHub user={user} /> : <GuestWelcome />}
      </ScrollView>
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/** Asks for the user and the points each time they come into view. */
function useFreshData() {
  const { refreshUser } = useAuth();
  const { refreshZezPoints } = useZezPoints();
  useRefreshInView(() => {
    refreshUser({ silent: true });
    refreshZezPoints({ silent: true });
  });
  useFavourites();
}
