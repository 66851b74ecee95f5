import type { ViewProps } from 'react-native';

/** The browser's screen reader says what comes or changes by its role. */
export const readAloud = (_: Pick<ViewProps, 'role' | 'aria-live'>) => undefined;
