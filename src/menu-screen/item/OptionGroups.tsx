/*
 * Draws one section for each option group of an item, with a hint, the options and their prices.
 * What is chosen lives in the order as lists of option ids under each group's id. A press works
 * out the new list for its group with toggleOption and hands the whole map to choose, and the
 * order then renders the rows anew. The section's place comes from the same sectionOfGroup key
 * each time, so the sheet can scroll to a group that still lacks a choice.
 */
import { StyleSheet } from 'react-native';

import { applyMenuItemDiscountToAmount } from '@/catalogue/items/prices';
import {
  isItemOptionOutOfStock,
  isRequiredOptionGroup,
  setsPrice,
  takesOneOption,
} from '@/catalogue/options/itemOptions';
import type { MenuItem, MenuOption, MenuOptionGroup } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Photo } from '@/kit/Photo';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { ChoiceRow, ChoiceRows } from './ChoiceRow';
import { ChoiceSection } from './ChoiceSection';
import { sectionOfGroup } from './configureItem';
import { toggleOption } from './itemChoices';
import type { ItemOrder } from './useItemOrder';
import type { Sections } from './useSections';

interface Props {
  item: MenuItem;
  order: ItemOrder;
  sections: Sections;
  currency: Currency;
}

/** The choices that change an item and its price, such as its size and its extras. */
export function OptionGroups({ item, order, sections, currency }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { lists, choices, choose } = order;

  // A group that sets the price asks for one option even if its selection type is 'multiple'.
  function explain(group: MenuOptionGroup) {
    if (group.selection_type !== 'multiple' || setsPrice(group)) return text('menuPage.chooseOne');
    // Without a limit, or with one of 0, the hint says that any number may be chosen.
    const { max_select: most } = group;
    return most ? `${text('menuPage.chooseUpTo')} ${most}` : text('menuPage.chooseAny');
  }

  return lists.groups.map((group) => {
    const title = group.label[locale];
    // Undefined until something has been chosen in the group, hence the optional call below.
    const chosen = choices.options[group.id];
    return (
      <ChoiceSection
        key={group.id}
        title={title}
        hint={explain(group)}
        required={group.required}
        {...sections.place(sectionOfGroup(group.id))}
      >
        <ChoiceRows label={title}>
          {group.options.map((option) => (
            <ChoiceRow
              key={option.id}
              text={option.label[locale]}
              chosen={!!chosen?.includes(option.id)}
              many={!takesOneOption(group)}
              soldOut={isItemOptionOutOfStock(option) && text('menuPage.outOfStock')}
              picture={<OptionPicture option={option} />}
              price={<OptionPrice {...{ item, group, option, currency }} />}
              onPress={() => {
                const options = { [group.id]: toggleOption(group, option, chosen) };
                // The other groups are carried over and only this one is replaced: from { 1: [4],
                // 2: [7] }, choosing 8 in a single-choice group 2 gives { 1: [4], 2: [8] }.
                choose({ options: { ...choices.options, ...options } });
              }}
            />
          ))}
        </ChoiceRows>
      </ChoiceSection>
    );
  });
}

const OptionPicture = ({ option: { image } }: { option: MenuOption }) =>
  image ? <Photo source={image} style={styles.picture} /> : null;

interface PriceProps extends Pick<Props, 'item' | 'currency'> {
  group: MenuOptionGroup;
  option: MenuOption;
}

/** What the option costs, or what it adds. The discount comes off what has to be chosen. */
function OptionPrice({ item, group, option, currency }: PriceProps) {
  // An optional extra keeps its full price: one of 5 reads +5 on a discounted item too.
  const isDiscounted = setsPrice(group) || isRequiredOptionGroup(group);
  const { price } = option;
  const amount = isDiscounted ? applyMenuItemDiscountToAmount(item, price) : price;
  const isExtra = group.pricing_mode === 'additive';
  // A free extra shows no price instead of '+0'. In a group that isn't additive, 0 is written out,
  // as it is the price itself.
  if (isExtra && !amount) return null;
  return (
    <Text latin size={13} color={ZEZ_COLORS.muted}>
      {isExtra ? '+' : ''}
      {formatMoney(amount, currency)}
    </Text>
  );
}

const styles = StyleSheet.create({
  picture: { width: 44, height: 44, borderRadius: config.radius.small },
});
