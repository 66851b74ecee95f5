import { useContext, type ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DirectedView } from '@/platform/DirectedView';
import { GestureRoot } from '@/platform/GestureRoot';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';
import { windowMetrics } from '@/platform/windowMetrics';

import { useLanguage } from './language';
import { ToastHostContext } from './toastHost';

interface Props extends Pick<ModalProps, 'transparent' | 'animationType' | 'onShow'> {
  open: boolean;
  /** The phone's back button was pressed. */
  onClose: () => void;
  background: string;
  /** What screen readers call it. */
  label?: string;
  children: ReactNode;
}

/**
 * What covers a screen is a window of its own on a phone, and nothing of the app's own window
 * reaches into it. This one brings along what sheets need: the real safe area, the direction, room
 * for the keyboard, gestures, and a place for toasts, which would stay hidden behind it.
 */
export function SheetWindow({ open, onClose, background, label, children, ...modal }: Props) {
  const toastHost = useContext(ToastHostContext);
  return (
    <Modal visible={open} onRequestClose={onClose} aria-label={label} {...modal}>
      <GestureRoot style={{ flex: 1 }}>
        <SafeAreaProvider initialMetrics={windowMetrics}>
          <AboveKeyboard background={background}>{children}</AboveKeyboard>
          {toastHost}
        </SafeAreaProvider>
      </GestureRoot>
    </Modal>
  );
}

function AboveKeyboard({ background, children }: Pick<Props, 'background' | 'children'>) {
  const { direction } = useLanguage();
  const keyboard = useKeyboardHeight();
  return (
    <DirectedView
      direction={direction}
      style={{ flex: 1, backgroundColor: background, paddingBottom: keyboard }}
    >
      {children}
    </DirectedView>
  );
}
