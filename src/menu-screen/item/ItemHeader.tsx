/*
 * Shows the texts at the top of an item's card: price, old price, name, description and, if there
 * is one, the reason why it can't be had now. Prices and stock come from the configured item,
 * which follows the choices made, while the name and description come from the item in the
 * reader's language. It holds no state and blocks nothing; the foot decides by itself whether the
 * item can be ordered.
 */
import { StyleSheet, View } from 'react-native';

import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { getLongDescription } from '@/catalogue/items/itemDescription';
import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { ConfiguredItem } from './configureItem';
import { OldPrice } from './OldPrice';

interface Props {
  item: MenuItem;
  configured: ConfiguredItem;
  currency: Currency;
}

/** What an item is called, costs and says about itself. */
export function ItemHeader({ item, configured, currency }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // An oldPrice of null means that there is no discount. The test is against null, not for truth,
  // so an old price of 0 would still be shown and turn the current price to the danger colour.
  const { unitPrice, oldPrice, isAvailable, isSoldOut } = configured;
  // An empty description is left out altogether, so the gap of the header doesn't open twice
  // around nothing.
  const description = getLongDescription(item, locale);
  // Unavailable goes before sold out: an item that is both shows only the unavailable text. For
  // one that is available and in stock this is false, and the row isn't drawn.
  const obstacle = isAvailable
    ? isSoldOut && text('menuPage.outOfStock')
    : getMenuItemUnavailableText(item, locale);
  return (
    <View style={styles.header}>
      <Row justify="space-between" style={{ flexWrap: 'wrap' }}>
        <View>
          <Text
            latin
            anyLanguage
            size={24}
            weight="bold"
            color={oldPrice === null ? ZEZ_COLORS.purple : ZEZ_COLORS.danger}
          >
            {formatMoney(unitPrice, currency)}
          </Text>
          {oldPrice === null ? null : <OldPrice amount={oldPrice} currency={currency} size={14} />}
        </View>
        <Row gap={4} style={styles.guarantee}>
          <Icon icon="solar:shield-check-bold" width={16} color={config.colors.success} />
          <Text size={12} weight="semiBold" color={config.colors.success}>
            {text('menuPage.qualityGuarantee')}
          </Text>
        </Row>
      </Row>
      <Text preset="title" role="heading" anyLanguage numberOfLines={2}>
        {stripEmoji(item.name[locale])}
      </Text>
      {description ? (
        <Text anyLanguage color={ZEZ_COLORS.muted}>
          {description}
        </Text>
      ) : null}
      {obstacle ? (
        <Row style={styles.obstacle}>
          <Icon icon="solar:clock-circle-bold" width={18} color={config.colors.warning} />
          <Text size={14} weight="semiBold" color={config.colors.warning}>
            {obstacle}
          </Text>
        </Row>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 6 },
  guarantee: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.successSoft,
  },
  obstacle: {
    marginTop: 6,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: config.radius.small,
    backgroundColor: '#FFF4E5',
  },
});
