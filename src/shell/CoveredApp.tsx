import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';

import { ZezPointsProvider } from '@/account/points/ZezPointsProvider';
import { queryClient } from '@/core/api/queryClient';
import { CartBars } from '@/core/chrome/cartBars';
import { flushPendingNotificationNavigation, navigationRef } from '@/core/navigation/navigationRef';
import { NotificationProvider } from '@/core/notifications/NotificationProvider';
import { AuthProvider } from '@/core/session/AuthProvider';
import { SettingsProvider } from '@/core/settings/SettingsProvider';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { BelowStatusBar } from '@/kit/BelowStatusBar';
import { ZEZ_COLORS } from '@/kit/theme';
import { ToastHostContext } from '@/kit/toastHost';

import { AppInitializer } from './AppInitializer';
import { AppNavigator } from './AppNavigator';
import './signOutCleanups';
import { useHomeWarmUp } from './useHomeWarmUp';

const ToastHost = lazy(() => import('./ToastHost'));
const toastHost = (
  <Suspense>
    <ToastHost />
  </Suspense>
);

/** What is seen of a screen whose code is still loading. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: ZEZ_COLORS.background },
};

interface Props {
  /** Whether the intro is still above it. */
  covered: boolean;
  /** The session is known, the home data is there, and the first screen is drawn. */
  onReady: () => void;
}

/** The providers and the navigation: all that the intro covers at first. */
export function CoveredApp({ covered, onReady }: Props) {
  const homeWarm = useHomeWarmUp();
  const [initReady, setInitReady] = useState(false);
  const [navReady, setNavReady] = useState(false);
  const ready = initReady && navReady && homeWarm;
  const report = useEffectEvent(onReady);
  useEffect(() => {
    if (ready) report();
  }, [ready]);

  const ordering = useOrdering(!covered);

  return (
    <BelowStatusBar>
      <QueryClientProvider client={queryClient}>
        <LocaleProvider onSwitch={loadHomeData}>
          <SettingsProvider>
            <AuthProvider>
              <ZezPointsProvider>
                <NotificationProvider>
                  <AppInitializer onReady={() => setInitReady(true)} />
                  <NavigationContainer
                    ref={navigationRef}
                    theme={theme}
                    documentTitle={{ enabled: false }}
                    onReady={() => {
                      setNavReady(true);
                      flushPendingNotificationNavigation();
                    }}
                  >
                    <ToastHostContext value={toastHost}>
                      <CartBars value={ordering?.cartBars ?? null}>
                        <AppNavigator />
                      </CartBars>
                      {ordering ? <ordering.OrderFeedbackPrompt /> : null}
                    </ToastHostContext>
                    {/* Nothing can be said before the first screen is seen. */}
                    {covered ? null : toastHost}
                  </NavigationContainer>
                </NotificationProvider>
              </ZezPointsProvider>
            </AuthProvider>
          </SettingsProvider>
        </LocaleProvider>
      </QueryClientProvider>
    </BelowStatusBar>
  );
}

async function loadHomeData(locale: AppLanguage) {
  const { prefetchHomeData } = await import('./firstTab');
  await prefetchHomeData(toContentLanguage(locale));
}

const loadLaterScreens = () => import('./laterScreens');

/** The first screen is drawn without the carts and the question how an order was. */
function useOrdering(wanted: boolean) {
  const [ordering, setOrdering] = useState<typeof import('./laterScreens')>();
  useEffect(() => {
    if (!wanted) return;
    loadLaterScreens().then(
      (loaded) => {
        void loaded.resumeCarts();
        setOrdering(loaded);
      },
      (error: Error) => console.warn('Error loading the carts:', error.message),
    );
  }, [wanted]);
  return ordering;
}
