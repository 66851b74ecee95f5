/*
 * Lets an owner pick media, publish it as a story, and play or delete the stories a business
 * already has. The parent component keeps the picked media, the story waiting for deletion and the
 * key of the one playing video, while the list below it fetches the stories and gives each back to
 * be rendered. Publishing and deleting go through the actions passed in, whose busy flag locks the
 * field and the delete buttons alike.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { EmptyPart } from '@/kit/EmptyPart';
import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';
import { useArePhotosComing } from '@/platform/comingPhotos';
import type { PickedMedia } from '@/platform/pickedMedia';
import { showToast } from '@/platform/toast';

import { DeleteStorySheet } from './DeleteStorySheet';
import type { OwnStory } from './ownStory';
import { STORY_WIDTH, StoryCard } from './StoryCard';
import { StoryMediaField } from './StoryMediaField';
import { useBusinessStories, type StoryActions } from './useStories';

/**
 * The limit itself is allowed: 60,000 ms passes and 60,001 ms does not.
 */
const LONGEST_VIDEO_MS = 60_000;
/**
 * Shares one state with the keys of the listed stories. Those contain a space between id and
 * index, so none can equal this one.
 */
const NEW_STORY = 'new';

/** The stories of one business: a new one to publish, and those that are there. */
export function Stories({ businessId, actions }: { businessId: Id; actions: StoryActions }) {
  const text = useText();
  const { create, remove, busy, progress } = actions;
  const [media, setMedia] = useState<PickedMedia | null>(null);
  const [error, setError] = useState('');
  // The sheet is open as long as this holds a story, so setting it to null closes the sheet.
  const [doomed, setDoomed] = useState<OwnStory | null>(null);
  // One player at a time.
  const [playing, setPlaying] = useState<string>();
  // Starting one video replaces the key of another, which stops that one.
  const play = (key: string) => (on: boolean) => setPlaying(on ? key : undefined);
  // Compared with undefined because 0 is a valid share at the start of an upload. A share of 0.456
  // is shown as 45%. During a creation the button is busy; during a deletion it is disabled
  // instead.
  const creating = progress !== undefined;
  const isMediaComing = useArePhotosComing();

  // A video that is too long leaves the earlier pick and its playback alone. Media without a known
  // duration counts as 0 ms and passes. An accepted pick clears the old error and stops whatever
  // plays.
  function pick(picked: PickedMedia) {
    if ((picked.durationMs ?? 0) > LONGEST_VIDEO_MS) {
      const title = text('businessManagement.stories.errors.videoTooLong');
      setError(title);
      return showToast({ kind: 'error', title });
    }
    setMedia(picked);
    setError('');
    setPlaying(undefined);
  }

  function publish() {
    if (!media) return setError(text('businessManagement.stories.errors.mediaRequired'));
    setPlaying(undefined);
    setError('');
    // The media is cleared only in the callback, so a failed upload keeps it for another try.
    create({ businessId, media }, () => setMedia(null));
  }

  return (
    <>
      <Card style={{ gap: 16 }}>
        <StoryMediaField
          media={media}
          onPick={pick}
          onClear={() => setMedia(null)}
          error={error}
          disabled={busy}
          playing={playing === NEW_STORY}
          onPlay={play(NEW_STORY)}
        />
        <Button
          text={
            creating
              ? `${text('common.creating')} \u200E${Math.floor(progress * 100)}%`
              : text('businessManagement.stories.buttons.create')
          }
          busy={creating}
          disabled={(busy && !creating) || isMediaComing}
          onPress={publish}
        />
      </Card>
      <StoryList
        businessId={businessId}
        renderStory={(story) => (
          <StoryCard
            story={story}
            playing={playing === story.key}
            onPlay={play(story.key)}
            onDelete={() => setDoomed(story)}
            disabled={busy}
          />
        )}
      />
      <DeleteStorySheet
        open={!!doomed}
        busy={busy}
        onClose={() => setDoomed(null)}
        onDelete={() => {
          // A story may have been read without an id, and there is nothing to delete it by then.
          // The sheet closes when remove calls back.
          if (doomed?.id) remove({ businessId, storyId: doomed.id }, () => setDoomed(null));
        }}
      />
    </>
  );
}

/**
 * The caller renders the cards because it holds the playing and deletion state; the list only
 * needs to know the business.
 */
interface ListProps {
  businessId: Id;
  renderStory: (story: OwnStory) => React.ReactElement;
}

function StoryList({ businessId, renderStory }: ListProps) {
  const text = useText();
  // Stories that were loaded stay in sight if a later fetch fails. A failure without any data
  // looks the same as an empty list, and the skeletons stand only until one or the other is known.
  const { data, isError } = useBusinessStories(businessId);
  return (
    <View style={{ gap: 12 }}>
      <SectionHead title={text('businessManagement.stories.list.title')} />
      {data?.length ? (
        <View style={{ marginHorizontal: -16 }}>
          <Rail
            items={data}
            keyOf={({ key }) => key}
            renderItem={renderStory}
            itemWidth={STORY_WIDTH}
          />
        </View>
      ) : data || isError ? (
        <EmptyPart
          icon="solar:gallery-linear"
          text={text('businessManagement.stories.list.empty')}
        />
      ) : (
        <Row gap={12}>
          {[0, 1].map((i) => (
            <Skeleton key={i} width={STORY_WIDTH} height={256} radius={config.radius.medium} />
          ))}
        </Row>
      )}
    </View>
  );
}
