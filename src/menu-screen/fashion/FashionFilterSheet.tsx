/*
 * Shows a bottom sheet where the wearer type, sizes, colours and price bounds for clothes are
 * picked. The sheet itself holds no state: the choices live in the controls passed in, and presses
 * and typed text go straight back to them. The outer component draws the frame and its two
 * buttons, while the inner one works out which sizes and colours exist from the categories and
 * items, then marks those that the controls hold as chosen. A change comes back down as new
 * controls on the next render.
 */
import { StyleSheet, View } from 'react-native';

import { listMenuItems } from '@/catalogue/categories/menuCategories';
import {
  fashionSizeIsAvailable,
  getAvailableFashionFilters,
  getFashionSizesForWearer,
} from '@/catalogue/fashion/fashionFilters';
import { getColorSwatch, getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import { mergeSearchableItems } from '@/catalogue/search/searchIndex';
import { WEARERS } from '@/catalogue/sizes/fitTerms';
import { fashionFilterSizeKey } from '@/catalogue/sizes/sizeLabels';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Chip } from '@/kit/Chip';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { ColorDot } from '../cards/PictureBadges';
import { Choice, Section } from '../sizes/Choice';
import { EnglishText } from '../sizes/EnglishText';
import type { FashionControls } from './useFashionControls';

interface Props {
  open: boolean;
  /**
   * Called by the sheet's own closing and by Apply. Since the choices have acted by then, neither
   * has anything to save or undo.
   */
  onClose: () => void;
  controls: FashionControls;
  // These two tell which sizes and colours there are.
  categories: readonly MenuCategory[];
  items: readonly MenuItem[];
}

/** What clothes have to be like. Each choice acts at once. */
export function FashionFilterSheet({ open, onClose, ...filters }: Props) {
  const text = useText();
  // The height limit follows the frame, so it changes when the frame does: at a height of 800 the
  // sheet grows to 656 at the most, and longer content scrolls inside it while the two buttons
  // stay in view below.
  const { height } = useFrameSize();
  return (
    <Sheet
      open={open}
      onClose={onClose}
      position="bottom"
      title="Filter"
      subtitle="Sizes, colors, and price"
      closeLabel={text('common.close')}
      maxHeight={height * 0.82}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Filters {...filters} />
      </ScrollView>
      <ButtonRow style={styles.foot}>
        <Button kind="soft" text="Clear all" onPress={filters.controls.clearFilters} />
        <Button text="Apply" onPress={onClose} />
      </ButtonRow>
    </Sheet>
  );
}

/**
 * Takes the sheet's props without open and onClose, so the rest can be spread into it as they are.
 */
function Filters({ controls, categories, items }: Omit<Props, 'open' | 'onClose'>) {
  const text = useText();
  const { locale } = useLocale();
  // The items inside the categories and those passed on their own are merged first, so that the
  // options cover both. The options don't depend on what is chosen at present, so picking one
  // colour doesn't take the other colours away.
  const available = getAvailableFashionFilters(
    mergeSearchableItems([listMenuItems(categories, locale), items]),
  );
  // A chosen size is recognised by its fashionFilterSizeKey and a chosen colour by its lower-case
  // form, the same keys that toggleSize and toggleColor compare by. With plain equality here, a
  // chip could look unchosen though pressing it takes the choice out.
  const { wearer, sizes, colors } = controls;
  // The wearer decides which size chips are listed, and a listed size that the items lack is shown
  // but disabled. Choosing another wearer also drops the chosen sizes that don't belong to it,
  // which chooseWearer does in the same change.
  return (
    <>
      <Choice
        title="Wearer type"
        options={WEARERS}
        value={wearer}
        onChange={controls.chooseWearer}
      />
      <Section title={text('menuPage.size')}>
        <Row style={styles.chips}>
          {getFashionSizesForWearer(available.sizes, wearer).map((size) => (
            <Chip
              key={size}
              many
              text={getLocalizedVariantOptionLabel(size, locale)}
              selected={sizes.some(
                (each) => fashionFilterSizeKey(each) === fashionFilterSizeKey(size),
              )}
              disabled={!fashionSizeIsAvailable(size, available.sizes)}
              onPress={() => controls.toggleSize(size)}
            />
          ))}
        </Row>
      </Section>
      <Section title={text('menuPage.color')}>
        {available.colors.length ? (
          <Row style={styles.chips}>
            {available.colors.map((color) => (
              <Chip
                key={color}
                many
                text={color}
                before={<ColorDot hex={getColorSwatch(color)} size={14} />}
                selected={colors.some((each) => each.toLowerCase() === color.toLowerCase())}
                onPress={() => controls.toggleColor(color)}
              />
            ))}
          </Row>
        ) : (
          <EnglishText color={ZEZ_COLORS.muted}>No color options found</EnglishText>
        )}
      </Section>
      <Section title="Price range">
        <Row gap={12}>
          <PriceField name="Min" value={controls.minPrice} onChange={controls.setMinPrice} />
          <PriceField name="Max" value={controls.maxPrice} onChange={controls.setMaxPrice} />
        </Row>
      </Section>
    </>
  );
}

interface PriceFieldProps {
  name: string;
  /**
   * Gets the text as typed, not a number. The controls count a bound as a filter only when it
   * reads as more than 0, so an empty field or "0" adds nothing to the filter count.
   */
  value: string;
  onChange: (price: string) => void;
}

/**
 * The name serves as placeholder and as accessible label, because the placeholder is gone once a
 * price is typed. The wrapper's flex shares the row evenly between the two fields.
 */
const PriceField = ({ name, value, onChange }: PriceFieldProps) => (
  <View style={styles.half}>
    <Field
      latin
      value={value}
      onChangeText={onChange}
      placeholder={name}
      aria-label={name}
      keyboardType="numeric"
    />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16 },
  chips: { flexWrap: 'wrap' },
  foot: { padding: 16, borderTopWidth: 1, borderColor: ZEZ_COLORS.border },
  half: { flex: 1 },
});
