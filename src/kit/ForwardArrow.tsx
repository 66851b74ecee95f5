import { Icon } from './Icon';
import { useLanguage } from './language';

/** Says that a press leads on. It points where the reading direction goes. */
export function ForwardArrow({ color }: { color: string }) {
  const { direction } = useLanguage();
  return (
    <Icon
      icon={direction === 'rtl' ? 'solar:alt-arrow-left-linear' : 'solar:alt-arrow-right-linear'}
      width={18}
      color={color}
    />
  );
}
