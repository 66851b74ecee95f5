/*
 * Draws one item of the owner's list as a card: picture, name, price, and buttons to hide or show,
 * edit and delete it. It changes nothing itself; the buttons hand the whole item to a callback,
 * and a change under way comes back as onTheWay. ItemsTab plans its grid with the exported height,
 * so that number and the layout have to fit together. Being memoized, a row is drawn again only
 * when a prop changes or something its hooks read.
 */
import { memo } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

import { getItemPictures } from '@/catalogue/pictures/galleries';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnCategory, OwnItem } from '../records/ownMenu';
import { OnTheWay } from './OnTheWay';

interface Props {
  item: OwnItem;
  /**
   * The one that the item is listed under. Only its name is used, as the caption beside the price.
   */
  category: OwnCategory;
  currency: Currency;
  /** It is being hidden, or else shown again. */
  onTheWay?: boolean;
  /**
   * Like the other two callbacks it takes the item as its argument, so ItemsTab can give the same
   * function to all rows. A function made for each row there would be new at each render and undo
   * the memo.
   */
  onToggleHidden: (item: OwnItem) => void;
  onEdit: (item: OwnItem) => void;
  onDelete: (item: OwnItem) => void;
}

/** Of its frame, a line of name, one of price, and its buttons. On a phone letters can be larger. */
export const MENU_ITEM_ROW_HEIGHT = 70 + 44 * PixelRatio.getFontScale();

/** An item in the owner's list, with what can be done to it. */
export const MenuItemRow = memo(function MenuItemRow({
  item,
  category,
  currency,
  onTheWay,
  onToggleHidden,
  onEdit,
  onDelete,
}: Props) {
  const text = useText();
  const { locale } = useLocale();
  // `price` has to be taken out first, since the default of final_price reads it. With only a
  // price of 9000 the row shows 9000; with a final_price of 7500 as well it shows 7500.
  const { is_hidden, price, final_price = price } = item;
  const name = item.name[locale] || text('menuManagement.product');
  // The buttons are bare icons, so the name in the label is what tells those of one row from those
  // of the next.
  const named = (action: string) => `${action}: ${name}`;
  // The toggle goes by is_hidden, the state as listed, and offers the opposite: a hidden item gets
  // the open eye. onTheWay has three states: undefined leaves the caption in place, while true and
  // false both put the status there and make the toggle busy.
  return (
    <View style={styles.row}>
      <Photo
        source={getItemPictures(item).thumbnail}
        icon="solar:bag-4-linear"
        style={[styles.photo, is_hidden && styles.hidden]}
      />
      <View style={{ flex: 1 }}>
        <Text
          anyLanguage
          weight="semiBold"
          numberOfLines={1}
          color={is_hidden ? ZEZ_COLORS.muted : undefined}
        >
          {name}
        </Text>
        <Row gap={6}>
          <Text latin size={14} weight="semiBold" color={ZEZ_COLORS.purple}>
            {formatMoney(final_price, currency)}
          </Text>
          {onTheWay === undefined ? (
            <Text anyLanguage preset="caption" numberOfLines={1} style={{ flex: 1 }}>
              {category.name[locale]}
            </Text>
          ) : (
            <OnTheWay hidden={onTheWay} />
          )}
        </Row>
        <Row gap={8} justify="flex-end">
          <IconButton
            icon={is_hidden ? 'solar:eye-linear' : 'solar:eye-closed-linear'}
            label={named(text(is_hidden ? 'menuManagement.show' : 'menuManagement.hide'))}
            size={20}
            color={is_hidden ? ZEZ_COLORS.purple : ZEZ_COLORS.danger}
            busy={onTheWay !== undefined}
            onPress={() => onToggleHidden(item)}
            series={`${is_hidden ? 'show' : 'hide'} ${item.id}`}
            style={[styles.action, !is_hidden && styles.danger]}
          />
          <IconButton
            icon="solar:pen-linear"
            label={named(text('menuManagement.edit'))}
            size={20}
            onPress={() => onEdit(item)}
            style={styles.action}
          />
          <IconButton
            icon="solar:trash-bin-minimalistic-linear"
            label={named(text('menuManagement.delete'))}
            size={20}
            color={ZEZ_COLORS.danger}
            onPress={() => onDelete(item)}
            style={[styles.action, styles.danger]}
          />
        </Row>
      </View>
    </View>
  );
});

/**
 * The picture sets the least height: 84, with 12 of padding and 1 of border above and below, makes
 * 110, which fits into the 114 planned at a font scale of 1. Whoever changes these numbers has to
 * look at MENU_ITEM_ROW_HEIGHT too. `danger` comes after `action` where both are used, so that its
 * background wins.
 */
const styles = StyleSheet.create({
  row: {
    ...config.row,
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  photo: { width: 72, height: 84, borderRadius: config.radius.small },
  hidden: { opacity: 0.5 },
  action: { borderRadius: 22, backgroundColor: ZEZ_COLORS.softPurple },
  danger: { backgroundColor: config.colors.dangerSoft },
});
