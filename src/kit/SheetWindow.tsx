import { useContext, useEffect, useState, type ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { noteCover } from '@/platform/cover';
import { DirectedView } from '@/platform/DirectedView';
import { OwnLists } from '@/platform/OwnLists';
import { windowMetrics } from '@/platform/windowMetrics';

import { AboveKeyboard } from './AboveKeyboard';
import { MemoryProvider, useIsInWindow, useWindowMemory } from './keptState';
import { useLanguage } from './language';
import { ToastHostContext } from './toastHost';
import { groundTaps } from './useMeantPress';
import { useOwnScreenInFront } from './useOwnScreenInFront';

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
 * for the keyboard, and a place for toasts, which would stay hidden behind it.
 *
 * A tapped message opens its screen at any time. What covers the one before waits there, with what
 * `useKeptState` holds.
 *
 * A phone takes rows of a `FlatList` that are out of sight off the screen, and a window that one of
 * them has opened as well: the keyboard for that window is enough to push them out. So lists with
 * windows in them set `removeClippedSubviews` to false.
 */
export function SheetWindow({ open, onClose, background, label, children, ...modal }: Props) {
  const { direction } = useLanguage();
  const toastHost = useContext(ToastHostContext);
  const isNext = useTurn(open);
  const isVisible = useOwnScreenInFront() && open && isNext;
  const memory = useWindowMemory(open, label);
  useEffect(() => {
    if (!isVisible) return;
    noteCover();
    return noteCover;
  }, [isVisible]);
  return (
    <Modal
      visible={isVisible}
      onRequestClose={onClose}
      aria-label={label}
      // In a browser the window itself takes the focus, or a key that is still held would press
      // whatever stands first in it.
      tabIndex={-1}
      {...modal}
    >
      <SafeAreaProvider initialMetrics={windowMetrics}>
        <DirectedView
          {...groundTaps}
          direction={direction}
          style={{ flex: 1, backgroundColor: background }}
        >
          <AboveKeyboard>
            <MemoryProvider value={memory}>
              <OwnLists>{children}</OwnLists>
            </MemoryProvider>
          </AboveKeyboard>
        </DirectedView>
        {toastHost}
      </SafeAreaProvider>
    </Modal>
  );
}

/** Longer than a window takes to slide in. */
const OUTER_SHOWS_MS = 300;

/**
 * Whether a window may show. Two that return together, one opened from the other, have to come one
 * after the other: the first would lie on top, and take all keys and taps.
 */
function useTurn(open: boolean) {
  const isInWindow = useIsInWindow();
  const [waits, setWaits] = useState(open && isInWindow);
  useEffect(() => {
    if (!waits) return;
    const timer = setTimeout(setWaits, OUTER_SHOWS_MS, false);
    return () => clearTimeout(timer);
  }, [waits]);
  return !waits;
}
