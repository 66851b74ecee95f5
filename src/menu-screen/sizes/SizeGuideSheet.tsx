/*
 * Lays out the controls of the size guide around its table, inside the shared sheet frame. It
 * holds no state: each control reads its value from the finder and reports a change back to it,
 * and the table is drawn from that same finder on the next render. Whether the sheet is open
 * depends on the finder's `shownSheet`, which holds one name at a time, so showing another sheet
 * closes this one.
 */
import { FIT_TYPE_NOTES, STRETCH_NOTES } from '@/catalogue/sizes/fitTerms';
import type { GuideChart } from '@/catalogue/sizes/sizeGuide';
import { useText } from '@/i18n/LocaleProvider';
import { Segments } from '@/kit/Segments';

import { Choice } from './Choice';
import { EnglishText } from './EnglishText';
import type { GuideUnit } from './formatGuideRange';
import { SizeChart } from './SizeChart';
import { SizeSheet } from './SizeSheet';
import type { SizeFinder } from './useSizeFinder';
import { WearerAndShape } from './WearerAndShape';

interface Props {
  finder: SizeFinder;
  /** In which the item comes. */
  sizes: readonly string[];
  /** The phone's back button closes the item's own sheet as well. */
  onBack: () => void;
}

/**
 * Keeping the values as literal types, not plain strings, lets a choice be passed on as a unit or
 * a chart without a cast. `asIs('cm', 'in')` gives two choices, each with the same word as value
 * and text.
 */
const asIs = <Value extends string>(...values: Value[]) =>
  values.map((value) => ({ value, text: value }));

const UNITS = asIs<GuideUnit>('cm', 'in');
const CHARTS = asIs<GuideChart>('Product Chart', 'Body Chart');
const APPROXIMATE = 'Measurements are approximate and may vary by product.';

/** What the sizes of an item measure, on the body and as a garment. */
export function SizeGuideSheet({ finder, sizes, onBack }: Props) {
  const text = useText();
  // `changeGuide` merges what it is given into the guide, so each control below passes its own
  // field and leaves the other three alone. The options for fit and stretch are the keys of their
  // notes, so each one on offer has a note to show.
  const { guide, changeGuide } = finder;
  return (
    <SizeSheet
      open={finder.shownSheet === 'sizeGuide'}
      title={text('menuPage.sizeGuide')}
      line={APPROXIMATE}
      share={0.86}
      onClose={finder.closeSheet}
      onBack={onBack}
    >
      <WearerAndShape finder={finder} />
      <Segments
        label="Unit"
        choices={UNITS}
        value={guide.unit}
        onChange={(unit) => changeGuide({ unit })}
      />
      <Segments
        label="Chart"
        choices={CHARTS}
        value={guide.chart}
        onChange={(chart) => changeGuide({ chart })}
      />
      <SizeChart finder={finder} sizes={sizes} />
      <Choice
        title="Fit Type"
        note={FIT_TYPE_NOTES[guide.fitType]}
        options={Object.keys(FIT_TYPE_NOTES)}
        value={guide.fitType}
        onChange={(fitType) => changeGuide({ fitType })}
      />
      <Choice
        title="Stretch"
        note={STRETCH_NOTES[guide.stretch]}
        options={Object.keys(STRETCH_NOTES)}
        value={guide.stretch}
        onChange={(stretch) => changeGuide({ stretch })}
      />
      <EnglishText preset="caption">{APPROXIMATE}</EnglishText>
    </SizeSheet>
  );
}
