/*
 * Shows the businesses of one category as a row of cards that scrolls sideways, under a title, two
 * arrows and a link. The rail reports the index it has come to, and a ref keeps it; the arrows
 * count from there, and the effect that leads back to the start checks it. The skeleton takes its
 * card width from the same hook, so the cards keep their width when the businesses arrive.
 */
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CategoryWithBusinesses } from '@/core/records/business';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { BackArrow, ForwardArrow } from '@/kit/Arrows';
import { Rail, type RailHandle } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { TextLink } from '@/kit/TextLink';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import { BusinessCard } from './BusinessCard';

/**
 * Only the row is cut to this number. The link hands the whole category to onOpen.
 */
const MOST = 10;
const GAP = 16;

interface Props {
  category: CategoryWithBusinesses;
  /** What leads to all its businesses. */
  linkText: string;
  onOpen: (category: CategoryWithBusinesses) => void;
}

/** The first businesses of a category, in a row to go through. */
export const BusinessSlider = memo(function BusinessSlider({ category, linkText, onOpen }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // A frame 393 wide gives (393 - 48) / 1.15 = 300. From a width of 600 on, the card stays at 480.
  const width = useSliderCardWidth();
  const rail = useRef<RailHandle>(null);
  // A ref and not state: nothing that is drawn depends on it, so scrolling needs no new render.
  const first = useRef(0);
  const name = category.name[locale];
  const businesses = category.businesses.slice(0, MOST);
  // What a search finds best comes first, and has to be in sight.
  const shown = businesses.map(({ id }) => id).join();
  // Depends on the joined ids, such as "4,9,2", because slice makes a new array on every render:
  // with businesses itself as the dependency, any render would throw the user back to the first
  // card. It jumps without animation, and does nothing while the first card is in front.
  useEffect(() => {
    if (first.current) rail.current?.scrollTo(0, false);
  }, [shown]);
  // From the first card, a step back gives Math.max(0, 0 - 1) = 0, so the index never falls below
  // 0.
  const move = (steps: number) => rail.current?.scrollTo(Math.max(0, first.current + steps));
  return (
    <View style={{ gap: 4 }}>
      <View style={styles.inset}>
        <SectionHead title={capitalize(name)} />
        <Row justify="space-between">
          <Row gap={0} style={styles.arrows}>
            <Touchable
              label={text('common.previous')}
              onPress={() => move(-1)}
              style={styles.arrow}
            >
              <BackArrow width={20} color={ZEZ_COLORS.purple} />
            </Touchable>
            <Touchable label={text('common.next')} onPress={() => move(1)} style={styles.arrow}>
              <ForwardArrow width={20} color={ZEZ_COLORS.purple} />
            </Touchable>
          </Row>
          <TextLink text={linkText} onPress={() => onOpen(category)} />
        </Row>
      </View>
      <Rail
        ref={rail}
        items={businesses}
        keyOf={({ id }, i) => String(id ?? i)}
        renderItem={(business) => <BusinessCard business={business} />}
        itemWidth={width}
        gap={GAP}
        snap="item"
        onIndexChange={(index) => (first.current = index)}
      />
    </View>
  );
});

/** Stands in while the businesses are loading. */
export function BusinessSliderSkeleton() {
  const width = useSliderCardWidth();
  return (
    <View style={[styles.inset, { gap: 16, overflow: 'hidden' }]}>
      <Skeleton width={140} height={20} />
      <Row gap={GAP}>
        <Skeleton width={width} height={280} radius={config.radius.large} />
        <Skeleton width={width} height={280} radius={config.radius.large} />
      </Row>
    </View>
  );
}

/** The edge of the next card shows that the row goes on. */
const useSliderCardWidth = () => Math.min(Math.round((useFrameSize().width - 48) / 1.15), 480);

/**
 * Raises the first letter of each word and leaves the others alone: "fast food" becomes "Fast
 * Food". Scripts without capitals, such as Arabic, come out unchanged.
 */
const capitalize = (name: string) => name.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  // An icon's own room would move it away from the edge where everything begins.
  arrows: { marginStart: -12 },
  arrow: square(44),
});
