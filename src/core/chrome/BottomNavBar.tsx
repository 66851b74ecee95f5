import type { NavigationProp } from '@react-navigation/native';

import type { RootParams } from '@/core/navigation/routes';

interface Props {
  navigation: Pick<NavigationProp<RootParams>, 'navigate'>;
  /** Called with the bar's measured height, so that a screen can keep its foot clear. */
  onHeightChange?: (height: number) => void;
}

export default function BottomNavBar(_props: Props) {
  return null;
}
