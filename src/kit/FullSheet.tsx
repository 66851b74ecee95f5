import type { ReactNode } from 'react';
import { Modal } from 'react-native';

import { Screen } from './Screen';

interface Props {
  open: boolean;
  /** The phone's back button was pressed. */
  onClose: () => void;
  /** Called once the sheet is there; a field in it can take the focus from then on. */
  onShow?: () => void;
  background?: string;
  children: ReactNode;
}

/** A form or a gallery that covers the whole screen, in a window of its own. */
export function FullSheet({ open, onClose, onShow, background, children }: Props) {
  return (
    <Modal visible={open} animationType="slide" onRequestClose={onClose} onShow={onShow}>
      <Screen background={background}>{children}</Screen>
    </Modal>
  );
}
