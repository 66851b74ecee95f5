/*
 * Draws a row of cards that acts as a radio group for the kind of an address. The parent holds the
 * choice: a press only reports a kind, and the mark moves once the new `selected` comes back.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { getAddressTypeLabel, type AddressType } from './addressTypes';

/**
 * A part of the kinds in `ADDRESS_TYPES`: an apartment, an office, a company or a shop has no
 * card, though a stored address can be one. Each `type` has to be a key there, since its label is
 * looked up by it.
 */
const CARDS = [
  { type: 'home', icon: 'solar:home-2-bold' },
  { type: 'work', icon: 'solar:buildings-2-bold' },
  { type: 'other', icon: 'solar:map-point-bold' },
] as const;

interface Props {
  /** None of the cards is marked for a kind of place that only older addresses have. */
  selected: AddressType;
  onSelect: (type: AddressType) => void;
}

export function TypeCards({ selected, onSelect }: Props) {
  const text = useText();
  return (
    <Row gap={12} role="radiogroup">
      {CARDS.map(({ type, icon }) => (
        <Touchable
          key={type}
          role="radio"
          aria-checked={type === selected}
          onPress={() => onSelect(type)}
          style={[styles.card, type === selected && styles.selected]}
        >
          <Icon icon={icon} width={26} color={ZEZ_COLORS.purple} />
          <Text size={13} weight="semiBold" numberOfLines={1}>
            {getAddressTypeLabel(type, text)}
          </Text>
        </Touchable>
      ))}
    </Row>
  );
}

/**
 * `selected` comes after `card` in the style list, so its border and background win.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
  selected: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
});
