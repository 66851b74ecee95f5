import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

import { useLanguage } from './language';

interface Props extends Omit<LinearGradientProps, 'start' | 'end'> {
  /** From the start side straight to the end side, instead of from corner to corner. */
  level?: boolean;
}

/** A surface whose colours run in the reading direction. */
export function Gradient({ level, ...rest }: Props) {
  const { direction } = useLanguage();
  const [from, to] = direction === 'rtl' ? [1, 0] : [0, 1];
  return <LinearGradient start={{ x: from, y: 0 }} end={{ x: to, y: level ? 0 : 1 }} {...rest} />;
}
