/*
 * Puts the app's content inside the error boundary, which replaces all of it when drawing fails.
 */
import { AppContent } from './AppContent';
import { ErrorBoundary } from './ErrorBoundary';

export function App() {
  return (
    <ErrorBoundary>
      <AppContent />
    </ErrorBoundary>
  );
}
