import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ZezPointsProvider } from '@/account/points/ZezPointsProvider';
import { GlobalMiniCartBar } from '@/cart/GlobalMiniCartBar';
import { GlobalMultiBusinessCartBar } from '@/cart/GlobalMultiBusinessCartBar';
import { queryClient } from '@/core/api/queryClient';
import { CartBars } from '@/core/chrome/cartBars';
import { flushPendingNotificationNavigation, navigationRef } from '@/core/navigation/navigationRef';
import { NotificationProvider } from '@/core/notifications/NotificationProvider';
import { AuthProvider } from '@/core/session/AuthProvider';
import { SettingsProvider } from '@/core/settings/SettingsProvider';
import { toContentLanguage } from '@/i18n/languages';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { BelowStatusBar } from '@/kit/BelowStatusBar';
import { useAppFonts } from '@/kit/fonts';
import { ToastHostContext } from '@/kit/toastHost';
import { prefetchHomeData } from '@/menus/homeData';
import { OrderFeedbackPrompt } from '@/orders/OrderFeedbackPrompt';
import { GestureRoot } from '@/platform/GestureRoot';
import { windowMetrics } from '@/platform/windowMetrics';

import { AppInitializer } from './AppInitializer';
import { AppNavigator } from './AppNavigator';
import { InitialLoadingScreen } from './InitialLoadingScreen';
import './signOutCleanups';
import { useHomeWarmUp } from './useHomeWarmUp';

const ToastHost = lazy(() => import('./ToastHost'));
const toastHost = (
  <Suspense>
    <ToastHost />
  </Suspense>
);

/**
 * The providers, the navigation, and an intro that covers the first screen until the session is
 * known and the home data is there.
 */
export function AppContent() {
  const { fontsLoaded } = useAppFonts();
  const homeWarm = useHomeWarmUp();
  const [splashDone, setSplashDone] = useState(false);
  const [initReady, setInitReady] = useState(false);
  const [navReady, setNavReady] = useState(false);
  // Each flag is set once and stays, so the overlay never returns.
  const showOverlay = !(splashDone && initReady && navReady && homeWarm);

  useEffect(() => {
    // The first screen is drawn without the carts; their bars come in above the tabs.
    if (!showOverlay) void import('@/cart/restoreCarts').then((carts) => carts.restoreCarts());
  }, [showOverlay]);

  if (!fontsLoaded) return null;
  return (
    <GestureRoot style={styles.root}>
      <SafeAreaProvider initialMetrics={windowMetrics}>
        <View style={styles.root}>
          <BelowStatusBar>
            <QueryClientProvider client={queryClient}>
              <LocaleProvider onSwitch={(locale) => prefetchHomeData(toContentLanguage(locale))}>
                <SettingsProvider>
                  <AuthProvider>
                    <ZezPointsProvider>
                      <NotificationProvider>
                        <AppInitializer onReady={() => setInitReady(true)} />
                        <NavigationContainer
                          ref={navigationRef}
                          documentTitle={{ enabled: false }}
                          onReady={() => {
                            setNavReady(true);
                            flushPendingNotificationNavigation();
                          }}
                        >
                          <ToastHostContext value={toastHost}>
                            <CartBars value={cartBars}>
                              <AppNavigator />
                            </CartBars>
                            <OrderFeedbackPrompt />
                          </ToastHostContext>
                          {/* Nothing can be said before the first screen is seen. */}
                          {showOverlay ? null : toastHost}
                        </NavigationContainer>
                      </NotificationProvider>
                    </ZezPointsProvider>
                  </AuthProvider>
                </SettingsProvider>
              </LocaleProvider>
            </QueryClientProvider>
          </BelowStatusBar>
          {showOverlay ? (
            <View style={styles.overlay}>
              <InitialLoadingScreen onFinish={() => setSplashDone(true)} />
            </View>
          ) : null}
        </View>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const cartBars = {
  MultiBusinessCartBar: GlobalMultiBusinessCartBar,
  MiniCartBar: GlobalMiniCartBar,
};

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#F9FAFB' },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 9000, elevation: 9000 },
});
