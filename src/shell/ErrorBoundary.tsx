/*
 * Catches what is thrown while the components below it draw, and shows the message with a button
 * instead. React first derives the failed state from the error, draws this page by it, and then
 * calls the method that logs. The button clears the state, so the children are mounted anew,
 * without the state they had; if they fail again, this page returns. Errors in event handlers and
 * promises don't come through here.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ZEZ_COLORS } from '@/kit/theme';

interface State {
  /**
   * Kept apart from the error, because code can throw null as well: the page still shows then,
   * with "Unknown error".
   */
  hasError: boolean;
  error: Error | null;
}

/**
 * Stands in for the app when a part of it fails to draw. It is outside of the fonts and the
 * languages, so it speaks English in the system's font.
 */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { hasError: false, error: null };

  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    // The component stack tells which component failed, which the error's own stack may not show.
    console.error('ErrorBoundary caught:', error, info.componentStack);
  }

  render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.screen}>
        <Text style={styles.title}>Something went wrong</Text>
        <Text style={styles.message}>{this.state.error?.message || 'Unknown error'}</Text>
        <Pressable
          role="button"
          style={styles.button}
          onPress={() => this.setState({ hasError: false, error: null })}
        >
          <Text style={styles.buttonText}>Try again</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: '#F9FAFB',
  },
  title: { fontSize: 18, fontWeight: '600', color: ZEZ_COLORS.text },
  message: { fontSize: 14, color: '#6B7280', textAlign: 'center' },
  button: {
    marginTop: 12,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderRadius: 16,
    backgroundColor: ZEZ_COLORS.purple,
  },
  buttonText: { color: ZEZ_COLORS.card, fontWeight: '600' },
});
