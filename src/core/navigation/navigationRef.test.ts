/*
 * Checks that a destination waits while the navigation container isn't ready, and that safeGoBack
 * falls back to the tabs.
 */
import {
  flushPendingNotificationNavigation,
  navigateFromNotification,
  navigationRef,
} from './navigationRef';
import { safeGoBack } from './safeGoBack';

test('of the screens asked for before the app is ready, the last one opens, once', () => {
  const ready = jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();

  expect(navigateFromNotification({ name: 'Notifications' })).toBe(false);
  expect(navigateFromNotification({ name: 'BusinessDetail', params: { id: 3 } })).toBe(false);
  flushPendingNotificationNavigation();
  expect(navigate).not.toHaveBeenCalled();

  ready.mockReturnValue(true);
  // Two calls in a row: the first empties the wish before it navigates, so the second finds
  // nothing to open.
  flushPendingNotificationNavigation();
  flushPendingNotificationNavigation();
  // Only the later wish is left, and pop is false because BusinessDetail isn't Main.
  expect(navigate.mock.calls).toEqual([['BusinessDetail', { id: 3 }, { pop: false }]]);
});

test('back leads to the tabs from a screen that was opened first', () => {
  const navigation = { canGoBack: () => false, goBack: jest.fn(), navigate: jest.fn() };
  safeGoBack(navigation);
  expect(navigation.navigate).toHaveBeenCalledWith('Main', { screen: 'MenusTab' });
  expect(navigation.goBack).not.toHaveBeenCalled();
});
