import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { enableScreens } from 'react-native-screens';

import type { TabParams } from '@/core/navigation/routes';

import { MenusTab } from './MenusTab';
import { BusinessesScreen, ExploreMapScreen, HomeScreen, ProfileScreen } from './screens';

// As on a phone: a browser would go on drawing the tabs that are out of sight.
enableScreens();

const Tabs = createBottomTabNavigator<TabParams>();

/** The five tabs. Their screens draw the app's own bottom bar, so the navigator has none. */
export function MainTabs() {
  return (
    <Tabs.Navigator
      backBehavior="history"
      tabBar={() => null}
      screenOptions={{ headerShown: false }}
    >
      <Tabs.Screen name="MenusTab" component={MenusTab} />
      <Tabs.Screen name="HomeTab" component={HomeScreen} />
      <Tabs.Screen name="BusinessesTab" component={BusinessesScreen} />
      <Tabs.Screen name="ExploreTab" component={ExploreMapScreen} />
      <Tabs.Screen name="UserTab" component={ProfileScreen} />
    </Tabs.Navigator>
  );
}
