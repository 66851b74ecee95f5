import { useNavigation, type NavigationProp } from '@react-navigation/native';

import type { PanelParams } from '@/core/navigation/routes';

/** Moves between the screens of the owner panel. */
export const usePanelNavigation = () => useNavigation<NavigationProp<PanelParams>>();
