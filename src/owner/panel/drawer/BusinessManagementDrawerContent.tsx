/*
 * Draws the drawer's contents from PANEL_SECTIONS: a brand row that leads to the home tab, a
 * titled group of rows for each section, and a foot with the language and the way out. The
 * navigation object passed in moves between the panel's screens, while the one from useNavigation
 * is handed to openTab to leave them. The current route name marks the active row, and the number
 * of waiting orders goes to the MenuOrders row alone.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LanguageSheet } from '@/account/profile/LanguageSheet';
import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { openTab } from '@/core/navigation/openTab';
import { LANGUAGE_NAMES } from '@/i18n/languageNames';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Picture } from '@/platform/Picture';

import type { DrawerContentProps } from './createDrawerNavigator';
import { PANEL_SECTIONS, type DrawerEntry } from './panelEntries';
import { PanelEntryRow } from './PanelEntryRow';
import { usePanelSignOut } from './usePanelSignOut';
import { useWaitingOrders } from './useWaitingOrders';

/** What the owner panel's drawer shows: the panel's screens, the language, and the ways out. */
export function BusinessManagementDrawerContent({ current, navigation }: DrawerContentProps) {
  const text = useText();
  const root = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const waiting = useWaitingOrders();

  // Closing is asked for explicitly, so that the drawer also shuts when the entry is the screen
  // already shown or leads out of the panel.
  function open({ route }: DrawerEntry) {
    navigation.closeDrawer();
    // An entry whose route is undefined, as it is for home, has no screen in this navigator and
    // opens a tab of the app instead.
    if (route) navigation.navigate(route);
    else openTab(root, { screen: 'MenusTab' });
  }

  // Only the brand and the entries scroll. Foot comes after the ScrollView, so the language and
  // the way out stay in view however long the list grows. The top inset is applied here, the
  // bottom one in Foot.
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <ScrollView contentContainerStyle={styles.entries}>
        <Touchable onPress={() => openTab(root, { screen: 'HomeTab' })} style={styles.brand}>
          <View style={styles.logo}>
            <Picture source={logotype} style={{ width: 36, height: 24 }} fit="contain" />
          </View>
          <View style={{ flex: 1 }}>
            <Text preset="caption" weight="semiBold" numberOfLines={1}>
              {text('dashboard.platform')}
            </Text>
            <Text preset="heading" color={ZEZ_COLORS.purple} numberOfLines={1}>
              {text('dashboard.ziruzi')}
            </Text>
          </View>
        </Touchable>
        {PANEL_SECTIONS.map(({ title, entries }) => (
          <View key={title} style={{ gap: 4 }}>
            <Row gap={8} style={styles.title}>
              <Text preset="caption">{text(title)}</Text>
              <View style={styles.rule} />
            </Row>
            {entries.map((entry) => (
              <PanelEntryRow
                key={entry.name}
                entry={entry}
                active={entry.route === current}
                count={entry.route === 'MenuOrders' ? waiting : 0}
                onPress={() => open(entry)}
              />
            ))}
          </View>
        ))}
      </ScrollView>
      <Foot bottom={bottom} onSignOut={navigation.closeDrawer} />
    </View>
  );
}

/**
 * Keeps the state of the language sheet to itself, so opening the sheet does not render the
 * entries again. The onSignOut it is given only closes the drawer; the signing out itself comes
 * from usePanelSignOut.
 */
function Foot({ bottom, onSignOut }: { bottom: number; onSignOut: () => void }) {
  const text = useText();
  const { locale } = useLocale();
  const signOut = usePanelSignOut();
  const [choosing, setChoosing] = useState(false);
  // The bottom padding is the inset plus 12, but at least 16: an inset of 0 gives max(12, 16) =
  // 16, and one of 34 gives 46.
  return (
    <View style={[styles.foot, { paddingBottom: Math.max(bottom + 12, 16) }]}>
      <Touchable onPress={() => setChoosing(true)} style={styles.row}>
        <Icon icon="solar:global-linear" width={22} color={ZEZ_COLORS.purple} />
        <View style={{ flex: 1 }}>
          <Text preset="label">{text('navigation.changeLanguage')}</Text>
          <Text preset="caption">{text(LANGUAGE_NAMES[locale])}</Text>
        </View>
        <ForwardArrow color={ZEZ_COLORS.muted} />
      </Touchable>
      <Touchable
        onPress={() => {
          // The drawer is told to close before the sign-out starts, because the leave step in
          // usePanelSignOut resets navigation to the home tab.
          onSignOut();
          signOut();
        }}
        style={[styles.row, styles.signOut]}
      >
        <Icon icon="solar:logout-2-linear" width={22} color={ZEZ_COLORS.danger} />
        <Text preset="label" color={ZEZ_COLORS.danger}>
          {text('auth.logout')}
        </Text>
      </Touchable>
      <LanguageSheet open={choosing} onClose={() => setChoosing(false)} />
    </View>
  );
}

/**
 * The 66 added to the yellow is a hexadecimal alpha, 102 / 255 = 40%, which works only while that
 * colour is written with six hex digits. In row, the keys after config.row win over the same keys
 * inside it.
 */
const styles = StyleSheet.create({
  entries: { gap: 16, padding: 12 },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 4 },
  logo: {
    ...square(48),
    borderRadius: config.radius.small,
    borderWidth: 1,
    borderColor: `${ZEZ_COLORS.yellow}66`,
    backgroundColor: ZEZ_COLORS.purple,
  },
  title: { paddingHorizontal: 4 },
  rule: { flex: 1, height: 1, backgroundColor: ZEZ_COLORS.border },
  foot: {
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: ZEZ_COLORS.border,
  },
  row: {
    minHeight: 44,
    ...config.row,
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
  },
  signOut: { backgroundColor: config.colors.dangerSoft },
});
