import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DirectedView } from '@/platform/DirectedView';
import { useFrameSize } from '@/platform/useFrameSize';

import { CloseButton } from './CloseButton';
import { useLanguage } from './language';
import { Row } from './Row';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';

interface Props {
  open: boolean;
  onClose: () => void;
  /** Called once the sheet is there; a field in it can take the focus from then on. */
  onShow?: () => void;
  title?: string;
  /** Names the close button for screen readers; without it there is none. */
  closeLabel?: string;
  /** In the middle of the screen, or sliding up from its foot. */
  position?: 'center' | 'bottom';
  maxHeight?: number;
  children: ReactNode;
}

/** A card over the dimmed screen. A press beside it or the phone's back button closes it. */
export function Sheet({
  open,
  onClose,
  onShow,
  title,
  closeLabel,
  position = 'center',
  maxHeight,
  children,
}: Props) {
  const { direction } = useLanguage();
  const { width, height } = useFrameSize();
  const { bottom } = useSafeAreaInsets();
  const centered = position === 'center';
  const box = centered
    ? { width: width - 64, maxHeight: maxHeight ?? height - 128 }
    : { width, maxHeight: maxHeight ?? height * 0.7, paddingBottom: bottom };

  return (
    <Modal
      visible={open}
      transparent
      animationType={centered ? 'fade' : 'slide'}
      onRequestClose={onClose}
      onShow={onShow}
    >
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.backdrop, !centered && styles.atFoot]}
      >
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} aria-hidden tabIndex={-1} />
        <DirectedView direction={direction} style={[styles.box, !centered && styles.footBox, box]}>
          {title || closeLabel ? (
            <Row justify="space-between" style={styles.head}>
              <Text preset="heading" role="heading">
                {title}
              </Text>
              {closeLabel ? <CloseButton label={closeLabel} onPress={onClose} /> : null}
            </Row>
          ) : null}
          {children}
        </DirectedView>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  atFoot: { justifyContent: 'flex-end' },
  box: {
    flexShrink: 1,
    backgroundColor: ZEZ_COLORS.card,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    ...config.shadow.raised,
  },
  footBox: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  head: { paddingStart: 20, paddingEnd: 8, paddingTop: 8, minHeight: 52 },
});
