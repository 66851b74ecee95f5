/*
 * Shows the outcome of a size recommendation in one of two forms. Without a size, the card holds
 * only the reason; with one, it adds the confidence, the notes, a line on availability and a
 * button that hands the size to the parent. Both forms are live regions, so a screen reader can
 * announce a result that changes.
 */
import { StyleSheet, View } from 'react-native';

import { getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import type { SizeRecommendation } from '@/catalogue/sizes/sizeRecommendation';
import type { MenuVariant } from '@/core/records/menuItem';
import { Button } from '@/kit/Button';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { EnglishText } from './EnglishText';
import { isInStock } from './recommendedSize';

interface Props {
  result: SizeRecommendation;
  variants: readonly MenuVariant[];
  chosenColor: string;
  onUseSize: (size: string) => void;
}

/** The recommended size and why it is, or why there is none. */
export function RecommendationCard({ result, variants, chosenColor, onUseSize }: Props) {
  // The language changes only how the size is written on the card; onUseSize gets it as the result
  // has it, so it can be matched with the item's sizes.
  const { language } = useLanguage();
  const { size, confidence, reason, alternative, fitNote, stretchNote, bodyShapeNote } = result;
  // From here on size is a non-empty string, which the stock check and the button need.
  if (!size) {
    return (
      <View aria-live="polite" style={styles.card}>
        <EnglishText>{reason}</EnglishText>
      </View>
    );
  }
  // Absent notes are filtered out below, so a result with only a reason and an alternative of L
  // gives two lines. The text of a note is also its key, so two notes must not read the same.
  const notes = [
    `Why: ${reason}`,
    alternative && `Alternative size: ${alternative}`,
    fitNote,
    stretchNote,
    bodyShapeNote,
    result.usedInputs && `Used: ${result.usedInputs}`,
  ];
  // The line on availability names the colour only if isInStock finds the size for it; otherwise
  // it says no more than that the product has this size.
  return (
    <View aria-live="polite" style={styles.card}>
      <EnglishText preset="label">Recommended size</EnglishText>
      <Row gap={12}>
        <Text anyLanguage size={32} weight="bold" color={ZEZ_COLORS.purple}>
          {getLocalizedVariantOptionLabel(size, language)}
        </Text>
        <EnglishText preset="label" color={ZEZ_COLORS.muted}>
          {confidence}
        </EnglishText>
      </Row>
      {notes.filter(Boolean).map((note) => (
        <EnglishText key={note} size={13}>
          {note}
        </EnglishText>
      ))}
      <EnglishText size={13} weight="semiBold" color={config.colors.success}>
        {isInStock(variants, size, chosenColor)
          ? 'Available for selected color'
          : 'Available in this product'}
      </EnglishText>
      <Button text="Use this size" onPress={() => onUseSize(size)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
