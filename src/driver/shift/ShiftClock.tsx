import type { DriverShift } from '@/core/api/driverShift';
import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';
import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';

import { elapsedSeconds, formatShiftClock } from './shiftTime';

interface Props {
  shift: DriverShift;
  /** Stands behind the times. */
  children: string;
}

/** How long the driver has worked, in this shift and today. It redraws nothing around it. */
export function ShiftClock({ shift, children }: Props) {
  const text = useText();
  const elapsed = useTicking(1000, () => elapsedSeconds(shift.startedAt, serverNow()));
  const today = `${text('delivery.todayTotal')} ${formatShiftClock(shift.todaySeconds + elapsed)}`;
  return (
    <Text size={13}>
      {[formatShiftClock(elapsed), today, children].filter(Boolean).join(' · ')}
    </Text>
  );
}
