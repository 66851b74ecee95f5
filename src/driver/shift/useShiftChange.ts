import { useQueryClient } from '@tanstack/react-query';

import { driverShiftKey, endShift, startShift, type DriverShift } from '@/core/api/driverShift';
import { serverNow } from '@/core/api/serverClock';
import { useServerChange } from '@/core/api/useServerChange';
import { useUserKey } from '@/core/session/userKey';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { isLocationOn } from '@/platform/location';
import { showToast } from '@/platform/toast';

import {
  getBackgroundPermissionState,
  isBackgroundTrackingSupported,
} from '../location/backgroundTracking';
import { showDriverAlert } from '../driverAlert';
import { locateForShift } from './locateForShift';
import { elapsedSeconds } from './shiftTime';

/** Starts the driver's shift, or ends it. A press while that goes on does nothing. */
export function useShiftChange(shift: DriverShift | undefined, hasActiveTask: boolean) {
  const text = useText();
  const client = useQueryClient();
  const queryKey = driverShiftKey(useUserKey());

  const { run, busy } = useServerChange({
    of: ['driver shift'],
    async send(by, starting: boolean) {
      const place = starting ? await locateForShift(text) : {};
      if (place) await (starting ? startShift(by, place) : endShift(by));
      return !!place;
    },
    onDone(changed, starting) {
      if (!changed) return;
      client.setQueryData<DriverShift>(queryKey, (before) => changeShift(before, starting));
      if (starting) return sayItStarted(text);
      showToast({
        kind: 'success',
        title: text('delivery.shiftEnded'),
        // Who still has something to bring is followed to the door.
        text: hasActiveTask ? undefined : text('delivery.shiftEndedHint'),
      });
    },
    onFailed: () => showDriverAlert(text, text('delivery.shiftToggleFailed')),
    // It may have been changed by dispatch, or by a request whose answer was lost.
    onSettled: () => client.invalidateQueries({ queryKey }),
  });

  return { toggleShift: () => run(!shift?.onShift), changing: busy };
}

async function sayItStarted(text: TextLookup) {
  const title = text('delivery.shiftStarted');
  const warn = (words: { title: string; text: string }) =>
    showToast({ kind: 'info', duration: 6000, ...words });
  if (!(await isLocationOn().catch(() => true))) {
    return warn({ title, text: text('delivery.shiftUnseenHint') });
  }
  if (isBackgroundTrackingSupported() && (await getBackgroundPermissionState()) !== 'granted') {
    return warn({
      title: text('delivery.bgLocationLimitedTitle'),
      text: text('delivery.bgLocationLimitedHint'),
    });
  }
  showToast({ kind: 'success', title, text: text('delivery.shiftStartedHint') });
}

/** The shift as it is from now on, until the server tells it itself. */
function changeShift(before: DriverShift | undefined, starting: boolean): DriverShift {
  const now = serverNow();
  const worked = elapsedSeconds(before?.startedAt ?? null, now);
  return {
    onShift: starting,
    startedAt: starting ? now : null,
    todaySeconds: (before?.todaySeconds ?? 0) + worked,
  };
}
