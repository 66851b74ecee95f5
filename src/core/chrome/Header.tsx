/*
 * Draws the top bar and holds the state of the two layers it can open, the drawer and the language
 * sheet. The bar's buttons and the drawer's callbacks change that state, while the city's
 * properties pass straight through to the panel in the middle. Destinations that concern the user
 * go through one function, which sends a guest to sign in. The unread count comes from the
 * notification provider and is requested again when the user changes.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNotifications } from '@/core/notifications/NotificationProvider';
import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Badge, badgeText } from '@/kit/Badge';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useBackPress } from '@/platform/useBackPress';

import { HeaderDrawer } from './HeaderDrawer';
import { HeaderPanel, type CityProps } from './HeaderPanel';
import LanguageSwitcherModal from './LanguageSwitcherModal';

export type { CityStatus } from './HeaderPanel';

/**
 * 'addresses' puts a shortcut in the place of the menu button, and the drawer is then not drawn at
 * all.
 */
interface HeaderProps extends CityProps {
  leftAction?: 'menu' | 'addresses';
}

/**
 * The top bar. It stands directly in a `Screen`, which keeps it clear of the status bar, and which
 * its drawer covers.
 */
export default function Header({ leftAction = 'menu', ...city }: HeaderProps) {
  const text = useText();
  const navigation = useNavigation();
  const { user } = useAuth();
  // The insets belong to the physical sides of the device, so they are added to left and right,
  // which don't swap with the direction of the language.
  const { left, right } = useSafeAreaInsets();
  const unread = useUnreadForUser();
  const inboxTitle = text('notifications.title');
  const [drawerOpen, setDrawerOpen] = useState(false);
  // Nobody needs the sheet at the start, so it isn't there until it has been opened once.
  const [languageOpen, setLanguageOpen] = useState<boolean>();
  // A screen stays mounted under the one that covers it. Without this check, a covered header with
  // an open drawer would take the back press meant for the screen in front.
  const focused = useIsFocused();
  // While the language sheet is open over the drawer, the back press is not used here, so the
  // drawer beneath stays. An `undefined` sheet counts as closed.
  useBackPress(focused && drawerOpen && !languageOpen, () => setDrawerOpen(false));

  /** These screens are about the user, so a guest signs in first. */
  function navigateFromHeader(name: 'Addresses' | 'Notifications' | 'MyOrders') {
    // The header may stay mounted under the next screen, and the drawer would still be open on the
    // way back.
    setDrawerOpen(false);
    // For a guest the wanted name is dropped, so 'Auth' isn't told where the user was heading.
    navigation.navigate(user ? name : 'Auth');
  }

  // The label of the bell repeats the count in words, such as "Notifications 99+", for those who
  // can't see the badge. Once opened, the language sheet stays mounted and is only told to close,
  // so it can still be drawn while it leaves.
  return (
    <>
      <Row gap={4} style={[styles.bar, { paddingLeft: left + 16, paddingRight: right + 16 }]}>
        {leftAction === 'menu' ? (
          <Tile
            framed
            icon="solar:hamburger-menu-linear"
            label="Menu"
            onPress={() => setDrawerOpen(!drawerOpen)}
          />
        ) : (
          <Tile
            framed
            icon="solar:map-point-linear"
            label={text('userSidebar.addresses')}
            onPress={() => navigateFromHeader('Addresses')}
          />
        )}
        <HeaderPanel {...city} />
        <Tile
          icon="solar:global-linear"
          label={text('navigation.changeLanguage')}
          onPress={() => setLanguageOpen(true)}
        />
        <Tile
          icon={unread > 0 ? 'solar:bell-bing-linear' : 'solar:bell-linear'}
          label={unread > 0 ? `${inboxTitle} ${badgeText(unread, 99)}` : inboxTitle}
          onPress={() => navigateFromHeader('Notifications')}
        >
          <Badge count={unread} most={99} style={styles.badge} />
        </Tile>
        <Tile
          icon="solar:bag-4-linear"
          label={text('userSidebar.myOrders')}
          onPress={() => navigateFromHeader('MyOrders')}
        />
      </Row>
      {leftAction === 'menu' ? (
        <HeaderDrawer
          open={drawerOpen}
          onClose={() => setDrawerOpen(false)}
          onLanguagePress={() => setLanguageOpen(true)}
        />
      ) : null}
      {languageOpen === undefined ? null : (
        <LanguageSwitcherModal isOpen={languageOpen} onClose={() => setLanguageOpen(false)} />
      )}
    </>
  );
}

/** Asks the server anew for each user. */
function useUnreadForUser() {
  // A key that stands for the user, and not the user object, so a changed name alone causes no new
  // request.
  const userKey = useUserKey();
  const { inboxUnreadCount = 0, refreshInboxUnreadCount } = useNotifications();
  // An effect event calls the newest function of the provider without being a dependency of the
  // effect. Otherwise each new function from there would start another request.
  const refresh = useEffectEvent(() => refreshInboxUnreadCount?.());
  useEffect(() => {
    if (userKey) refresh();
  }, [userKey]);
  // The provider may still hold a count while nobody is signed in, so a guest gets 0 whatever it
  // says.
  return userKey ? inboxUnreadCount : 0;
}

interface TileProps {
  icon: string;
  label: string;
  onPress: () => void;
  framed?: boolean;
  children?: ReactNode;
}

/**
 * The row leaves 4 points between its children and each tile reaches 2 points to either side, so
 * the touch areas of two neighbouring tiles meet without overlapping. Above and below there is
 * more room, and a tile of 40 points can be pressed over 56.
 */
function Tile({ icon, label, onPress, framed, children }: TileProps) {
  return (
    <Touchable
      label={label}
      onPress={onPress}
      hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
      style={[styles.tile, framed && styles.framed]}
    >
      <Icon icon={icon} width={20} color={ZEZ_COLORS.yellow} />
      {children}
    </Touchable>
  );
}

/**
 * The badge hangs over the corner of its tile, and its border in the colour of the bar sets it
 * apart from the purple.
 */
const styles = StyleSheet.create({
  bar: {
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.background,
  },
  tile: { ...square(40), borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.purple },
  framed: { borderWidth: 1.5, borderColor: ZEZ_COLORS.yellow },
  badge: {
    position: 'absolute',
    top: -6,
    end: -4,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.background,
  },
});
