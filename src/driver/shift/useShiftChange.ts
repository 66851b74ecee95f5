import { useQueryClient } from '@tanstack/react-query';

import { driverShiftKey, endShift, startShift, type DriverShift } from '@/core/api/driverShift';
import { tellFailure } from '@/core/api/failureReason';
import type { Sender } from '@/core/api/sender';
import { serverNow } from '@/core/api/serverClock';
import { useServerChange } from '@/core/api/useServerChange';
import { askFirst } from '@/core/chrome/askFirst';
import { useUserKey } from '@/core/session/userKey';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { getAppState, onAppState } from '@/platform/appState';
import { locate } from '@/platform/locate';
import { isLocationOn } from '@/platform/location';
import { showToast } from '@/platform/toast';

import {
  getBackgroundPermissionState,
  isBackgroundTrackingSupported,
} from '../location/backgroundTracking';
import { followFromStart, syncDriverBackgroundTracking } from '../location/locationUpload';
import { showDriverAlert } from '../driverAlert';
import { shouldShareDriverLocationForOrder } from '../tasks/deliveryStatus';
import type { DeliveryTask } from '../tasks/deliveryTasks';
import { askToBeFollowed } from './askToBeFollowed';
import { elapsedSeconds } from './shiftTime';

/**
 * Starts the driver's shift, or ends it: a press while that goes on does nothing. `inHand` are the
 * tasks that they have accepted.
 */
export function useShiftChange(shift: DriverShift | undefined, inHand: DeliveryTask[] = []) {
  const text = useText();
  const client = useQueryClient();
  const queryKey = driverShiftKey(useUserKey());

  const { run, busy } = useServerChange({
    of: ['driver shift'],
    async send(by, starting: boolean) {
      // Their session can end while the phone asks.
      if (starting && (!(await askToBeFollowed(text)) || by.hasLeft())) return false;
      await (starting ? followFromStart(() => startHere(by)) : endShift(by));
      return true;
    },
    onDone(changed, starting) {
      if (!changed) return;
      // The screen does so with each answer, but the driver can have left it.
      void syncDriverBackgroundTracking(starting);
      client.setQueryData<DriverShift>(queryKey, (before) => changeShift(before, starting));
      if (starting) return sayItStarted(text);
      showToast({
        kind: 'success',
        title: text('delivery.shiftEnded'),
        // Who still has something to bring is followed to the door.
        text: inHand.some(shouldShareDriverLocationForOrder)
          ? undefined
          : text('delivery.shiftEndedHint'),
      });
    },
    onFailed: (error) =>
      showDriverAlert(text, tellFailure(text, error, 'delivery.shiftToggleFailed').title),
    // It may have been changed by dispatch, or by a request whose answer was lost.
    onSettled: () => client.invalidateQueries({ queryKey }),
  });

  function toggleShift() {
    if (!shift?.onShift) return run(true);
    if (!inHand.length) return run(false);
    askFirst(text, {
      title: text('delivery.endShiftQuestion'),
      question: text('delivery.orderInHand'),
      action: text('delivery.endShift'),
      onYes: () => run(false),
    });
  }
  return { toggleShift, changing: busy };
}

async function startHere(by: Sender) {
  const search = locate();
  // With the location off, it is the phone's own question that takes the driver away from the app.
  const place = await ((await isLocationOn().catch(() => true))
    ? Promise.race([search, leavingApp()])
    : search);
  return startShift(by, place ? { lat: place.latitude, lng: place.longitude } : {});
}

/** Timers rest from then on, so a search without a result would keep the shift from starting. */
const leavingApp = () =>
  new Promise<null>((resolve) => {
    const endWatch = onAppState(end);
    function end(foreground: boolean) {
      if (foreground) return;
      endWatch();
      resolve(null);
    }
    end(getAppState() !== 'background');
  });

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
