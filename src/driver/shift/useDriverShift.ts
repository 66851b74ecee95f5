import { useIsFocused } from '@react-navigation/native';
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { loadDriverAccess } from '@/account/profile/roleProbes';
import { answerOf } from '@/core/api/answerOf';
import { driverShiftKey, fetchDriverShift } from '@/core/api/driverShift';
import { useUserKey } from '@/core/session/userKey';
import { isLocationOn, mayLocateExactly } from '@/platform/location';

import { isDriverBackgroundTrackingRunning } from '../location/backgroundTracking';
import { syncDriverBackgroundTracking } from '../location/locationUpload';
import { useSighting } from './useSighting';

const RETRY_MS = 5000;
/** How long a driver may take for running a shift that dispatch has ended. */
const INTERVAL_MS = 30000;

/**
 * The driver's shift, asked for now and then, and each time that the screen or the app comes to the
 * front: dispatch can end it.
 */
export function useDriverShift() {
  const userKey = useUserKey();
  const {
    data: shift,
    dataUpdatedAt,
    error,
  } = useQuery({
    queryKey: driverShiftKey(userKey),
    queryFn: ({ signal }) => fetchDriverShift(signal),
    enabled: !!userKey,
    subscribed: useIsFocused(),
    staleTime: 0,
    refetchOnWindowFocus: 'always',
    // Behind other screens the driver's position is shared on, by the shift that is known.
    gcTime: Infinity,
    // Without any answer, a driver at work would read "Off shift", and nobody would see where they are.
    refetchInterval: ({ state: { data } }) => (data ? INTERVAL_MS : RETRY_MS),
  });

  // Dispatch begins and ends shifts too, so the tracking follows each answer.
  const { data: tracking } = useQuery({
    queryKey: ['driver-tracking', userKey, shift?.onShift, dataUpdatedAt],
    async queryFn() {
      const result = shift && (await syncDriverBackgroundTracking(shift.onShift));
      return {
        running: result ? result.started : await isDriverBackgroundTrackingRunning(),
        /** Also when the app is closed. */
        always: !!result?.started && result.permission === 'granted',
        /** Nobody sees the driver until they switch the device's location on. */
        locationOff: !(await isLocationOn().catch(() => true)),
        /** The driver lets the phone tell no more than the area. */
        roughly: !(await mayLocateExactly().catch(() => true)),
      };
    },
    enabled: !!userKey,
    placeholderData: keepPreviousData,
    staleTime: Infinity,
    gcTime: 0,
  });
  // Drivers can be refused a shift, too.
  const { data: isDriver } = useQuery({
    queryKey: ['role', 'driver', userKey],
    queryFn: loadDriverAccess,
    enabled: !shift && answerOf(error)?.status === 403,
  });
  const sighting = useSighting(!!shift?.onShift);
  return { shift, tracking: tracking && { ...tracking, sighting }, isNoDriver: isDriver === false };
}
