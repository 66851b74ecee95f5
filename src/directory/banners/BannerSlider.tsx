import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { prefetchRemoteImageUris } from '@/catalogue/pictures/imagePrefetch';
import { usePageMoves } from '@/core/navigation/pageMotion';
import { useInFront } from '@/core/navigation/useInFront';
import type { HomeSlide } from '@/core/records/business';
import { Rail, type RailHandle } from '@/kit/Rail';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openWebPage } from '@/platform/links';
import { Picture } from '@/platform/Picture';
import { useFrameSize } from '@/platform/useFrameSize';

interface Props {
  slides: HomeSlide[];
  /** The time between two slides, in milliseconds. */
  autoplayDelay?: number;
}

const WIDEST = 480;
const HIGHEST = 156;

/** How long the row takes to come to rest. */
const REST_MS = 400;

/** Banners, one at a time. They move on by themselves, and begin again after the last one. */
export function BannerSlider({ slides, autoplayDelay = 3000 }: Props) {
  const frame = useFrameSize();
  const width = Math.min(frame.width - 32, WIDEST);
  const height = Math.min(Math.round(width / 2.75), HIGHEST);
  const rail = useRef<RailHandle>(null);
  const [page, setPage] = useState(0);
  const [held, setHeld] = useState(false);
  const inFront = useInFront();
  const atRest = !usePageMoves() && inFront;
  const count = slides.length;
  const loops = count > 1;

  // The row draws no more than what is in view.
  useEffect(
    () =>
      prefetchRemoteImageUris(
        slides.map(({ image }) => image),
        count,
      ),
    [slides, count],
  );

  const advance = useEffectEvent(() => rail.current?.scrollTo(page + 1));
  useEffect(() => {
    if (!loops || !atRest || held) return;
    const timer = setInterval(advance, autoplayDelay);
    return () => clearInterval(timer);
  }, [loops, atRest, held, autoplayDelay]);

  // The first slide stands once more behind the last one: the row goes on to it, and then jumps
  // back to the start unseen.
  const atCopy = loops && page === count;
  useEffect(() => {
    if (!atCopy || held) return;
    const timer = setTimeout(() => rail.current?.scrollTo(0, false), REST_MS);
    return () => clearTimeout(timer);
  }, [atCopy, held]);

  if (!count) return null;
  return (
    <View
      style={[styles.card, { width, height }]}
      onTouchStart={() => setHeld(true)}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
    >
      <Rail
        ref={rail}
        items={loops ? [...slides, slides[0]!] : slides}
        keyOf={(slide, i) => `${i} ${slide.id ?? slide.image}`}
        renderItem={(slide) => <Slide slide={slide} width={width} height={height} />}
        itemWidth={width}
        gap={0}
        inset={0}
        snap="page"
        onIndexChange={setPage}
      />
      {loops ? (
        <View style={styles.dots}>
          {slides.map((slide, i) => (
            <View
              key={slide.id ?? slide.image}
              style={[styles.dot, i === page % count && styles.activeDot]}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

interface SlideProps {
  slide: HomeSlide;
  width: number;
  height: number;
}

function Slide({ slide: { image, title, link }, width, height }: SlideProps) {
  const picture = <Picture source={image} style={{ width, height }} label={title || undefined} />;
  if (!link) return picture;
  // A device without a browser has nothing to offer instead.
  const open = () => void openWebPage(link).catch(() => undefined);
  return <Touchable onPress={open}>{picture}</Touchable>;
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: config.colors.skeleton,
  },
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.65)' },
  activeDot: { width: 16, backgroundColor: ZEZ_COLORS.card },
});
