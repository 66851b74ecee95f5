/*
 * Draws the card of one business over the map: photo or initials, description, contacts and a way
 * to its page. `readBusinessRow` supplies the texts in the user's language and `contactsOf` the
 * contacts, and whatever is missing leaves out its part of the card. Closing the card and leaving
 * the map are separate callbacks.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Business } from '@/core/records/business';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { CloseButton } from '@/kit/CloseButton';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openPhone, openWebPage, openWhatsApp } from '@/platform/links';

import { readBusinessRow } from '../businesses/businessRow';
import { contactsOf, GREETING, type Contact } from '../businesses/contacts';
import { keepApart } from './businessMarkers';

interface Props {
  business: Business;
  /**
   * Puts away the card alone; the map stays open.
   */
  onClose: () => void;
  /** Called when the business's page opens. */
  onLeave: () => void;
}

/** The business whose marker was tapped, over the foot of the map. */
export function MapBusinessCard({ business, onClose, onLeave }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const { locale } = useLocale();
  // Without an image, the first two characters of `name` fill the tile. Spreading the text splits
  // it by code points, so an emoji isn't cut in half. "Sara" gives S and A, kept apart by an
  // invisible character; a name without characters gives the fixed letters.
  const { name, image, category, city, description } = readBusinessRow(business, locale);
  // A business without an id can still be selected on the map, by its place in the list, but that
  // number is no id to open a page with, so the button is left out.
  const { id } = business;
  return (
    <View style={styles.card}>
      <ScrollView contentContainerStyle={styles.content}>
        <Row gap={12} align="flex-start">
          {image ? (
            <Photo source={image} icon="solar:shop-2-linear" style={styles.tile} />
          ) : (
            <View style={[styles.tile, styles.initials]}>
              <Text anyLanguage size={20} weight="bold" color={ZEZ_COLORS.purple}>
                {keepApart([...name].slice(0, 2)) || 'VK'}
              </Text>
            </View>
          )}
          <View style={{ flex: 1 }}>
            <Text preset="caption" numberOfLines={1}>
              {category || text('map.businessInfo')}
            </Text>
            <Text preset="heading" role="heading" numberOfLines={2}>
              {name}
            </Text>
            <Text preset="caption">{city}</Text>
          </View>
          <CloseButton label={text('common.close')} onPress={onClose} />
        </Row>
        {description ? (
          <Text anyLanguage size={13} numberOfLines={5}>
            {description}
          </Text>
        ) : null}
        <Contacts business={business} />
        {id ? (
          <Button
            icon="solar:arrow-right-up-line-duotone"
            text={text('businesses.viewDetails')}
            onPress={() => {
              navigation.navigate('BusinessDetail', { id });
              // The map belongs to the screen that is being left, so it has to be closed as well
              // as the page opened.
              onLeave();
            }}
          />
        ) : null}
      </ScrollView>
    </View>
  );
}

function Contacts({ business }: { business: Business }) {
  // Each contact has two forms: `target` is what gets opened, `shown` is what the user reads.
  const { phone, website, instagram, whatsapp } = contactsOf(business);
  // The order here is the order on the card. The icon also serves as the React key, so no two rows
  // may have the same one. WhatsApp gets a wrapper because it takes a greeting besides the number.
  const rows: [Contact | undefined, icon: string, open: (target: string) => Promise<unknown>][] = [
    [phone, 'solar:phone-calling-linear', openPhone],
    [website, 'solar:global-linear', openWebPage],
    [instagram, 'mdi:instagram', openWebPage],
    [whatsapp, 'ic:round-whatsapp', (number) => openWhatsApp(number, GREETING)],
  ];
  return (
    <View style={styles.contacts}>
      {rows.map(([contact, icon, open]) =>
        contact ? (
          <Touchable
            key={icon}
            // A device without an app for it has nothing to offer instead.
            onPress={() => void open(contact.target).catch(() => undefined)}
            style={styles.contact}
          >
            <Icon icon={icon} width={18} color={ZEZ_COLORS.purple} />
            <Text latin size={13} weight="medium" numberOfLines={1} style={{ flexShrink: 1 }}>
              {contact.shown}
            </Text>
          </Touchable>
        ) : null,
      )}
    </View>
  );
}

/**
 * The card grows with its content up to 400 and scrolls beyond that; `overflow` keeps the scrolled
 * content inside the round corners. `start` and `end` swap sides in right-to-left languages. A
 * contact is at most as wide as its line, so a long address is cut short instead of running out of
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    start: 16,
    end: 16,
    bottom: 32,
    maxHeight: 400,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
  content: { gap: 12, padding: 16 },
  tile: { width: 64, height: 64, borderRadius: config.radius.small },
  initials: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  contacts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  contact: {
    maxWidth: '100%',
    minHeight: 44,
    ...config.row,
    // They fill their line, however many stand on it.
    flexGrow: 1,
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.buttonSoft,
  },
});
