/*
 * Plays one story at a time out of several groups. The indexes in place choose the story: the
 * touch zones, drags and the end of a bar move them through step, while the stepper jumps within
 * the group through show. A change of place remounts the media and the bars, and both are told to
 * pause while a press or a drag holds the story.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { config } from '@/kit/theme';
import { Picture } from '@/platform/Picture';
import { Video } from '@/platform/Video';

import { useMenuOpening } from '../businesses/useMenuOpening';
import type { Story, StoryGroup } from './stories';
import { StoryBars } from './StoryBars';
import { StoryMenuBar, StoryStepper, StoryTouchZones } from './StoryControls';
import { useStoryDrag } from './useStoryDrag';

export interface StoryPlayerProps {
  groups: StoryGroup[];
  /** The business whose ring was tapped. */
  first: number;
  onClose: () => void;
}

/** Begins anew each time that the viewer opens, and keeps the stories that it began with. */
export default function StoryPlayer({ groups: current, first, onClose }: StoryPlayerProps) {
  const menu = useMenuOpening();
  // The indexes in place point into this list, so a newer list from outside must not replace it
  // while the player is mounted.
  const [groups] = useState(current);
  const [place, setPlace] = useState({ group: first, story: 0 });
  // Two ways to hold a story, which can overlap.
  const [pressed, setPressed] = useState(false);
  const [dragged, setDragged] = useState(false);
  const paused = pressed || dragged;
  const group = groups[place.group]!;
  const story = group.stories[place.story]!;
  // Holds both indexes, as story 0 of two groups would otherwise share a key and the old media and
  // bars would live on.
  const key = `${place.group} ${place.story}`;

  function show(next: typeof place) {
    // A sideways drag that steps doesn't report its release, so without this the next story would
    // begin paused.
    setPressed(false);
    setDragged(false);
    setPlace(next);
  }

  /** Goes on to the next business after the last story, and ends after the last business. */
  function step(by: 1 | -1) {
    // With groups of 2 and 3 stories, step(1) from group 0, story 1 goes to group 1, story 0, and
    // step(-1) leads back to story 2 - 1 = 1. Index -1 finds nothing, so a step back from the very
    // first story closes the player too.
    const next = groups[place.group + by];
    if (group.stories[place.story + by]) show({ ...place, story: place.story + by });
    else if (next) show({ group: place.group + by, story: by > 0 ? 0 : next.stories.length - 1 });
    else onClose();
  }

  const drag = useStoryDrag({ onHold: setDragged, onStep: step, onClose });
  return (
    <Animated.View {...drag.handlers} style={[styles.panel, drag.style]}>
      <StoryMedia key={key} story={story} paused={paused} />
      <StoryTouchZones onHold={setPressed} onStep={step} />
      <StoryBars
        key={`bars ${key}`}
        count={group.stories.length}
        current={place.story}
        paused={paused}
        onEnd={() => step(1)}
      />
      <StoryStepper
        count={group.stories.length}
        current={place.story}
        onShow={(next) => show({ ...place, story: next })}
      />
      <StoryMenuBar
        group={group}
        story={story}
        onPress={() => {
          onClose();
          menu.onPress(group.businessId);
        }}
      />
    </Animated.View>
  );
}

function StoryMedia({ story: { media, isVideo }, paused }: { story: Story; paused: boolean }) {
  if (!media) {
    return (
      <View style={[StyleSheet.absoluteFill, styles.empty]}>
        <Icon icon="solar:gallery-bold" width={80} color={config.colors.glassRim} />
      </View>
    );
  }
  return isVideo ? (
    <Video source={media} stopped={paused} fit="contain" sound />
  ) : (
    <Picture source={media} fit="contain" style={StyleSheet.absoluteFill} />
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: '#000000' },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
