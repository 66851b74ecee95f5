/*
 * Draws the tab bar that floats over the foot of a screen, together with the carts' bars. The name
 * of the current route decides which item is active, which cart bars are hidden, and where a
 * closed cart leads back to. The height measured on layout goes into state, from there to the
 * toasts, and also to the screen through `onHeightChange`. The carts' bars come from a context
 * instead of an import, so the bar also works where none are provided.
 */
import { useRoute } from '@react-navigation/native';
import { useContext, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openTab, type Navigate } from '@/core/navigation/openTab';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Badge } from '@/kit/Badge';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';
import { gradientGround } from '@/platform/gradientGround';

import { useActiveOrderCount } from './activeOrders';
import { AINavOrb } from './AINavOrb';
import { CartBars } from './cartBars';
import { useToastsAbove } from './footRoom';

/** Its usual height, for a screen that hasn't measured it yet. */
export const BAR_HEIGHT = 100;

interface Props {
  navigation: Navigate;
  /** Called with the bar's measured height, so that a screen can keep its foot clear. */
  onHeightChange?: (height: number) => void;
}

/** Floats over the foot of the screen that draws it. */
export default function BottomNavBar({ navigation, onHeightChange }: Props) {
  const text = useText();
  const { user } = useAuth();
  // This is the route of the screen that draws the bar, so a bar on a covered screen goes on
  // marking its own item.
  const { name } = useRoute();
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  // The block's padding already includes the bottom inset, so it is taken off again. With an inset
  // of 34 and no cart showing, the block is 70 + 34 = 104 high and the toasts get 70. With no
  // inset the padding is 16, and they get the full 86.
  useToastsAbove(height - bottom);

  return (
    <View
      style={[styles.block, { paddingBottom: Math.max(bottom, 16) }]}
      onLayout={({ nativeEvent: { layout } }) => {
        // A layout without height is skipped, so the last real measure stays and the screen is not
        // told to clear 0 points.
        if (layout.height <= 0) return;
        setHeight(layout.height);
        onHeightChange?.(layout.height);
      }}
    >
      {/* What scrolls behind the bar fades away before it could be read through the gaps. */}
      <View style={styles.fade} />
      <FloatingCarts navigation={navigation} />
      {/* The items keep their order in every language. */}
      <DirectedView direction="ltr" role="tablist" style={styles.panel}>
        <Item
          label={text('mobileNav.home')}
          active={name === 'MenusTab'}
          onPress={() => openTab(navigation, { screen: 'MenusTab' })}
          icons={['solar:home-2-linear', 'solar:home-2-bold']}
        />
        <Item
          label={text('mobileNav.ai')}
          active={name === 'AIAssistant'}
          onPress={() => navigation.navigate('AIAssistant', undefined, { pop: true })}
        >
          <AINavOrb active={name === 'AIAssistant'} />
        </Item>
        <Item
          label={text('mobileNav.explore')}
          active={name === 'ExploreTab'}
          onPress={() => openTab(navigation, { screen: 'ExploreTab' })}
          icons={['solar:route-linear', 'solar:route-bold']}
        >
          <ActiveOrderBadge />
        </Item>
        <Item
          label={text('mobileNav.profile')}
          active={name === 'UserTab'}
          onPress={() =>
            user ? openTab(navigation, { screen: 'UserTab' }) : navigation.navigate('Auth')
          }
          icons={['solar:user-linear', 'solar:user-bold']}
        />
      </DirectedView>
    </View>
  );
}

/** The carts' bars, told where the user is, so that closing a cart leads back here. */
function FloatingCarts({ navigation }: Pick<Props, 'navigation'>) {
  // The bars are components taken from the context, so they are drawn below under the names they
  // have there.
  const bars = useContext(CartBars);
  const { name, params } = useRoute();
  // This comes after both hooks, because React needs the same hooks to be called on each drawing.
  if (!bars) return null;
  const { MultiBusinessCartBar, MiniCartBar } = bars;
  // A tab is nested in 'Main' and has to be reached through it: 'HomeTab' becomes 'Main' with `{
  // screen: 'HomeTab' }`, without the tab's own parameters. Another route keeps its name and
  // parameters, so 'MyOrders' with `{ a: 1 }` is passed on as it is. The test depends on the
  // suffix 'Tab', so a screen outside the tabs must not have a name that ends so.
  const place = name.endsWith('Tab')
    ? { name: 'Main', params: { screen: name } }
    : { name, params };
  return (
    <>
      <MultiBusinessCartBar navigation={navigation} hidden={name === 'MultiBusinessCheckout'} />
      <MiniCartBar
        navigation={navigation}
        hidden={name === 'BusinessMenu' || name === 'CheckoutAddress'}
        currentRouteName={place.name}
        currentRouteParams={place.params}
      />
    </>
  );
}

/**
 * An item shows icons, children or both: the assistant has only its orb, while the map has its
 * icons with the badge on top.
 */
interface ItemProps {
  label: string;
  active: boolean;
  onPress: () => void;
  /** At rest, and while its screen is in front. */
  icons?: [string, string];
  children?: ReactNode;
}

/**
 * The tile is framed only when the item is active and has icons. The orb gets its own `active`
 * flag, so it shows its state itself and stays without the frame.
 */
function Item({ label, active, onPress, icons, children }: ItemProps) {
  const color = active ? ZEZ_COLORS.purple : ZEZ_COLORS.muted;
  return (
    <Touchable role="tab" aria-selected={active} onPress={onPress} style={styles.item}>
      <View style={[styles.tile, !!icons && active && styles.activeTile]}>
        {icons ? <Icon icon={icons[active ? 1 : 0]} width={22} color={color} /> : null}
        {children}
      </View>
      <Text fixed size={11} weight="semiBold" color={color} numberOfLines={1}>
        {label}
      </Text>
    </Touchable>
  );
}

/** Stands alone, so that a new count draws nothing but itself. */
function ActiveOrderBadge() {
  // The hook shares one poll among all the bars that are mounted, so a badge on each of several
  // screens adds no requests.
  const count = useActiveOrderCount();
  return (
    <Badge
      count={count}
      color={ZEZ_COLORS.yellow}
      textColor={ZEZ_COLORS.purple}
      style={styles.badge}
    />
  );
}

/**
 * With 'box-none' the block itself takes no touches, so the screen can still be pressed beside the
 * panel, and the fade lets them through as well. The fade begins 24 points above the block, fully
 * transparent, and reaches the solid background at 35% of its height. The badge is positioned
 * absolutely, so a count that appears doesn't move the icon.
 */
const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    zIndex: 10,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  fade: {
    position: 'absolute',
    top: -24,
    bottom: 0,
    start: 0,
    end: 0,
    pointerEvents: 'none',
    ...gradientGround(`linear-gradient(${ZEZ_COLORS.background}00, ${ZEZ_COLORS.background} 35%)`),
  },
  panel: {
    height: 70,
    flexDirection: 'row',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  tile: {
    width: 44,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  activeTile: {
    borderWidth: 1,
    borderColor: ZEZ_COLORS.yellow,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  badge: { position: 'absolute', top: -2, end: 0 },
});
