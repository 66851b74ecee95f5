/*
 * Draws one business from an answer: picture, name, category, whether it is open, and a deal if
 * there is one. The whole card is a single button that passes the business's id to openBusiness
 * from the chat's shared actions. Names and categories come by language, and the card picks those
 * of the app's current locale.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { SmartProductImage } from '@/menu-screen/pictures/SmartProductImage';

import type { AssistantBusinessPreview } from '../protocol/records';
import { cardFrame } from './cardFrame';
import { useChatActions } from './chatActions';

/** A place in an answer. A press opens its menu. */
export function AIAssistantBusinessCard({ business }: { business: AssistantBusinessPreview }) {
  const text = useText();
  const { locale } = useLocale();
  const { openBusiness } = useChatActions();
  // Only id decides whether the card can be pressed. isOpen changes nothing but the pill, so the
  // menu of a closed place can still be opened.
  const { id, name, category, type, isOpen, requiresAgeGate, dealSummary, image } = business;
  // The id! relies on the disabled above it: both look at the same null. Names fall back with ||
  // and not ??, so an empty name gets the general wording too, and an empty category gives way to
  // type, which is shown as it came.
  return (
    <Touchable
      disabled={id === null}
      onPress={() => openBusiness(id!)}
      style={[styles.card, id === null && styles.disabled]}
    >
      <SmartProductImage
        uri={image}
        placeholderIcon="solar:shop-2-linear"
        radius={12}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text anyLanguage size={14} weight="bold" numberOfLines={2}>
          {name[locale] || text('aiAssistant.businessFallback')}
        </Text>
        <Text anyLanguage preset="caption" numberOfLines={1}>
          {category[locale] || type}
        </Text>
        <Row gap={6} style={{ flexWrap: 'wrap' }}>
          <Pill
            dot
            tone={isOpen ? 'success' : 'neutral'}
            text={text(isOpen ? 'aiAssistant.openNow' : 'aiAssistant.closed')}
          />
          {requiresAgeGate ? <Pill tone="danger" text={text('aiAssistant.ageGateBadge')} /> : null}
        </Row>
        {dealSummary ? (
          <Row gap={6} style={styles.deal}>
            <Icon icon="solar:tag-price-linear" width={16} color={ZEZ_COLORS.purple} />
            <Text anyLanguage size={12} numberOfLines={2} style={{ flex: 1 }}>
              {dealSummary}
            </Text>
          </Row>
        ) : null}
        <Row gap={4} style={styles.open}>
          <Text size={13} weight="semiBold" color={ZEZ_COLORS.purple}>
            {text('aiAssistant.openMenu')}
          </Text>
          <ForwardArrow color={ZEZ_COLORS.purple} width={16} />
        </Row>
      </View>
    </Touchable>
  );
}

/**
 * The picture keeps its 88 by 88, and the texts share what is left; with minWidth 0 a long name is
 * cut after its lines instead of widening the column. cardFrame is spread last, so where it sets
 * the same property as the card, its value wins.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 10,
    ...cardFrame,
  },
  disabled: { opacity: 0.45 },
  picture: { width: 88, height: 88 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  deal: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: ZEZ_COLORS.softYellow,
  },
  open: { minHeight: 24 },
});
