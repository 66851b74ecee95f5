import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { BetweenSides } from '@/platform/BetweenSides';
import { useFrameSize } from '@/platform/useFrameSize';

import { CloseButton } from './CloseButton';
import { Row } from './Row';
import { SheetWindow } from './SheetWindow';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { useMeantPress } from './useMeantPress';

interface Props {
  open: boolean;
  onClose: () => void;
  /** Called once the sheet is there; a field in it can take the focus from then on. */
  onShow?: () => void;
  title?: string;
  /** A line below the title. */
  subtitle?: string;
  /** What screen readers call it, where there is no title. */
  label?: string;
  /** Names the close button for screen readers; without it there is none. */
  closeLabel?: string;
  /** Beside the close button, as `IconButton`s. */
  actions?: ReactNode;
  /** In the middle of the screen, or sliding up from its foot. */
  position?: 'center' | 'bottom';
  maxHeight?: number;
  /** For what takes a while to fill in: a press beside it does nothing. */
  staysOpen?: boolean;
  children: ReactNode;
}

/** A card over the dimmed screen. A press beside it or the phone's back button closes it. */
export function Sheet({ open, onClose, onShow, position = 'center', label, ...card }: Props) {
  return (
    <SheetWindow
      open={open}
      onClose={onClose}
      onShow={onShow}
      transparent
      animationType={position === 'center' ? 'fade' : 'slide'}
      background="rgba(0, 0, 0, 0.5)"
      label={card.title ?? label}
    >
      <BetweenSides>
        <SheetCard onClose={onClose} position={position} {...card} />
      </BetweenSides>
    </SheetWindow>
  );
}

function SheetCard({
  onClose,
  title,
  subtitle,
  closeLabel,
  actions,
  position,
  maxHeight,
  staysOpen,
  children,
}: Omit<Props, 'open' | 'onShow' | 'label'>) {
  const { width, height } = useFrameSize();
  const insets = useSafeAreaInsets();
  const { top, bottom } = insets;
  const close = useMeantPress(staysOpen ? undefined : onClose);
  const centered = position === 'center';
  const box = centered
    ? { width: width - 64, maxHeight: maxHeight ?? height - 128 }
    : { width, maxHeight: maxHeight ?? height * 0.7, paddingBottom: bottom };

  return (
    <View style={[styles.room, { paddingTop: top }, !centered && styles.atFoot]}>
      <Pressable style={StyleSheet.absoluteFill} onPress={close} aria-hidden tabIndex={-1} />
      <View style={[styles.box, !centered && styles.footBox, box]}>
        {centered ? null : <View style={styles.handle} />}
        {title || closeLabel ? (
          <Row style={styles.head}>
            <View style={{ flex: 1 }}>
              <Text preset="heading" role="heading">
                {title}
              </Text>
              {subtitle ? <Text preset="caption">{subtitle}</Text> : null}
            </View>
            {actions}
            {closeLabel ? <CloseButton label={closeLabel} onPress={onClose} /> : null}
          </Row>
        ) : null}
        {/* The card keeps clear of the screen's edges itself. */}
        <SafeAreaInsetsContext value={{ ...insets, top: 0, bottom: 0 }}>
          {children}
        </SafeAreaInsetsContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  atFoot: { justifyContent: 'flex-end' },
  box: {
    flexShrink: 1,
    backgroundColor: ZEZ_COLORS.card,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    ...config.shadow.raised,
  },
  footBox: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: ZEZ_COLORS.border,
  },
  // The close button's own room reaches to the edge, so that its icon ends where everything does.
  head: { minHeight: 56, paddingStart: 16, paddingEnd: 6, paddingVertical: 4 },
});
