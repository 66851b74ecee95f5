import { View, type ViewProps } from 'react-native';

import { useFrameSize } from '@/platform/useFrameSize';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';

interface Props extends ViewProps {
  /** It goes when the open keyboard leaves less height than this. */
  below?: number;
}

/**
 * What stands around a form and is of no use to whoever types in it, such as the tabs above. On a
 * small phone it would leave no room for the field.
 */
export function GivesWay({ below = 560, style, ...rest }: Props) {
  const { height } = useFrameSize();
  const keyboard = useKeyboardHeight();
  const isInTheWay = keyboard > 0 && height - keyboard < below;
  return <View {...rest} style={[style, isInTheWay && { display: 'none' }]} />;
}
