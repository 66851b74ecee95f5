import { useNavigation } from '@react-navigation/native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { useAuth } from '@/core/session/AuthProvider';
import { Screen } from '@/kit/Screen';

import { BusinessManagementStack } from './BusinessManagementStack';
import { LoginRequired } from './LoginRequired';

/** The owner panel, for whoever is signed in. Its screens say so when there is no business yet. */
export default function BusinessManagementScreen() {
  const { user } = useAuth();
  const navigation = useNavigation();
  return (
    <Screen>
      {user ? (
        <BusinessManagementStack />
      ) : (
        <>
          <LoginRequired />
          <BottomNavBar navigation={navigation} />
        </>
      )}
    </Screen>
  );
}
