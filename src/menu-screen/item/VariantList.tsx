/*
 * Draws one row for each variant of an item, with its label, its price and, when that is lower
 * than the list price, the old price too. A press hands the variant's id to `order.choose`; the
 * row shows as chosen once `order.configured.variant` is that variant, so nothing is kept here.
 */
import { priceMenuItem } from '@/catalogue/options/itemOptions';
import { isVariantOutOfStock } from '@/catalogue/options/variants';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { ChoiceRow, ChoiceRows } from './ChoiceRow';
import { ChoiceSection } from './ChoiceSection';
import { OldPrice } from './OldPrice';
import type { ItemOrder } from './useItemOrder';
import type { Sections } from './useSections';

interface Props {
  item: MenuItem;
  order: ItemOrder;
  sections: Sections;
  currency: Currency;
}

/** The variants of what isn't a garment, each with a price of its own. */
export function VariantList({ item, order, sections, currency }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const title = text('menuPage.chooseWhatYouWant');
  return (
    <ChoiceSection title={title} required {...sections.place('variant')}>
      <ChoiceRows label={title}>
        {order.lists.variants.map((variant) => {
          // Each row is priced by itself, because the price in `order.configured` is that of the
          // chosen variant or, before a choice, of the cheapest one. `chosen` below may compare
          // objects, since the configured variant is picked out of this same list.
          const { listPrice, unitPrice } = priceMenuItem(item, variant);
          return (
            <ChoiceRow
              key={variant.id}
              text={variant.label[locale]}
              chosen={variant === order.configured.variant}
              soldOut={isVariantOutOfStock(variant) && text('menuPage.outOfStock')}
              onPress={() => order.choose({ variantId: variant.id ?? null })}
              price={
                <>
                  <Text latin size={13} color={ZEZ_COLORS.muted}>
                    {formatMoney(unitPrice, currency)}
                  </Text>
                  {unitPrice < listPrice ? (
                    <OldPrice amount={listPrice} currency={currency} />
                  ) : null}
                </>
              }
            />
          );
        })}
      </ChoiceRows>
    </ChoiceSection>
  );
}
