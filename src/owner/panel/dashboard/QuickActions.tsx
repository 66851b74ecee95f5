/*
 * Draws a fixed list of links to other panel screens, in the order of ACTIONS. Place alone decides
 * the look: whatever stands first gets the tinted row and the filled icon, so reordering the list
 * also moves the emphasis.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { IconTile } from '@/kit/IconTile';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { usePanelNavigation } from '../usePanelNavigation';

/**
 * Each name serves two messages: manageMenu needs dashboard.manageMenu and
 * dashboard.manageMenuDesc. The route is both the target and the React key, so no two actions may
 * share one. The const assertion keeps names and routes as exact literals, where plain strings
 * would lose the link to the known keys and screens.
 */
const ACTIONS = [
  { name: 'manageMenu', icon: 'solar:document-text-linear', route: 'MenuManagement' },
  { name: 'orders', icon: 'solar:bag-check-linear', route: 'MenuOrders' },
  { name: 'businessSettings', icon: 'solar:settings-linear', route: 'AllBusinesses' },
] as const;

/** Short ways to what owners do most. The first one stands out. */
export function QuickActions() {
  const text = useText();
  const navigation = usePanelNavigation();
  return (
    <Section title={text('dashboard.quickActions')}>
      <View style={{ gap: 8 }}>
        {ACTIONS.map(({ name, icon, route }, i) => (
          <Touchable
            key={route}
            onPress={() => navigation.navigate(route)}
            style={[styles.action, i === 0 && styles.first]}
          >
            <IconTile
              icon={icon}
              {...(i === 0
                ? { color: ZEZ_COLORS.card, background: ZEZ_COLORS.purple }
                : { color: ZEZ_COLORS.purple })}
            />
            <View style={{ flex: 1 }}>
              <Text preset="label">{text(`dashboard.${name}`)}</Text>
              <Text preset="caption">{text(`dashboard.${name}Desc`)}</Text>
            </View>
            <ForwardArrow color={ZEZ_COLORS.muted} />
          </Touchable>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  action: { minHeight: 64, ...config.row, gap: 12, padding: 10, borderRadius: config.radius.small },
  first: { backgroundColor: ZEZ_COLORS.softPurple },
});
