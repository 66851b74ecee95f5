import type { ViewProps } from 'react-native';

const MANNERS = { alert: 'assertive', status: 'polite' } as const;

/**
 * Lets the screen reader say what comes or changes: a browser's does so by the role, a phone's has to
 * be told.
 */
export function readAloud({ role, 'aria-live': live }: Pick<ViewProps, 'role' | 'aria-live'>) {
  const manner = live ?? MANNERS[role as keyof typeof MANNERS];
  return manner && { accessibilityLiveRegion: manner === 'off' ? ('none' as const) : manner };
}
