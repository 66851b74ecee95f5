/*
 * Draws one business's share of the basket: its name and subtotal, its lines, what stands in the
 * way of ordering, and a note or a button to go on with this business alone. The menu comes from
 * the parent, while the small parts below read the basket store themselves, each only the value it
 * shows. A step or a typed note goes into the store and comes back through those reads, so there
 * is no local copy to keep in step.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatWholeMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { getCurrencyRefusal } from '@/orders/multiBusinessCopy';

import { BlockNote } from '../checkout/BlockNote';
import { useOrderingBlock } from '../checkout/useOrderingBlock';
import { CartLineRow } from '../lines/CartLineRow';
import { sumPrices } from '../lines/cartLines';
import { stepBasketLine, useBasketLine, useBasketLineKeys } from '../lines/cartRows';
import { findGroup, groupSubtotal, MAX_NOTE_LENGTH, readLimit } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { nameOfBusiness } from './basketMenus';
import type { BasketMenu } from './useBasketMenus';

interface Props {
  businessId: string;
  /**
   * Undefined means that no menu is there yet, which the title shows as "…" if no name is stored
   * either.
   */
  menu: BasketMenu;
  /** It is being ordered as it is. */
  locked?: boolean;
  /** While no order can go to several businesses: goes on with this one. */
  onChoose?: () => void;
}

/** What one business gets to do. */
export function BusinessPart({ businessId, menu, locked, onChoose }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Only the keys are read here; each Line fetches its own record, so the list needn't be redrawn
  // for a changed quantity.
  const keys = useBasketLineKeys(businessId);
  const storedName = useGroup(businessId, (group) => group?.businessName);
  // Until the menu says otherwise the currency counts as IQD, so the refusal below appears only
  // once another one is known.
  const currency = menu?.currency ?? 'IQD';
  const unnamed = menu === undefined ? '…' : `Business #${businessId}`;
  // For business 7, a menu that isn't undefined but yields no name, with none stored, gives
  // "Business #7".
  const name = nameOfBusiness(menu, storedName, locale) || unnamed;
  return (
    <Section
      icon="solar:shop-2-bold"
      title={name}
      after={<Subtotal businessId={businessId} currency={currency} />}
    >
      {currency !== 'IQD' ? (
        <Text size={13} color={ZEZ_COLORS.danger} role="alert">
          {getCurrencyRefusal(locale, name)}
        </Text>
      ) : null}
      <View>
        {keys.map((key, i) => (
          <View key={key} style={i > 0 && styles.ruled}>
            <Line businessId={businessId} lineKey={key} currency={currency} locked={locked} />
          </View>
        ))}
      </View>
      <Block businessId={businessId} menu={menu} />
      {onChoose ? (
        <Button text={text('multiBusiness.onlyThisBusiness')} onPress={onChoose} />
      ) : (
        <Note businessId={businessId} locked={locked} />
      )}
    </Section>
  );
}

/**
 * The store compares what read returns by identity. It should return a plain value or something
 * the store already holds; a fresh object would look changed each time.
 */
const useGroup = <Value,>(
  businessId: string,
  read: (group: ReturnType<typeof findGroup>) => Value,
) => useMultiBusinessCartStore(({ groups }) => read(findGroup(groups, businessId)));

/** Stands alone, so that a new quantity draws no other line. */
function Subtotal({ businessId, currency }: { businessId: string; currency: Currency }) {
  // A group that has left the basket counts as 0.
  const subtotal = useGroup(businessId, (group) => (group ? groupSubtotal(group) : 0));
  return (
    <Text latin size={14} weight="bold">
      {formatWholeMoney(subtotal, currency)}
    </Text>
  );
}

/** Else the customer would hear of it only from the refused order. */
function Block({ businessId, menu }: Pick<Props, 'businessId' | 'menu'>) {
  const subtotal = useGroup(businessId, (group) => (group ? groupSubtotal(group) : 0));
  // Works from the same subtotal as the title row, so a changed quantity can bring the note up or
  // take it away at once.
  const block = useOrderingBlock(menu?.settings, menu?.currency ?? 'IQD', subtotal);
  return block ? <BlockNote {...block} /> : null;
}

interface LineProps {
  businessId: string;
  lineKey: string;
  currency: Currency;
  locked?: boolean;
}

function Line({ businessId, lineKey, currency, locked }: LineProps) {
  const line = useBasketLine(businessId, lineKey);
  // The limit comes with the server's answer about such orders, and reaches the row as its max.
  const max = useMultiBusinessCartStore(({ availability }) =>
    readLimit(availability?.limits, 'max_quantity_per_line'),
  );
  // Keys and lines are read from the store separately, so a key may find no line; then nothing is
  // drawn. The check stands after the hooks, which have to run on each render.
  if (!line) return null;
  return (
    <CartLineRow
      line={line}
      max={max}
      nameLines={2}
      locked={locked}
      amount={formatWholeMoney(sumPrices([line]), currency)}
      onStep={(step) => stepBasketLine(businessId, lineKey, step)}
    />
  );
}

/** What is typed is kept at once, and draws nothing but itself. */
function Note({ businessId, locked }: { businessId: string; locked?: boolean }) {
  const text = useText();
  // A missing group or note shows as an empty field, which keeps the field controlled.
  const note = useGroup(businessId, (group) => group?.note);
  const setBusinessNote = useMultiBusinessCartStore((basket) => basket.setBusinessNote);
  return (
    <Field
      multiline
      disabled={locked}
      numberOfLines={2}
      maxLength={MAX_NOTE_LENGTH}
      placeholder={text('multiBusiness.note')}
      accessibilityLabel={text('multiBusiness.note')}
      value={note ?? ''}
      onChangeText={(typed) => setBusinessNote(businessId, typed)}
    />
  );
}

/**
 * Goes on each line but the first, so three lines have two rules between them.
 */
const styles = StyleSheet.create({
  ruled: { borderTopWidth: 1, borderTopColor: ZEZ_COLORS.border },
});
