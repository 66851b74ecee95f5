import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DriverShift } from '@/core/api/driverShift';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Skeleton } from '@/kit/Skeleton';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { noteCover } from '@/platform/cover';

import { formatShiftClock } from './shiftTime';
import { ShiftClock } from './ShiftClock';

interface Props {
  /** Nothing as long as nobody knows: a driver at work would read that they aren't. */
  shift?: DriverShift;
  tracking?: Tracking;
  onPress: () => void;
  /** The shift is being started or ended. */
  changing: boolean;
}

/** Whether the phone tells where the driver is, and also when the app is closed. */
interface Tracking {
  running: boolean;
  always: boolean;
  locationOff: boolean;
  roughly: boolean;
  sighting: 'seen' | 'sought' | 'unseen';
}

/** Whether the driver works at the moment. A press starts the shift, or ends it. */
export function ShiftCard({ shift, tracking, onPress, changing }: Props) {
  const text = useText();
  const trouble = findTrouble(tracking);
  // Its line pushes down the buttons below.
  useLayoutEffect(noteCover, [trouble]);
  if (!shift) return <Skeleton width="100%" height={HEIGHT} radius={config.radius.large} />;
  const { onShift } = shift;
  const { color, background } = onShift ? ON : OFF;
  return (
    <Touchable
      // Two buttons in one place: the second of two quick taps doesn't take back what the first did.
      key={onShift ? 'end' : 'start'}
      final
      onPress={onPress}
      aria-disabled={changing}
      aria-busy={changing}
      style={[styles.card, { backgroundColor: background }]}
    >
      <Icon icon="solar:clock-circle-linear" width={28} color={color} />
      <View style={styles.words}>
        <Text preset="heading" color={color}>
          {text(onShift ? 'delivery.onShift' : 'delivery.offShift')}
        </Text>
        {onShift ? (
          <>
            <ShiftClock shift={shift}>{trouble ? '' : describeTracking(text, tracking)}</ShiftClock>
            {trouble ? (
              <Text size={13} weight="semiBold" color={ZEZ_COLORS.danger}>
                {text(trouble)}
              </Text>
            ) : null}
          </>
        ) : (
          <>
            <Text size={13}>
              {shift.todaySeconds
                ? `${text('delivery.todayTotal')} ${formatShiftClock(shift.todaySeconds)}`
                : text('delivery.startShiftHint')}
            </Text>
            <Text size={13}>{text('delivery.offShiftHint')}</Text>
          </>
        )}
      </View>
      {changing ? (
        <Spinner color={color} />
      ) : (
        <View style={[styles.pill, { backgroundColor: onShift ? config.colors.white : ON.color }]}>
          <Text weight="bold" color={onShift ? ON.color : config.colors.white}>
            {text(onShift ? 'delivery.endShift' : 'delivery.startShift')}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

/** What keeps others from seeing where the driver is. */
function findTrouble(tracking?: Tracking) {
  if (tracking?.locationOff) return 'delivery.locationOff';
  if (tracking?.sighting === 'unseen') return 'delivery.nobodySeesYou';
  if (tracking?.roughly) return 'delivery.seenRoughly';
}

function describeTracking(text: TextLookup, tracking?: Tracking) {
  if (!tracking?.running || tracking.sighting !== 'seen') return '';
  return text(tracking.always ? 'delivery.bgTrackingOn' : 'delivery.bgTrackingLimited');
}

const HEIGHT = 76;
const ON = { color: config.colors.success, background: config.colors.successSoft };
const OFF = { color: config.colors.warning, background: config.colors.warningSoft };

const styles = StyleSheet.create({
  card: {
    minHeight: HEIGHT,
    ...config.row,
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: config.radius.large,
  },
  words: { flex: 1, alignItems: 'flex-start' },
  pill: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: config.radius.round,
  },
});
