/*
 * Draws the toasts, one component for each kind, which differ only in colour and icon and share
 * `Toast` for the rest. `Toast` joins two things that change over time: `useArrival` decides when
 * it takes presses, and `useFootRoom` how far it stays above the foot of the screen. Without
 * `hide` there is no close button.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';

import { useFootRoom } from './footRoom';

/** How long a toast takes to its place. */
const SLIDE_MS = 400;
/** Of what stands at the foot of most sheets. */
const BUTTONS_HEIGHT = 84;

type ToastProps = Pick<ToastConfigParams<unknown>, 'text1' | 'text2' | 'isVisible' | 'position'> & {
  hide?: () => void;
};

/** How each kind of toast is drawn. */
export const toastConfig = { success: SuccessToast, error: ErrorToast, info: InfoToast };

/**
 * This and the next two have to stay function declarations: `toastConfig` above reads them while
 * the module loads, when a `const` further down would not be set yet.
 */
function SuccessToast(props: ToastProps) {
  return <Toast {...props} accent={ZEZ_COLORS.purple} icon="solar:check-circle-bold" />;
}

function ErrorToast(props: ToastProps) {
  return <Toast {...props} accent={ZEZ_COLORS.danger} icon="solar:close-circle-bold" />;
}

function InfoToast(props: ToastProps) {
  return <Toast {...props} accent={ZEZ_COLORS.purple} icon="solar:info-circle-bold" />;
}

function Toast({
  text1,
  text2,
  isVisible,
  position,
  hide,
  accent,
  icon,
}: ToastProps & { accent: string; icon: string }) {
  const { direction } = useLanguage();
  const text = useText();
  const hasArrived = useArrival(isVisible);
  // At least 84, even if nothing has reported a height: 0 gives 84, 120 gives 120. It is used as a
  // margin only for toasts at the bottom.
  const footRoom = Math.max(useFootRoom(), BUTTONS_HEIGHT);
  return (
    // Before it is measured, a toast lies over the screen's header, and on its way it crosses the bar
    // at the foot. It would take their presses.
    <DirectedView
      direction={direction}
      style={[
        styles.toast,
        position === 'bottom' && { marginBottom: footRoom },
        !hasArrived && { pointerEvents: 'none' },
      ]}
      role="status"
    >
      <View style={[styles.stripe, { backgroundColor: accent }]} />
      <Icon icon={icon} width={20} color={accent} />
      <View style={styles.texts}>
        {text1 ? (
          <Text anyLanguage size={14} weight="semiBold">
            {text1}
          </Text>
        ) : null}
        {text2 ? (
          <Text anyLanguage size={13} color={ZEZ_COLORS.muted}>
            {text2}
          </Text>
        ) : null}
      </View>
      {hide ? (
        <Touchable label={text('common.close')} onPress={hide} hitSlop={6} style={styles.close}>
          <Icon icon="solar:close-circle-linear" width={18} color={config.colors.placeholder} />
        </Touchable>
      ) : null}
    </DirectedView>
  );
}

/**
 * Tells whether the toast has been visible for the whole slide. It starts as false, turns true 400
 * ms after `isVisible` does, and is false again once the toast is hidden.
 */
function useArrival(isVisible: boolean) {
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setArrived(true), SLIDE_MS);
    // Clearing the timer keeps a toast that is hidden early, say after 200 ms, from counting as
    // arrived. Resetting the state makes the next showing wait again, as the component may stay
    // mounted between two toasts.
    return () => {
      clearTimeout(timer);
      setArrived(false);
    };
  }, [isVisible]);
  return hasArrived;
}

/**
 * `overflow` cuts the stripe to the rounded corners, and the wider `paddingStart` keeps the icon
 * clear of its 4 points.
 */
const styles = StyleSheet.create({
  toast: {
    width: '90%',
    maxWidth: 400,
    minHeight: 56,
    ...config.row,
    gap: 12,
    paddingVertical: 10,
    paddingStart: 18,
    paddingEnd: 10,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
    overflow: 'hidden',
    ...config.shadow.raised,
  },
  stripe: { position: 'absolute', top: 0, bottom: 0, start: 0, width: 4 },
  texts: { flex: 1 },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
