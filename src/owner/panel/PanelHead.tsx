import { DrawerActions, useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { useText } from '@/i18n/LocaleProvider';
import { IconButton } from '@/kit/IconButton';

/** The head of every screen of the owner panel, with the way to its drawer. */
export function PanelHead({ children, ...head }: ComponentProps<typeof ScreenHead>) {
  const text = useText();
  const navigation = useNavigation();
  return (
    <ScreenHead {...head}>
      {children}
      <IconButton
        icon="solar:hamburger-menu-linear"
        label={text('navigation.sideMenu')}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
    </ScreenHead>
  );
}
