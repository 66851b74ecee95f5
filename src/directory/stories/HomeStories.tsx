/*
 * Shows a rail of story rings, one for each business, and opens the viewer at the ring that was
 * tapped. The query result is reduced to current stories and grouped before it is drawn, so the
 * rail and the viewer read the same array. A tap only stores a position in that array and an open
 * flag. While the query is pending, placeholders of the same ring size hold the row's place.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useContentLanguage } from '@/i18n/LocaleProvider';
import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Picture } from '@/platform/Picture';

import { homeQueries } from '../home/homeData';
import { RetriedPicture } from '../pictures/RetriedPicture';
import { groupStories, listCurrentStories, type StoryGroup } from './stories';
import { StoryViewer } from './StoryViewer';

/**
 * The styles and the placeholders derive their sizes from this, so a change here moves them
 * together.
 */
const RING = 68;

/** A ring for each business that has stories. Without any, it takes no room. */
export function HomeStories() {
  const language = useContentLanguage();
  // While another screen has the focus, the query isn't subscribed, so its updates don't redraw
  // this one. A query that failed without data falls back to the empty list and takes no room.
  const { data: groups = [], isPending } = useQuery({
    ...homeQueries.stories(language),
    // Those of the last run can have ended since.
    select: (stories) => groupStories(listCurrentStories(stories)),
    subscribed: useIsFocused(),
  });
  // Closing changes only `open` and keeps `group`, so the viewer's starting position doesn't jump
  // back to 0 as it closes.
  const [opened, setOpened] = useState({ group: 0, open: false });

  // This has to come before the check for an empty list: `groups` is also empty while pending, and
  // the placeholders would never show.
  if (isPending) return <StoriesSkeleton />;
  if (!groups.length) return null;
  return (
    <>
      <Rail
        items={groups}
        keyOf={({ businessId }) => String(businessId)}
        renderItem={(group, i) => (
          <StoryRing group={group} onPress={() => setOpened({ group: i, open: true })} />
        )}
        itemWidth={RING}
        gap={10}
      />
      <StoryViewer
        open={opened.open}
        groups={groups}
        first={opened.group}
        onClose={() => setOpened({ ...opened, open: false })}
      />
    </>
  );
}

/**
 * A seen group gets one grey twice, since the gradient needs a list of colours; an unseen one runs
 * from the bottom left to the top right. The logo is laid over the ring only when it differs from
 * the main picture, so the same image isn't shown twice.
 */
function StoryRing({ group, onPress }: { group: StoryGroup; onPress: () => void }) {
  const { name, picture, logo, seen } = group;
  return (
    <Touchable label={name} onPress={onPress} style={styles.story}>
      <LinearGradient
        colors={seen ? ['#D1D5DB', '#D1D5DB'] : ['#FEDA75', '#F58529', '#D62976']}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={styles.ring}
      >
        <RetriedPicture source={picture} icon="solar:shop-linear" style={styles.picture} />
      </LinearGradient>
      {logo && logo !== picture ? <Picture source={logo} style={styles.logo} /> : null}
      <Text size={11} weight="medium" align="center" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * Thirteen rings with their gaps take 13 × 68 + 12 × 10 = 1004 points. On narrower screens the
 * row's hidden overflow cuts off the rest.
 */
function StoriesSkeleton() {
  return (
    <Row gap={10} style={styles.skeleton}>
      {Array.from({ length: 13 }, (_, i) => (
        <View key={i} style={styles.story}>
          <Skeleton width={RING} height={RING} radius={RING / 2} />
          <Skeleton width={52} height={10} />
        </View>
      ))}
    </Row>
  );
}

/**
 * The ring's padding of 2 on each side leaves 68 - 4 = 64 for the picture. The logo starts at 42
 * and is 28 high, so it reaches 2 below the ring. A name may be 74 wide, 3 over on each side,
 * which still leaves 4 of the gap of 10 between neighbours.
 */
const styles = StyleSheet.create({
  story: { width: RING, alignItems: 'center', gap: 4 },
  ring: { width: RING, height: RING, padding: 2, borderRadius: RING / 2 },
  picture: {
    width: RING - 4,
    height: RING - 4,
    borderRadius: RING / 2,
    borderWidth: 2,
    borderColor: ZEZ_COLORS.background,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  logo: {
    position: 'absolute',
    top: RING - 26,
    right: -2,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: ZEZ_COLORS.background,
    backgroundColor: ZEZ_COLORS.card,
  },
  name: { width: RING + 6, lineHeight: 16 },
  skeleton: { paddingHorizontal: 16, overflow: 'hidden' },
});
