/*
 * Checks when the profile screen sends somebody to sign-in, using a real tab navigator and a
 * session that the tests change while the screen is mounted. What the screen shows is mocked away,
 * so only the route matters. The session is shared between the tests, and each one therefore sets
 * both user and loading before it renders.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { create } from 'zustand';

import type { SessionUser } from '@/core/session/sessionCheck';

import ProfileScreen from './ProfileScreen';

interface Session {
  user: SessionUser | null;
  loading: boolean;
  refreshUser: () => void;
}

/**
 * A store rather than a fixed object: useAuth subscribes to it, so a setState draws the mounted
 * screen again as a real change of session would.
 */
const mockSession = create<Session>(() => ({
  user: null,
  loading: true,
  refreshUser: jest.fn(),
}));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => mockSession() }));
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => ({ refreshZezPoints: jest.fn() }),
}));
jest.mock('./ProfileHub', () => ({ ProfileHub: () => null }));
jest.mock('./GuestWelcome', () => ({ GuestWelcome: () => null }));
jest.mock('@/core/chrome/BottomNavBar', () => () => null);

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const Other = () => null;

function App() {
  return (
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator>
        <Tabs.Screen name="UserTab" component={ProfileScreen} />
        <Tabs.Screen name="MenusTab" component={Other} />
        <Tabs.Screen name="Auth" component={Other} />
      </Tabs.Navigator>
    </NavigationContainer>
  );
}

/**
 * The ref has no current route until the container is ready, hence the optional access.
 */
const place = () => navigation.getCurrentRoute()?.name;
const goTo = (name: string) => act(() => navigation.navigate(name));

const change = (session: Partial<Session>) => act(() => mockSession.setState(session));

test('a guest is led to sign-in once it is known that they are one, and may come back', () => {
  change({ user: null, loading: true });
  render(<App />);
  expect(place()).toBe('UserTab');
  change({ loading: false });
  expect(place()).toBe('Auth');
  // Still a guest, and not sent away a second time: the lead to sign-in follows the change of
  // session, not each visit.
  goTo('UserTab');
  expect(place()).toBe('UserTab');
});

test('a session that ends leads to sign-in only from this screen', () => {
  change({ user: { id: 1 }, loading: false });
  render(<App />);
  // Tabs stay mounted once they have been visited, so the profile screen still hears the session
  // end from behind this one and must hold still.
  goTo('MenusTab');
  change({ user: null });
  expect(place()).toBe('MenusTab');

  change({ user: { id: 1 } });
  goTo('UserTab');
  // The same change as before, now with the profile in front, so the route is the only difference.
  change({ user: null });
  expect(place()).toBe('Auth');
});
