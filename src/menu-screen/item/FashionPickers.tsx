/*
 * Shows the colours of a garment as round swatches and its sizes as chips, each list only when it
 * has entries. The lists and the present choices come from the order, and a press hands just the
 * changed part to choose, so the order settles what becomes of the other part. The sections add
 * the notes about missing answers, and the finder opens the size guide and the fit finder. Colours
 * are compared without regard to case throughout, sizes exactly.
 */
import { StyleSheet, View } from 'react-native';

import { getFashionVariantSummary } from '@/catalogue/fashion/fashionVariants';
import { getColorSwatch, getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { SizeFinder } from '../sizes/useSizeFinder';
import { ChoiceSection } from './ChoiceSection';
import { isOffered } from './itemChoices';
import type { ItemOrder } from './useItemOrder';
import type { Sections } from './useSections';

interface Props {
  item: MenuItem;
  order: ItemOrder;
  sections: Sections;
  finder: SizeFinder;
}

/** The colours and sizes of a garment. What is sold out is struck, and sizes that a colour lacks. */
export function FashionPickers({ item, order, sections, finder }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Sizes are checked against the chosen colour, so choosing a different colour can change which
  // chips are struck.
  const { lists, choices, choose } = order;
  // Only for display: choose and the comparisons keep using the raw size, so a change of language
  // doesn't affect what is chosen.
  const labelOf = (size: string) => getLocalizedVariantOptionLabel(size, locale);
  // Takes the name from the first variant of that colour, in the current language. With no such
  // variant, or no name in that language, the colour's own text is shown.
  const nameOf = (color: string) =>
    lists.variants.find((variant) => isSame(variant.color, color))?.color_name[locale] ?? color;
  return (
    <>
      {lists.colors.length ? (
        <ChoiceSection
          title={text('menuPage.color')}
          value={nameOf(choices.color)}
          {...sections.place('color')}
        >
          <Row gap={8} style={styles.choices}>
            {lists.colors.map((color) => (
              <Swatch
                key={color}
                name={nameOf(color)}
                hex={findHex(item, color)}
                chosen={isSame(color, choices.color)}
                // Another colour may lack the chosen size, which is then given up.
                soldOut={!isOffered(lists, color, '')}
                onPress={() => choose({ color })}
              />
            ))}
          </Row>
        </ChoiceSection>
      ) : null}
      {lists.sizes.length ? (
        <ChoiceSection
          title={text('menuPage.size')}
          value={labelOf(choices.size)}
          {...sections.place('size')}
        >
          <Row gap={8} align="stretch">
            <Button
              kind="soft"
              icon="solar:ruler-linear"
              text={text('menuPage.sizeGuide')}
              onPress={finder.showSizeGuide}
              style={styles.tool}
            />
            <Button
              kind="soft"
              icon="solar:magic-stick-3-linear"
              text={text('menuPage.checkMySize')}
              onPress={finder.showFitFinder}
              style={styles.tool}
            />
          </Row>
          <Row gap={8} style={styles.choices}>
            {lists.sizes.map((size) => (
              <SizeChip
                key={size}
                text={labelOf(size)}
                chosen={size === choices.size}
                soldOut={!isOffered(lists, choices.color, size)}
                onPress={() => choose({ size })}
              />
            ))}
          </Row>
        </ChoiceSection>
      ) : null}
    </>
  );
}

interface ChoiceProps {
  /**
   * Set by the parent from the order; a press alone changes nothing here.
   */
  chosen: boolean;
  /**
   * Disables the press as well as changing the look, so a struck colour or size can't be newly
   * chosen.
   */
  soldOut: boolean;
  onPress: () => void;
}

/**
 * Has no visible text, so the name is passed as the label; without it a screen reader would have
 * only the role and the state to tell.
 */
function Swatch({
  name,
  hex,
  chosen,
  soldOut,
  onPress,
}: ChoiceProps & Record<'name' | 'hex', string>) {
  // The ring and the swatch are separate views: the ring shows the choice, while fading touches
  // the swatch alone and leaves the strike over it at full strength.
  return (
    <Touchable
      role="radio"
      label={name}
      aria-checked={chosen}
      disabled={soldOut}
      onPress={onPress}
      style={[styles.ring, chosen && styles.ringOfChosen]}
    >
      <View style={[styles.swatch, { backgroundColor: hex }, soldOut && styles.faded]} />
      {soldOut ? <View style={styles.strike} /> : null}
    </Touchable>
  );
}

function SizeChip({ text, chosen, soldOut, onPress }: ChoiceProps & { text: string }) {
  // Sold out is tested before chosen, so a size that is both keeps the muted text colour.
  const color = soldOut ? config.colors.placeholder : chosen ? ZEZ_COLORS.card : ZEZ_COLORS.text;
  // The strike is a text decoration here, as there are words to strike; a swatch has none and
  // draws a line of its own.
  return (
    <Touchable
      role="radio"
      aria-checked={chosen}
      disabled={soldOut}
      onPress={onPress}
      style={[styles.size, soldOut && styles.sizeSoldOut, chosen && styles.sizeChosen]}
    >
      <Text
        anyLanguage
        size={14}
        weight="semiBold"
        color={color}
        style={soldOut && { textDecorationLine: 'line-through' }}
      >
        {text}
      </Text>
    </Touchable>
  );
}

/** An owner can give a colour a shade of its own; else its name tells. */
const findHex = (item: MenuItem, color: string) =>
  getFashionVariantSummary(item).colors.find(({ name }) => isSame(name, color))?.hex ??
  getColorSwatch(color);

/**
 * Needs text on both sides: a null or undefined colour would throw.
 */
const isSame = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

/**
 * The ring has a transparent border when it isn't chosen, so the swatch doesn't shift once the
 * border gets its colour. At 38 across, the swatch leaves room inside the 48 of the ring. The
 * strike is 44 long, so it reaches past the swatch at both ends but stays within the ring; having
 * no offsets, it is placed by the ring's alignment. The size chips have minimums rather than fixed
 * measures, so long labels can widen them.
 */
const styles = StyleSheet.create({
  choices: { flexWrap: 'wrap' },
  ring: { ...circle(48), borderWidth: 2, borderColor: 'transparent' },
  ringOfChosen: { borderColor: ZEZ_COLORS.purple },
  // The line around it shows where a pale colour ends.
  swatch: {
    width: 38,
    height: 38,
    borderRadius: 19,
    boxShadow: 'inset 0 0 0 1px rgba(27, 18, 53, 0.14)',
  },
  faded: { opacity: 0.3 },
  strike: {
    position: 'absolute',
    width: 44,
    height: 2,
    borderRadius: 1,
    backgroundColor: config.colors.placeholder,
    transform: [{ rotate: '-45deg' }],
  },
  size: {
    minWidth: 52,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
    borderWidth: 1,
    borderColor: config.colors.outline,
    backgroundColor: ZEZ_COLORS.card,
  },
  sizeChosen: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.purple },
  sizeSoldOut: { borderColor: config.colors.fieldBorder, backgroundColor: '#F6F5F9' },
  tool: { flex: 1, paddingHorizontal: 8 },
});
