import { View, type ViewStyle } from 'react-native';

import type { HoldAreaProps } from './HoldArea';

/** A control that is held or dragged. It gets its touches by the props of a responder. */
export function HoldArea({ onActivate, style, ...rest }: HoldAreaProps) {
  const byKey = {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onActivate();
    },
    // A pointer counts its clicks; a screen reader doesn't.
    onClick: (event: MouseEvent) => event.detail === 0 && onActivate(),
  };
  return <View tabIndex={0} {...byKey} {...rest} style={[style, STILL]} />;
}

/** The browser would scroll the page, or offer to copy what is held. */
const STILL = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
