import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useFrameSize } from '@/platform/useFrameSize';

import { BelowStatusBar } from './BelowStatusBar';
import { SheetWindow } from './SheetWindow';
import { ZEZ_COLORS } from './theme';

interface Props {
  open: boolean;
  /** The phone's back button was pressed. */
  onClose: () => void;
  /** What screen readers call it. */
  label?: string;
  background?: string;
  /** Behind the phone's status bar; a dark gallery gives its own ground. */
  topColor?: string;
  children: ReactNode;
}

/**
 * A form or a gallery that covers the whole screen. What stands in it is laid out as on a screen:
 * it begins below the status bar, and keeps clear of the safe area's bottom itself.
 */
export function FullSheet({
  open,
  onClose,
  label,
  background = ZEZ_COLORS.background,
  topColor,
  children,
}: Props) {
  const { width } = useFrameSize();
  return (
    <SheetWindow
      open={open}
      onClose={onClose}
      label={label}
      animationType="slide"
      background={background}
    >
      <BelowStatusBar color={topColor}>
        <View style={{ flex: 1, width, alignSelf: 'center' }}>{children}</View>
      </BelowStatusBar>
    </SheetWindow>
  );
}
