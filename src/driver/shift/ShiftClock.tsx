import { useEffect, useState } from 'react';

import { serverNow } from '@/core/api/serverClock';
import { useInFront } from '@/core/navigation/useInFront';
import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';

import type { DriverShift } from './shiftApi';
import { elapsedSeconds, formatShiftClock } from './shiftTime';

interface Props {
  shift: DriverShift;
  /** Stands behind the times. */
  children: string;
}

/** How long the driver has worked, in this shift and today. It redraws nothing around it. */
export function ShiftClock({ shift, children }: Props) {
  const text = useText();
  const elapsed = elapsedSeconds(shift.startedAt, useSeconds());
  const today = `${text('delivery.todayTotal')} ${formatShiftClock(shift.todaySeconds + elapsed)}`;
  return (
    <Text size={13}>
      {[formatShiftClock(elapsed), today, children].filter(Boolean).join(' · ')}
    </Text>
  );
}

/** The time of now, each second anew while somebody can see it. */
function useSeconds() {
  const inFront = useInFront();
  const [now, setNow] = useState(() => serverNow());
  useEffect(() => {
    if (!inFront) return;
    const tick = () => setNow(serverNow());
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [inFront]);
  return now;
}
