/*
 * Draws the side menu with the brand, a search field, the choice of language and the main
 * destinations. The header owns whether it is open, so the menu can only ask to be closed. An
 * entry for a destination closes the menu and then leaves, while the language row merely calls
 * back and leaves the menu open.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import logotype from '@/assets/brand/zez-logotype-yellow-transparent.png';
import { openTab } from '@/core/navigation/openTab';
import { useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { SearchField } from '@/kit/SearchField';
import { SideSheet } from '@/kit/SideSheet';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openWhatsApp } from '@/platform/links';
import { Picture } from '@/platform/Picture';
import { settings } from '@/platform/settings';

import { BrandName } from './HeaderPanel';

interface Props {
  open: boolean;
  onClose: () => void;
  /**
   * The owner opens the language sheet over the menu. When that sheet closes, the user is back in
   * the open menu.
   */
  onLanguagePress: () => void;
}

/** The side menu with the main destinations. */
export function HeaderDrawer({ open, onClose, onLanguagePress }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const [search, setSearch] = useState('');

  // Takes the destination as a function, so that nothing moves before the menu has been asked to
  // close. The tab underneath can stay mounted, and the menu would otherwise still stand open on
  // return. An entry that leads to the tab already in front also needs this, since the move alone
  // wouldn't hide the menu.
  function leaveTo(destination: () => void) {
    onClose();
    destination();
  }

  // The language row calls `onLanguagePress` directly and not through `leaveTo`, because it
  // doesn't leave the screen. Opening WhatsApp gives a promise that can fail. The failure is
  // swallowed, so the menu closes and nothing else happens, where it would otherwise surface as an
  // unhandled rejection.
  return (
    <SideSheet open={open} onClose={onClose} label={text('auth.ziruzi')}>
      <Row gap={12}>
        <View style={styles.brand}>
          <Picture source={logotype} style={{ width: 26, height: 26 }} fit="contain" />
        </View>
        <View style={{ flex: 1 }}>
          <BrandName caption={ZEZ_COLORS.muted} name={ZEZ_COLORS.purple} />
        </View>
        <CloseButton label={text('common.close')} onPress={onClose} />
      </Row>
      <SearchField value={search} onChangeText={setSearch} placeholder={text('common.search')} />
      <Touchable onPress={onLanguagePress} style={styles.language}>
        <Icon icon="solar:global-linear" width={20} color={ZEZ_COLORS.purple} />
        <Text size={14} weight="semiBold" color={ZEZ_COLORS.purple} style={{ flex: 1 }}>
          {text('navigation.changeLanguage')}
        </Text>
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Touchable>
      <View style={{ gap: 4 }}>
        <Entry
          icon="solar:home-angle-2-linear"
          label={text('navigation.home')}
          onPress={() => leaveTo(() => openTab(navigation, { screen: 'MenusTab' }))}
        />
        <Entry
          icon="solar:buildings-2-linear"
          label={text('navigation.businesses')}
          onPress={() => leaveTo(() => openTab(navigation, ALL_BUSINESSES))}
        />
        <Entry
          icon="solar:help-linear"
          label={text('navigation.support')}
          onPress={() =>
            leaveTo(() => openWhatsApp(settings.supportWhatsApp).catch(() => undefined))
          }
        />
      </View>
    </SideSheet>
  );
}

/** The empty parameters replace a category or a search that the tab was showing. */
const ALL_BUSINESSES = {
  screen: 'BusinessesTab',
  params: { categoryId: null, search: '' },
} as const;

/**
 * An entry knows nothing of the menu, so closing it is up to the `onPress` it is given.
 */
interface EntryProps {
  icon: string;
  label: string;
  onPress: () => void;
}

/**
 * The label takes the width left beside the icon and is cut to one line, so a long translation
 * doesn't make the entry higher.
 */
function Entry({ icon, label, onPress }: EntryProps) {
  return (
    <Touchable onPress={onPress} style={styles.entry}>
      <IconTile icon={icon} color={ZEZ_COLORS.purple} background={ZEZ_COLORS.softPurple} />
      <Text weight="bold" numberOfLines={1} style={{ flex: 1 }}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The rows have a least height and not a fixed one, so they can grow when the user has chosen
 * larger letters.
 */
const styles = StyleSheet.create({
  brand: { ...square(44), borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.purple },
  language: {
    minHeight: 48,
    ...config.row,
    gap: 12,
    paddingHorizontal: 14,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  entry: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
