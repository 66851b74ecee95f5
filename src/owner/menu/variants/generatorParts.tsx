/*
 * Builds the rows in which an owner picks sizes and colours and turns them into variants. They are
 * separate keyed elements, so that the list around them can mount each on its own. The picks and
 * the price live in the shared choice object, so a row that is unmounted loses none of them; only
 * a custom colour still being typed is local to Colors. Generate reads that choice, checks it, and
 * hands the new variants to onGenerate without adding them itself.
 */
import { useState, type ReactElement } from 'react';
import { View } from 'react-native';

import { showAlert } from '@/core/chrome/showAlert';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Chip } from '@/kit/Chip';
import { Field } from '@/kit/Field';
import { ScrollRow } from '@/kit/ScrollRow';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';

import type { ReadPrice } from '../records/typedAmount';
import { ColorDot } from './ColorDot';
import {
  ADULT_CLOTHING_SIZES,
  ADULT_SHOE_SIZES,
  FASHION_COLORS,
  getFashionSizeDisplayLabel,
  getFashionSizeKey,
  KIDS_SHOE_SIZES,
  KIDS_SIZES,
  normalizeColorKey,
  PANTS_SIZES,
} from './fashionValues';
import { generateVariants } from './generateVariants';
import type { FashionChoice } from './useFashionChoice';
import type { VariantDraft } from './variantDraft';

/**
 * The order here is the order on screen. GENERATOR_ROWS follows the length of this list by itself,
 * but its 3 stands for the head, the colours and the button row, and must change along with
 * generatorParts.
 */
const SIZE_GROUPS = [
  { label: 'menuManagement.adultSizes', sizes: ADULT_CLOTHING_SIZES },
  { label: 'menuManagement.kidsSizes', sizes: KIDS_SIZES },
  { label: 'menuManagement.pantsSizes', sizes: PANTS_SIZES },
  { label: 'menuManagement.kidsShoeSizes', sizes: KIDS_SHOE_SIZES },
  { label: 'menuManagement.adultShoeSizes', sizes: ADULT_SHOE_SIZES },
] as const;

/** A row of the editor's list: they are many chips, drawn a few rows at a time. */
export interface GeneratorPart {
  /**
   * Must differ between the rows; the size groups use their message key for it, so no two groups
   * may share a label.
   */
  key: string;
  element: ReactElement;
}

interface Props {
  choice: FashionChoice;
  /** Of the item, as it was typed. */
  itemPrice: string;
  readPrice: ReadPrice;
  language: string;
  variants: readonly VariantDraft[];
  /** Gets the new ones. */
  onGenerate: (variants: VariantDraft[]) => void;
}

/** How many rows they are. */
export const GENERATOR_ROWS = SIZE_GROUPS.length + 3;

/** Makes a variant of each chosen colour in each chosen size. */
export const generatorParts = (props: Props): GeneratorPart[] => [
  { key: 'generator', element: <GeneratorHead /> },
  ...SIZE_GROUPS.map((group) => ({
    key: group.label,
    element: <FashionSizeChipGroup {...group} choice={props.choice} />,
  })),
  { key: 'colors', element: <Colors choice={props.choice} /> },
  { key: 'generate', element: <Generate {...props} /> },
];

function GeneratorHead() {
  const text = useText();
  return (
    <SectionHead
      icon="solar:magic-stick-3-linear"
      title={text('menuManagement.generateTitle')}
      subtitle={text('menuManagement.generateHint')}
    />
  );
}

interface GroupProps {
  label: (typeof SIZE_GROUPS)[number]['label'];
  sizes: readonly string[];
  choice: FashionChoice;
}

function FashionSizeChipGroup({ label, sizes, choice }: GroupProps) {
  const text = useText();
  const { locale } = useLocale();
  // Compared by key, not by spelling, so a size stored as "xl" lights the "XL" chip. Groups
  // overlap: "38" is both a trouser and an adult shoe size, and once picked it is shown as
  // selected in both rows, because the choice keeps no group.
  const chosen = new Set(choice.sizes.map(getFashionSizeKey));
  return (
    <View style={{ gap: 6 }}>
      <Text preset="label">{text(label)}</Text>
      <View role="group" aria-label={text(label)} style={{ marginHorizontal: -16 }}>
        <ScrollRow>
          {sizes.map((size) => (
            <Chip
              key={size}
              many
              text={getFashionSizeDisplayLabel(size, locale)}
              selected={chosen.has(getFashionSizeKey(size))}
              onPress={() => choice.toggleSize(size)}
            />
          ))}
        </ScrollRow>
      </View>
    </View>
  );
}

function Colors({ choice }: Pick<Props, 'choice'>) {
  const text = useText();
  const [typed, setTyped] = useState('');
  const { colors, toggleColor } = choice;
  const chosen = new Set(colors.map(normalizeColorKey));
  const known = new Set(FASHION_COLORS.map(normalizeColorKey));
  // Chosen colours outside the palette get chips of their own after it, where they can be switched
  // off again. A chosen "teal" adds a chip, while "navy" adds none, since its key is that of
  // "Navy", which lights up instead.
  const own = colors.filter((color) => !known.has(normalizeColorKey(color)));

  return (
    <View style={{ gap: 12 }}>
      <Text preset="label">{text('menuManagement.colors')}</Text>
      <View
        role="group"
        aria-label={text('menuManagement.colors')}
        style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}
      >
        {[...FASHION_COLORS, ...own].map((color) => (
          <Chip
            key={color}
            many
            before={<ColorDot color={color} />}
            text={color}
            selected={chosen.has(normalizeColorKey(color))}
            onPress={() => toggleColor(color)}
          />
        ))}
      </View>
      <Field
        latin
        placeholder={text('menuManagement.customColor')}
        value={typed}
        onChangeText={setTyped}
      />
      <Button
        kind="soft"
        icon="solar:add-linear"
        text={text('menuManagement.addColor')}
        onPress={() => {
          // The text goes out as typed, and the field is emptied whatever addColor makes of it.
          choice.addColor(typed);
          setTyped('');
        }}
      />
    </View>
  );
}

/** New variants can cost more than the item, which has the lowest price of all. */
function Generate({ choice, itemPrice, readPrice, language, variants, onGenerate }: Props) {
  const text = useText();
  // The item's price stands in only while choice.price is undefined. Once the owner clears the
  // field it is an empty string, which stays empty instead of jumping back to the item's price.
  const { sizes, colors, price = itemPrice } = choice;

  function generate() {
    if (!sizes.length || !colors.length) {
      return showAlert(text, 'menuManagement.selectSizeAndColor');
    }
    // Stricter than saving, where a missing price counts as 0: here null, undefined and NaN are
    // all refused, so that a whole batch isn't made without a usable price. The text itself is
    // passed on, not the number read from it.
    if (!Number.isFinite(readPrice(price) ?? NaN))
      return showAlert(text, 'menuManagement.itemPriceRequired');
    const added = generateVariants(variants, { sizes, colors, price, language });
    // An empty result means that each chosen pair is already among the variants. The owner is told
    // so, and onGenerate isn't called.
    if (!added.length) return showAlert(text, 'menuManagement.combinationsExist');
    onGenerate(added);
  }

  return (
    <View style={{ gap: 12 }}>
      <Field
        latin
        label={text('menuManagement.newVariantsPrice')}
        placeholder="15000"
        keyboardType="decimal-pad"
        value={price}
        onChangeText={choice.setPrice}
      />
      <Button
        icon="solar:magic-stick-3-linear"
        text={text('menuManagement.generateVariants')}
        onPress={generate}
      />
    </View>
  );
}
