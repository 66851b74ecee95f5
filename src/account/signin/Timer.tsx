import { useEffect, useEffectEvent, useState } from 'react';

import { twoDigits } from '@/i18n/numbers';
import { Text } from '@/kit/Text';

interface Props {
  min?: number;
  sec: number;
  color?: string;
  onEnd: () => void;
}

/**
 * Counts a wait down, from the time it is first shown. It goes by the clock, because it can't tick
 * while the app is in the background: the user is reading the code in another one.
 */
export function Timer({ min = 0, sec, color, onEnd }: Props) {
  const [end] = useState(() => Date.now() + (min * 60 + sec) * 1000);
  const [left, setLeft] = useState(min * 60 + sec);

  const tick = useEffectEvent(() => {
    const rest = Math.round((end - Date.now()) / 1000);
    setLeft(Math.max(rest, 0));
    if (rest <= 0) onEnd();
  });
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);

  return (
    <Text latin role="timer" weight="semiBold" color={color}>
      {twoDigits(Math.floor(left / 60))}:{twoDigits(left % 60)}
    </Text>
  );
}
