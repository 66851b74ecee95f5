/*
 * Draws `MapView` around a mocked `WebView` and plays the page's part by calling the handlers in
 * the props that the mock was last given. What the app tells the page shows up as injected
 * scripts. The steps build on each other: the page is loaded, says that it is ready, is ended and
 * begun anew, and then reports taps.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { RefObject } from 'react';
import type { WebViewProps } from 'react-native-webview';

import type { MapMarker } from './mapContent';
import { MapView } from './MapView';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockInjected = jest.fn();
let mockView: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: WebViewProps & { ref: RefObject<object> }) {
    mockView = props;
    ref.current = { injectJavaScript: mockInjected };
    return null;
  },
}));

const erbil = { latitude: 36.19, longitude: 44 };
const baghdad = { latitude: 33.3, longitude: 44.4 };

const tell = (message: unknown) =>
  act(async () => {
    // Strings go through untouched, so that text which isn't JSON can be sent too.
    const data = typeof message === 'string' ? message : JSON.stringify(message);
    mockView.onMessage!({ nativeEvent: { data } } as never);
  });

test('a page and the app tell each other of places, and of nothing else', async () => {
  const onPick = jest.fn();
  const onMarkerPress = jest.fn();
  const markers: MapMarker[] = [];
  const draw = (center: typeof erbil) => (
    <MapView label="Map" {...{ center, markers, onPick, onMarkerPress }} />
  );
  render(draw(erbil));
  // Lets the import of the page's text settle; until then no frame is drawn and `mockView` is
  // unset.
  await act(async () => undefined);
  const { html } = mockView.source as { html: string };
  expect(html).toContain('"center":{"latitude":36.19,"longitude":44}');
  expect(mockView.onShouldStartLoadWithRequest!({ url: 'https://example.org' } as never)).toBe(
    false,
  );

  screen.rerender(draw(baghdad));
  expect(mockInjected).not.toHaveBeenCalled();
  await tell({ type: 'ready' });
  expect(mockInjected).toHaveBeenCalledWith(
    'updateMap({"center":{"latitude":33.3,"longitude":44.4}}); true;',
  );
  expect((mockView.source as { html: string }).html).toBe(html);

  mockInjected.mockClear();
  // This mounts a new frame with the old text, which still names Erbil, so the next `ready` has to
  // bring all the content again.
  await act(async () => mockView.onRenderProcessGone!({} as never));
  await tell({ type: 'ready' });
  expect(mockInjected.mock.lastCall![0]).toContain('"center":{"latitude":33.3');

  for (const noise of ['{', 'null', { type: 'other', lat: 1, lon: 1 }]) await tell(noise);
  await tell({ type: 'mapClick', lat: 36.2 });
  // JSON has no number for infinity, so it comes as text.
  await tell({ type: 'mapClick', lat: 'Infinity', lon: 44 });
  expect(onPick).not.toHaveBeenCalled();
  await tell({ type: 'mapClick', lat: 36.2, lon: 44.1 });
  expect(onPick.mock.calls).toEqual([[{ latitude: 36.2, longitude: 44.1 }]]);

  await tell({ type: 'MARKER_CLICK', businessId: {}, businessName: 'Nobody' });
  await tell({ type: 'MARKER_CLICK', businessId: '7', businessName: 'Sara' });
  expect(onMarkerPress.mock.calls).toEqual([['7', 'Sara']]);
});
