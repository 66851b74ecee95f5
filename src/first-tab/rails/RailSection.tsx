import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { RailCardSkeleton } from './RailCard';
import type { RailCardModel } from './railCards';

const GAP = 8;
const INSET = 12;
const SKELETONS = 5;
const NARROWEST = 176;

interface Props {
  title: string;
  subtitle?: string;
  /** In front of the title. */
  before?: ReactNode;
  /** Nothing while they are loading. */
  cards?: RailCardModel[];
  renderCard: (card: RailCardModel, width: number) => ReactElement;
  /** One or two cards don't need the whole width. */
  compact?: boolean;
}

/** A titled row of small cards. Without cards there is none. */
export function RailSection({ title, subtitle, before, cards, renderCard, compact }: Props) {
  const width = useRailCardWidth();
  const count = cards?.length;
  if (count === 0) return null;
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
      <Row style={styles.head}>
        {before}
        <View style={{ flexShrink: 1 }}>
          <Text size={15} weight="bold" role="heading" numberOfLines={1}>
            {title}
          </Text>
          {subtitle ? (
            <Text size={11} color={ZEZ_COLORS.muted} numberOfLines={1}>
              {subtitle}
            </Text>
          ) : null}
        </View>
      </Row>
      {cards ? (
        <Rail
          items={cards}
          keyOf={({ key }) => key}
          renderItem={(card) => renderCard(card, width)}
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

/** Three cards and a half are in view, each wide enough for most names. */
function useRailCardWidth() {
  const { width } = useFrameSize();
  return Math.min(112, Math.round((width - 64) / 3.4));
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 12,
    paddingVertical: 12,
    gap: 10,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  head: { paddingHorizontal: INSET },
});
