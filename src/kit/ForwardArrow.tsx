import { Icon } from './Icon';
import { useLanguage } from './language';

interface Props {
  color: string;
  /** With a shaft, beside the words of a button. */
  long?: boolean;
  width?: number;
}

/** Says that a press leads on. It points where the reading direction goes. */
export function ForwardArrow({ color, long = false, width = 18 }: Props) {
  const { direction } = useLanguage();
  const [left, right] = long ? LONG : SHORT;
  return <Icon icon={direction === 'rtl' ? left : right} width={width} color={color} />;
}

const LONG = ['solar:arrow-left-linear', 'solar:arrow-right-linear'] as const;
const SHORT = ['solar:alt-arrow-left-linear', 'solar:alt-arrow-right-linear'] as const;
