import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { config, ZEZ_COLORS } from '@/kit/theme';
import { DirectedView } from '@/platform/DirectedView';

/** Pictures and videos alike. */
const STORY_MS = 60000;

/** Often enough for a bar that takes a minute. */
const TICK_MS = 200;

interface Props {
  count: number;
  current: number;
  paused: boolean;
  /** The current story has been shown for its time. Mount the bars anew for each story. */
  onEnd: () => void;
}

/**
 * One bar for each story of a business; that of the current one fills while it plays. They run the way
 * in which taps lead on: to the right in every language.
 */
export function StoryBars({ count, current, paused, onEnd }: Props) {
  const progress = useProgress(paused, onEnd);
  return (
    <DirectedView direction="ltr" style={styles.bars} aria-hidden>
      {Array.from({ length: count }, (_, i) => {
        const share = i < current ? 1 : i === current ? progress : 0;
        return (
          <View key={i} style={styles.bar}>
            <View style={[styles.fill, { width: `${share * 100}%` }]} />
          </View>
        );
      })}
    </DirectedView>
  );
}

/** The share of the story that has passed. It stands still while the story is paused. */
function useProgress(paused: boolean, onEnd: () => void) {
  const [progress, setProgress] = useState(0);
  const passed = useRef(0);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (paused) return;
    const begun = Date.now() - passed.current;
    const timer = setInterval(() => {
      passed.current = Date.now() - begun;
      if (passed.current < STORY_MS) return setProgress(passed.current / STORY_MS);
      clearInterval(timer);
      end();
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [paused]);
  return progress;
}

const styles = StyleSheet.create({
  bars: {
    position: 'absolute',
    top: 10,
    start: 12,
    end: 12,
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  bar: {
    flex: 1,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: config.colors.glassRim,
  },
  fill: { height: '100%', backgroundColor: ZEZ_COLORS.card },
});
