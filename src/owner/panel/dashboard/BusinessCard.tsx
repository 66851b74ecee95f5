/*
 * Draws one business as a card that is a single touch target: photo, pills, name, texts and a
 * bottom row that only looks like a button, since the press belongs to the whole card. The card
 * doesn't navigate by itself but calls onPress, so the list that holds it decides where to go.
 * Names, categories and places are read in the current locale first, and Fact then joins the lists
 * of parts into lines.
 */
import { StyleSheet, View } from 'react-native';

import { partsOfPlace } from '@/core/records/cityName';
import { commaIn } from '@/i18n/comma';
import type { MessageKey } from '@/i18n/i18n';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { BusinessState, OwnBusiness } from '../../ownBusiness';

/**
 * The Record type demands an entry for each BusinessState, so a state added to that type fails to
 * compile until it has a label and a tone here.
 */
const STATES: Record<BusinessState, { label: MessageKey; tone: 'brand' | 'warning' | 'danger' }> = {
  approved: { label: 'businessManagement.cards.statusApproved', tone: 'brand' },
  waiting: { label: 'businessManagement.cards.statusPending', tone: 'warning' },
  rejected: { label: 'businessManagement.cards.statusRejected', tone: 'danger' },
  inactive: { label: 'businessManagement.cards.statusInactive', tone: 'danger' },
};

interface Props {
  business: OwnBusiness;
  onPress: () => void;
}

/** A business of the owner with its state. A press anywhere on it leads to its editor. */
export function BusinessCard({ business, onPress }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { id, gallery, state, cats, province_name, city_name, address } = business;
  const name = business.name[locale];
  const description = business.description[locale];
  // A category without a name in this locale is dropped, or the joined line would show a comma
  // with nothing before or after it. If none has a name, the list is empty and the line
  // disappears.
  const categories = cats.map((category) => category.name[locale]).filter(Boolean);
  const location = partsOfPlace(province_name[locale], city_name[locale], address[locale]);
  // An empty gallery gives Photo an undefined source along with the icon. The reason for a refusal
  // is tied to the state as well, so a reason left on a business that is no longer rejected isn't
  // shown.
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Photo source={gallery[0]} icon="solar:buildings-2-linear" style={styles.photo} />
      <View style={styles.content}>
        <Row style={{ flexWrap: 'wrap' }}>
          {id ? (
            <Pill text={`${text('businessManagement.cards.businessId')}: #${id}`} tone="neutral" />
          ) : null}
          <Pill dot text={text(STATES[state].label)} tone={STATES[state].tone} />
          <Pill dot text={text('businessManagement.cards.catalog')} tone="neutral" />
        </Row>
        <Text anyLanguage preset="heading" numberOfLines={2}>
          {name || text('dashboard.unnamedBusiness')}
        </Text>
        {state === 'rejected' && business.rejection_reason ? (
          <Text anyLanguage size={13} color={ZEZ_COLORS.danger}>
            {business.rejection_reason}
          </Text>
        ) : null}
        {description ? (
          <Text anyLanguage size={13} color={ZEZ_COLORS.muted} numberOfLines={3}>
            {description}
          </Text>
        ) : null}
        <Fact icon="solar:settings-linear" parts={categories} lines={2} />
        <Fact icon="solar:map-point-linear" parts={location} lines={3} />
      </View>
      <Row justify="center" style={styles.manage}>
        <Icon icon="solar:settings-bold" width={18} color={ZEZ_COLORS.purple} />
        <Text preset="label" color={ZEZ_COLORS.purple}>
          {text('businessManagement.cards.manageCenter')}
        </Text>
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Row>
    </Touchable>
  );
}

/**
 * One line of facts behind an icon. Two parts, A and B, become A, the comma of the current locale,
 * a space and B; the text is cut after the given number of lines.
 */
function Fact({ icon, parts, lines }: { icon: string; parts: string[]; lines: number }) {
  const { locale } = useLocale();
  // Has to stay below useLocale: hooks must run in the same order on each render, also when the
  // parts come or go.
  if (!parts.length) return null;
  return (
    <Row align="flex-start">
      <Icon icon={icon} width={18} color={ZEZ_COLORS.purple} />
      <Text anyLanguage size={13} numberOfLines={lines} style={{ flex: 1 }}>
        {parts.join(`${commaIn(locale)} `)}
      </Text>
    </Row>
  );
}

/**
 * The hidden overflow cuts the photo's upper corners to the rounding of the card.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  photo: { height: 200 },
  content: { gap: 8, padding: 16 },
  manage: { minHeight: 48, borderTopWidth: 1, borderTopColor: ZEZ_COLORS.border },
});
