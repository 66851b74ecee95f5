import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';

import { countdownParts } from './challengeTime';

/** What is left until an instant. Only the component that shows it is drawn each second. */
export function useCountdown(instant: number | null) {
  const left = useTicking(1000, () => wholeSeconds((instant ?? 0) - serverNow()));
  return countdownParts(instant === null ? null : left, 0);
}

/** The same number for a whole second, and above 0 until the very end. */
const wholeSeconds = (left: number) => (left > 0 ? Math.floor(left / 1000) * 1000 + 1 : 0);
