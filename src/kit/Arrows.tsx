import { Icon } from './Icon';
import { useLanguage } from './language';

interface Props {
  color: string;
  /** With a shaft. */
  long?: boolean;
  width?: number;
}

/** Says that a press leads on. It points where the reading direction goes. */
export function ForwardArrow(props: Props) {
  const { direction } = useLanguage();
  return <Arrow {...props} pointsLeft={direction === 'rtl'} />;
}

/** Says that a press leads back. */
export function BackArrow(props: Props) {
  const { direction } = useLanguage();
  return <Arrow {...props} pointsLeft={direction === 'ltr'} />;
}

function Arrow({ color, long, width = 18, pointsLeft }: Props & { pointsLeft: boolean }) {
  const [left, right] = long ? LONG : SHORT;
  return <Icon icon={pointsLeft ? left : right} width={width} color={color} />;
}

const LONG = ['solar:arrow-left-linear', 'solar:arrow-right-linear'] as const;
const SHORT = ['solar:alt-arrow-left-linear', 'solar:alt-arrow-right-linear'] as const;
