import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { WebView } from 'react-native-webview';

import { settings } from '../settings';
import type { MapContent } from './mapContent';

export interface MapFrameHandle {
  /** Tells the page what else it is to show. */
  update: (changes: Partial<MapContent>) => void;
}

export interface MapFrameProps {
  ref: Ref<MapFrameHandle>;
  /** The text of a map page. */
  page: string;
  /** For screen readers. */
  label: string;
  /** Whether a swipe stays in the page, and doesn't scroll what the map stands in. */
  takesSwipes: boolean;
  onMessage: (text: string) => void;
}

/** Where a map page messages to; only a browser has a page around the frame. */
export const frameHost = undefined;

/** The frame that a map page runs in. No other address opens in it, or because of it. */
export function MapFrame({ ref, page, label, takesSwipes, onMessage }: MapFrameProps) {
  const view = useRef<WebView>(null);
  const [run, setRun] = useState(0);
  useImperativeHandle(ref, () => ({
    update: (changes) =>
      view.current?.injectJavaScript(`updateMap(${JSON.stringify(changes)}); true;`),
  }));
  return (
    <WebView
      // A phone that is short of memory ends pages that are out of sight, and begins none again.
      key={run}
      onRenderProcessGone={() => setRun(run + 1)}
      ref={view}
      // Tile services want to know for whom they work.
      source={{ html: page, baseUrl: settings.webSite }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      // What isn't on this list would be handed to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={() => false}
      setSupportMultipleWindows={false}
      nestedScrollEnabled={takesSwipes}
      overScrollMode="never"
      accessibilityLabel={label}
      style={{ backgroundColor: 'transparent' }}
    />
  );
}
