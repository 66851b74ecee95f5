import { useIsFocused } from '@react-navigation/native';
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { useUserKey } from '@/core/session/userKey';

import { isDriverBackgroundTrackingRunning } from '../location/backgroundTracking';
import { fetchDriverShift } from './shiftApi';
import { syncDriverBackgroundTracking } from '../location/locationUpload';

export const driverShiftKey = (userKey: string | null) => ['driver-shift', userKey];

/** The driver's shift, asked for again each time that the screen or the app comes to the front. */
export function useDriverShift() {
  const userKey = useUserKey();
  const {
    data: shift,
    dataUpdatedAt,
    isLoading: loading,
  } = useQuery({
    queryKey: driverShiftKey(userKey),
    queryFn: ({ signal }) => fetchDriverShift(signal),
    enabled: !!userKey,
    subscribed: useIsFocused(),
    staleTime: 0,
    refetchOnWindowFocus: 'always',
  });

  // Dispatch begins and ends shifts too, so the tracking follows each answer.
  const { data: tracking } = useQuery({
    queryKey: ['driver-tracking', userKey, shift?.onShift, dataUpdatedAt],
    async queryFn() {
      const result = shift && (await syncDriverBackgroundTracking(shift.onShift));
      return {
        running: await isDriverBackgroundTrackingRunning(),
        /** Also when the app is closed. */
        always: !!result?.started && result.permission === 'granted',
      };
    },
    enabled: !!userKey,
    placeholderData: keepPreviousData,
    staleTime: Infinity,
    gcTime: 0,
  });
  return { loading, shift, tracking };
}
