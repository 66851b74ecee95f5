/*
 * Asks for the wearer and the body shape, and explains the chosen shape beneath. The choices live
 * in the finder: a tap calls it, and the new values come back with the next render. Which shapes
 * are offered depends on the wearer, and choosing a wearer also sets that wearer's first shape, so
 * the note is looked up with a pair that belongs together.
 */
import { StyleSheet, View } from 'react-native';

import { BODY_SHAPE_NOTES, getBodyShapeOptions, WEARERS } from '@/catalogue/sizes/fitTerms';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import { BodyShapeSilhouette } from './BodyShapeSilhouette';
import { Choice, Section } from './Choice';
import { EnglishText } from './EnglishText';
import { SHEET_INSET } from './SizeSheet';
import type { SizeFinder } from './useSizeFinder';

const GAP = 8;

/** Whom a garment is for, which both sheets ask. */
export function WearerAndShape({ finder }: { finder: SizeFinder }) {
  const { wearer, bodyShape, chooseWearer, chooseBodyShape } = finder;
  const { width } = useFrameSize();
  const shapes = getBodyShapeOptions(wearer);
  // Up to four shapes stand in one row; more are wrapped in rows of three.
  const columns = shapes.length > 4 ? 3 : shapes.length;
  // Takes the sheet to be as wide as the frame, less its inset on both sides and the gaps between
  // the cards. At a width of 390 with three columns, that is (390 - 32 - 16) / 3 = 114. Rounding
  // down matters: cards a fraction too wide would push the last one of a row onto the next.
  const cardWidth = Math.floor((width - 2 * SHEET_INSET - GAP * (columns - 1)) / columns);
  return (
    <>
      <Choice title="Wearer type" options={WEARERS} value={wearer} onChange={chooseWearer} />
      <Section title="Body shape" note="Choose the body shape closest to you">
        <Row
          gap={GAP}
          align="stretch"
          role="radiogroup"
          aria-label="Body shape"
          style={styles.grid}
        >
          {shapes.map((shape) => {
            // Compared with the one shape in the finder, so at most one card is marked, as a radio
            // group demands.
            const selected = shape === bodyShape;
            return (
              <Touchable
                key={shape}
                role="radio"
                aria-checked={selected}
                onPress={() => chooseBodyShape(shape)}
                style={[styles.card, { width: cardWidth }, selected && styles.selected]}
              >
                <BodyShapeSilhouette shape={shape} active={selected} />
                <Text
                  latin
                  size={12}
                  weight="semiBold"
                  align="center"
                  color={selected ? ZEZ_COLORS.purple : ZEZ_COLORS.text}
                >
                  {shape}
                </Text>
              </Touchable>
            );
          })}
        </Row>
        <View style={styles.note}>
          <EnglishText size={13}>{BODY_SHAPE_NOTES[wearer][bodyShape]}</EnglishText>
        </View>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap' },
  card: {
    gap: 6,
    padding: 4,
    paddingBottom: 8,
    borderRadius: config.radius.medium,
    ...config.framed,
  },
  selected: { borderColor: ZEZ_COLORS.purple },
  note: { padding: 12, borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.softPurple },
});
