/*
 * Asks for light status bar content on purple, and draws nothing itself.
 */
import { StatusBar } from 'react-native';

import { ZEZ_COLORS } from '@/kit/theme';

export function BrandStatusBar() {
  return (
    <StatusBar barStyle="light-content" backgroundColor={ZEZ_COLORS.purple} translucent={false} />
  );
}
