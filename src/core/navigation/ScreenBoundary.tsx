/*
 * Shows a failure screen in place of a screen whose components throw while rendering, and offers a
 * way back and another try. The error switches a single flag, which decides what is rendered; a
 * retry clears the cached answers and then the flag. The failure screen is a function component of
 * its own because it needs hooks, which a class can't call.
 */
import { useNavigation } from '@react-navigation/native';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { queryClient } from '@/core/api/queryClient';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Screen } from '@/kit/Screen';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /**
   * A function, so that the screen's elements aren't even created while the failure is shown.
   */
  children: () => ReactNode;
}

/** Keeps a screen that can't be loaded or drawn from taking all others along. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  /**
   * React calls this when something below throws, and the returned state replaces the broken tree.
   */
  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(error: Error, info: ErrorInfo) {
    console.error('A screen failed:', error, info.componentStack);
  }

  /**
   * An arrow field keeps `this` bound when it is handed on as `onRetry`.
   */
  tryAgain = () => {
    // An answer that it can't draw would only fail again.
    void queryClient.resetQueries();
    // The screen is mounted afresh, so whatever state its components held before the failure is
    // gone.
    this.setState({ failed: false });
  };

  render() {
    return this.state.failed ? <FailedScreen onRetry={this.tryAgain} /> : this.props.children();
  }
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const text = useText();
  // Without a screen to go back to, only the retry is offered.
  const navigation = useNavigation();
  return (
    <Screen style={styles.screen}>
      <Text preset="heading">{text('errors.screenFailed')}</Text>
      <Row gap={12}>
        {navigation.canGoBack() ? (
          <Touchable onPress={() => navigation.goBack()} style={styles.button}>
            <Text>{text('common.back')}</Text>
          </Touchable>
        ) : null}
        <Touchable onPress={onRetry} style={[styles.button, styles.main]}>
          <Text color={ZEZ_COLORS.card}>{text('common.retry')}</Text>
        </Touchable>
      </Row>
    </Screen>
  );
}

/** Made of what the start has loaded anyway, since nothing else may be there. */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  main: { backgroundColor: ZEZ_COLORS.purple },
});
