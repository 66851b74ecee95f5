/*
 * Tests the toast host together with a real sheet, on a device with set insets. Each host enters
 * itself in a shared list, and only the newest shows toasts, so the tests open and close the sheet
 * to move a toast between two hosts. Fake timers drive the clock too, by which a toast's remaining
 * time is reckoned.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text, View, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LocaleProvider } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
import { ToastHostContext } from '@/kit/toastHost';
import { showToast } from '@/platform/toast';

import ToastHost from './ToastHost';

// Has to be in place before the host is loaded, which works out its offsets once: 40 + 12 = 52 at
// the top and 48 + 12 = 60 at the bottom.
jest.mock('@/platform/windowMetrics', () => ({
  windowMetrics: {
    insets: { top: 40, bottom: 48, left: 0, right: 0 },
    frame: { x: 0, y: 0, width: 360, height: 740 },
  },
}));

beforeEach(() => jest.useFakeTimers());

/**
 * Has two places for a host: the one in the context is for the sheet, the other is the app's own.
 * The test ids tell them apart.
 */
function App({ sheet }: { sheet: boolean }) {
  return (
    <LocaleProvider>
      <ToastHostContext value={<ToastHost />}>
        <FullSheet open={sheet} onClose={() => undefined}>
          <View testID="content">
            <Insets />
          </View>
        </FullSheet>
      </ToastHostContext>
      <View testID="app">
        <ToastHost />
      </View>
    </LocaleProvider>
  );
}

function Insets() {
  const { top, bottom } = useSafeAreaInsets();
  return <Text>{`${top} ${bottom}`}</Text>;
}

test('a toast takes presses only while it is in its place', async () => {
  render(<App sheet={false} />);
  await act(async () => undefined);
  // Climbs from the close button to the root. A view on the way that refuses presses ends the
  // climb and makes the answer false; only past the root is there no view left.
  const takesPresses = () => {
    let view = screen.getByLabelText('Close').parent;
    while (view && StyleSheet.flatten(view.props.style)?.pointerEvents !== 'none')
      view = view.parent;
    return !view;
  };
  expect(takesPresses()).toBe(false);
  await act(async () => showToast({ kind: 'success', title: 'Saved', duration: 4000 }));
  // The toast has been asked for but isn't in its place yet.
  expect(takesPresses()).toBe(false);
  act(() => jest.advanceTimersByTime(1000));
  expect(takesPresses()).toBe(true);
  // Now 5000 ms have passed since the toast was asked for, more than its 4000.
  act(() => jest.advanceTimersByTime(4000));
  expect(takesPresses()).toBe(false);
});

test('a toast stands above the sheet that is open, and outlives it', async () => {
  render(<App sheet={false} />);
  // Opened only now, so that the sheet's host enters the list after the app's and is the newest.
  await act(async () => screen.rerender(<App sheet />));
  await act(async () => showToast({ kind: 'success', title: 'Saved' }));
  expect(screen.getByText('Saved')).toBeTruthy();
  expect(within(screen.getByTestId('app')).queryByText('Saved')).toBeNull();

  // One of the default four seconds is used up. When the sheet closes, its host leaves the list,
  // and the app's shows the same toast for the remaining 3000 ms.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => screen.rerender(<App sheet={false} />));
  expect(within(screen.getByTestId('app')).getByText('Saved')).toBeTruthy();
});

test('a sheet begins below the status bar, and leaves room for the keyboard', async () => {
  // Keeps the last listener for each event name, so that the test can play the keyboard itself.
  const listeners: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener;
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  render(<App sheet />);
  await act(async () => undefined);
  // The sheet starts below the status bar, so its content is told of no inset at the top.
  expect(screen.getByText('0 48')).toBeTruthy();
  // Finds the nearest view around the content that sets a bottom padding. Styles can be nested
  // lists, so they are flattened and merged, the later ones winning. Zero counts as set.
  const padding = () => {
    for (let view = screen.getByTestId('content').parent; view; view = view.parent) {
      const { paddingBottom } = Object.assign({}, ...[view.props.style].flat(9));
      if (paddingBottom !== undefined) return paddingBottom;
    }
  };
  expect(padding()).toBe(0);
  act(() => listeners.keyboardDidShow!({ endCoordinates: { height: 280 } } as KeyboardEvent));
  // The keyboard's height leaves out the navigation bar of 48 that it covers as well, so the
  // padding is 328. The content's own bottom inset drops to 0, or the bar would be counted twice.
  expect(padding()).toBe(280 + 48);
  expect(screen.getByText('0 0')).toBeTruthy();
});
