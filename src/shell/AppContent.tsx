import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { windowMetrics } from '@/platform/windowMetrics';

import { CoveredApp } from './CoveredApp';
import { InitialLoadingScreen } from './InitialLoadingScreen';

/**
 * The intro, and below it the app. The intro is drawn first, alone, so that it is seen at once; it
 * stays until the first screen is complete.
 */
export function AppContent() {
  const introDrawn = useIntroDrawn();
  const [splashDone, setSplashDone] = useState(false);
  const [appReady, setAppReady] = useState(false);
  // Each flag is set once and stays, so the overlay never returns.
  const showOverlay = !(splashDone && appReady);

  return (
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <View style={styles.root}>
        {introDrawn ? <CoveredApp covered={showOverlay} onReady={() => setAppReady(true)} /> : null}
        {showOverlay ? (
          <View style={styles.overlay}>
            <InitialLoadingScreen onFinish={() => setSplashDone(true)} />
          </View>
        ) : null}
      </View>
    </SafeAreaProvider>
  );
}

function useIntroDrawn() {
  const [drawn, setDrawn] = useState(false);
  useEffect(() => {
    // A task that a frame leaves behind runs once that frame is drawn.
    const frame = requestAnimationFrame(() => setTimeout(setDrawn, 0, true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return drawn;
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#F9FAFB' },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 9000, elevation: 9000 },
});
