/*
 * Shows a card with the menu's picture, if there is one, a note that a menu is available and a
 * button that opens it. The card doesn't check whether the business has a menu, so the caller
 * decides when it belongs on the page.
 */
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/records/serverRecord';
import { useMenuOpening } from '@/directory/businesses/useMenuOpening';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { BusinessProfile } from '../record/businessProfile';

interface Props {
  business: BusinessProfile;
  /**
   * Comes beside the record because the record's own id can be missing: fetchBusiness also accepts
   * a business that has only a name.
   */
  businessId: Id;
}

/** Leads from a business to its menu. */
export function ViewMenuCard({ business, businessId }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { onPress } = useMenuOpening();
  // An empty name falls back to the general word for a menu as well as a missing one, so the title
  // and the picture's label have words.
  const name = business.name[locale] || text('menuPage.menu');
  return (
    <View style={styles.card}>
      {business.menu_picture ? (
        <Photo source={business.menu_picture} label={name} style={styles.picture} />
      ) : null}
      <View style={styles.words}>
        <Pill tone="success" dot text={text('businessPage.menuAvailable')} />
        <Text anyLanguage weight="bold" numberOfLines={1}>
          {name}
        </Text>
        <Text size={13} color={ZEZ_COLORS.muted}>
          {text('businessPage.menuInvitation')}
        </Text>
        <Button
          kind="accent"
          icon="solar:document-text-linear"
          text={text('menus.viewMenu')}
          onPress={() => onPress(businessId)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Clipping at the card's edge gives the picture its round upper corners, since the picture has
 * none of its own.
 */
const styles = StyleSheet.create({
  card: { borderRadius: config.radius.large, ...config.framed, overflow: 'hidden' },
  picture: { height: 140 },
  words: { gap: 6, padding: 16 },
  button: { alignSelf: 'flex-end', marginTop: 6 },
});
