/*
 * Shows the form in which a customer describes a body and a preferred fit, and below it the size
 * that follows. The sheet holds no answers of its own: each field reads from the finder's inputs
 * and writes back through enter. The button hands the item's sizes to finder.recommend, and the
 * result it leaves in the finder brings up the card.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { STRETCH_NOTES } from '@/catalogue/sizes/fitTerms';
import type { FitInputs } from '@/catalogue/sizes/sizeRecommendation';
import type { MenuVariant } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import type { ScrollView } from '@/kit/scrolling';

import { Choice } from './Choice';
import { EnglishText } from './EnglishText';
import { RecommendationCard } from './RecommendationCard';
import { SizeSheet } from './SizeSheet';
import type { SizeFinder } from './useSizeFinder';
import { WearerAndShape } from './WearerAndShape';

interface Props {
  finder: SizeFinder;
  /** In which the item comes. */
  sizes: readonly string[];
  /**
   * Together with the colour and onUseSize, these go straight to the recommendation card; the form
   * itself doesn't use them.
   */
  variants: readonly MenuVariant[];
  chosenColor: string;
  onUseSize: (size: string) => void;
  /** The phone's back button closes the item's own sheet as well. */
  onBack: () => void;
}

/**
 * The order here is the order of the fields. With satisfies, each key is checked against
 * FitInputs, yet the object's type keeps just these keys, which the lookup in inputs relies on. A
 * label also serves as the field's accessibility label.
 */
const MEASURES = {
  height: 'Height (cm)',
  weight: 'Weight (kg)',
  age: 'Age optional',
  bust: 'Bust/Chest (cm)',
  waist: 'Waist (cm)',
  hips: 'Hips (cm)',
} satisfies Partial<Record<keyof FitInputs, string>>;

/** Asks for a body's measures and recommends a size. */
export function FitFinderSheet({ finder, sizes, onBack, ...garment }: Props) {
  const text = useText();
  // The inputs live in the finder, so they outlast this sheet being closed.
  const { inputs, enter, result } = finder;
  const scroller = useRef<ScrollView>(null);

  // It appears at the foot, where it could stay unseen.
  useEffect(() => {
    // An effect runs after the card has been rendered, so the end includes it. It runs again for
    // each new result, and a result that was cleared moves nothing.
    if (result) scroller.current?.scrollToEnd();
  }, [result]);

  return (
    <SizeSheet
      open={finder.shownSheet === 'fitFinder'}
      title={text('menuPage.checkMySize')}
      line="Find the best size for this product"
      share={0.92}
      onClose={finder.closeSheet}
      onBack={onBack}
      scroller={scroller}
    >
      <WearerAndShape finder={finder} />
      <Row gap={12} align="flex-end" style={styles.measures}>
        {Object.entries(MEASURES).map(([key, label]) => (
          <View key={key} style={styles.measure}>
            <EnglishText preset="label">{label}</EnglishText>
            <Field
              accessibilityLabel={label}
              placeholder="0"
              captioned={false}
              keyboardType="numeric"
              latin
              value={inputs[key as keyof typeof MEASURES] ?? ''}
              onChangeText={(value) => enter({ [key]: value })}
            />
          </View>
        ))}
      </Row>
      <Choice
        title="Preferred fit"
        options={['Slim', 'Regular', 'Loose']}
        value={inputs.fit}
        onChange={(fit) => enter({ fit })}
      />
      <Choice
        title="Stretch"
        options={Object.keys(STRETCH_NOTES)}
        value={inputs.stretch}
        onChange={(stretch) => enter({ stretch })}
      />
      <Button text="Recommend My Size" onPress={() => finder.recommend(sizes)} />
      {result ? <RecommendationCard result={result} {...garment} /> : null}
      <EnglishText preset="caption">
        Guidance only. Exact product measurements are not available yet.
      </EnglishText>
    </SizeSheet>
  );
}

/**
 * Two measures fit in a row and grow to fill it. At a width of 300, two take 120 + 12 + 120 = 252,
 * and a third would need 384, so the six fields make three rows.
 */
const styles = StyleSheet.create({
  measures: { flexWrap: 'wrap' },
  measure: { flexBasis: '40%', flexGrow: 1, gap: 6 },
});
