/*
 * Lays out one titled panel of a rail and decides between three states: skeletons while the cards
 * are undefined, nothing at all for an empty list, and otherwise a scrolling rail that snaps to
 * its cards. The width of a card is worked out here from the frame and handed to cards and
 * skeletons alike.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { RailCard, RailCardSkeleton, type CardLook } from './RailCard';
import type { RailCardModel } from './railCards';

const GAP = 8;
const MARGIN = 16;
const INSET = 12;
/**
 * Two and a half cards are in view, so three skeletons fill the panel.
 */
const SKELETONS = 3;
const NARROWEST = 176;

interface Props {
  title: string;
  subtitle?: string;
  icon?: ReactElement;
  /** Nothing while they are loading. */
  cards?: RailCardModel[];
  lookOf: (card: RailCardModel) => CardLook;
  /** One or two cards don't need the whole width. */
  compact?: boolean;
}

/** A titled row of small cards. Without cards there is none. */
export function RailSection({ title, subtitle, icon, cards, lookOf, compact }: Props) {
  const width = useRailCardWidth();
  // Undefined while loading, which must not be taken for 0: that would hide the panel instead of
  // showing skeletons.
  const count = cards?.length;
  if (count === 0) return null;
  // On a frame 390 wide a card is 132. Two cards make a panel of 2 * 140 - 8 + 24 = 296; a single
  // one would give 156 and is raised to 176.
  const isShort = compact && count !== undefined && count <= 2;
  return (
    <View
      style={[
        styles.panel,
        isShort && {
          alignSelf: 'flex-start',
          width: Math.max(NARROWEST, count * (width + GAP) - GAP + 2 * INSET),
        },
      ]}
    >
      <SectionHead title={title} subtitle={subtitle} icon={icon} style={styles.head} />
      {cards ? (
        <Rail
          items={cards}
          keyOf={({ key }) => key}
          renderItem={(card) => <RailCard {...lookOf(card)} card={card} width={width} />}
          itemWidth={width}
          gap={GAP}
          inset={INSET}
          snap="item"
        />
      ) : (
        <Row gap={GAP} style={{ paddingHorizontal: INSET, overflow: 'hidden' }}>
          {Array.from({ length: SKELETONS }, (_, i) => (
            <RailCardSkeleton key={i} width={width} />
          ))}
        </Row>
      )}
    </View>
  );
}

/** Two cards and a half are in view, each wide enough for most names. */
function useRailCardWidth() {
  const { width } = useFrameSize();
  // Taken off are both margins, the inset before the first card and two gaps. The half card runs
  // on to the panel's edge, so there is no second inset. A frame of 390 gives 330 / 2.5 = 132.
  return Math.round((width - 2 * MARGIN - INSET - 2 * GAP) / 2.5);
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: MARGIN,
    paddingVertical: 12,
    gap: 10,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  head: { paddingHorizontal: INSET },
});
