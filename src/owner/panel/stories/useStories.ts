/*
 * Loads the stories of a business and offers the two changes an owner can make to them. Both
 * changes run through the same server-change hook, report their outcome as a toast and, on
 * success, mark the cached list as stale so that it is fetched again. A creation also reads the
 * list beforehand, to be able to tell later whether a story whose answer was lost did arrive.
 */
import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { createStory, deleteStory, getBusinessStories } from '@/business/publishing';
import { answerOf } from '@/core/api/answerOf';
import { findNew } from '@/core/api/changes';
import { refusalMessage } from '@/core/api/refusalMessage';
import { useServerChange } from '@/core/api/useServerChange';
import type { Id } from '@/core/records/serverRecord';
import { refreshStories } from '@/directory/home/homeData';
import { useText } from '@/i18n/LocaleProvider';
import { appendFile } from '@/platform/formFile';
import type { PickedMedia } from '@/platform/pickedMedia';
import { showToast } from '@/platform/toast';

import { readOwnStories } from './ownStory';
import { getStoryErrorMessage } from './storyFailure';

/**
 * The id becomes text in the key, so 7 and '7' share one cache entry, and a reload reaches the
 * list whichever form it is given.
 */
const storiesQuery = (businessId: Id) =>
  queryOptions({
    queryKey: ['owner', 'stories', String(businessId)],
    queryFn: ({ signal }) => fetchStories(businessId, signal),
  });

const fetchStories = async (businessId: Id, signal?: AbortSignal) =>
  readOwnStories(await getBusinessStories(businessId, signal));

/** All stories of a business, with those that are over. */
export const useBusinessStories = (businessId: Id) =>
  useQuery({ ...storiesQuery(businessId), subscribed: useIsFocused() });

export type StoryActions = ReturnType<typeof useStoryActions>;

interface NewStory {
  businessId: Id;
  media: PickedMedia;
}

interface OldStory {
  businessId: Id;
  storyId: Id;
}

/** Publishes and deletes stories, one at a time. Each says how it went. */
export function useStoryActions() {
  const text = useText();
  const client = useQueryClient();
  const [share, setShare] = useState(0);

  // Refreshes the owner's list and the stories of the home data. Neither is awaited, so the change
  // doesn't wait for them to finish.
  function reload(businessId: Id) {
    void client.invalidateQueries(storiesQuery(businessId));
    void refreshStories();
  }
  // Without an answer from the server nobody knows whether the change took effect, so the owner is
  // told that it may have arrived instead of being given a refusal.
  const complain = (refusal: string, error: Error) =>
    showToast({
      kind: 'error',
      title: answerOf(error) ? refusal : text('common.mayHaveArrived'),
    });

  const creation = useServerChange({
    of: ['new story'],
    async send(by, { businessId, media }: NewStory) {
      // Otherwise a second upload would begin with the share that the last one reached.
      setShare(0);
      // This must be read before the story is sent, or the new one would already be among the old.
      // A failed read gives null and doesn't stop the upload; an empty list is still a list to
      // compare with.
      const before = await fetchStories(businessId).catch(() => null);
      const ifLost = before
        ? findNew(() => fetchStories(businessId), before)
        : { because: 'Without the others, nobody can tell which one is new.' };
      await createStory(by, businessId, writeForm(media), ifLost, setShare);
    },
    onDone(_answer, { businessId }) {
      showToast({
        kind: 'success',
        title: text('businessManagement.stories.toastCreateSuccess'),
      });
      reload(businessId);
    },
    onFailed: (error) => complain(getStoryErrorMessage(error, text), error),
  });

  const deletion = useServerChange({
    of: ['deleted story'],
    send: (by, { businessId, storyId }: OldStory) => deleteStory(by, businessId, storyId),
    onDone(_answer, { businessId }) {
      showToast({
        kind: 'success',
        title: text('businessManagement.stories.toastDeleteSuccess'),
      });
      reload(businessId);
    },
    onFailed: (error) =>
      complain(refusalMessage(error) || text('businessManagement.stories.toastError'), error),
  });

  // Either change makes both busy. The progress is tied to the creation alone, so a deletion never
  // shows a share, and one left from an earlier upload stays hidden.
  return {
    create: creation.run,
    remove: deletion.run,
    busy: creation.busy || deletion.busy,
    /** How much of a new story has gone up; nothing while none is sent. */
    progress: creation.busy ? share : undefined,
  };
}

/**
 * Form fields are text, hence '24' as a string. The name given for the file follows the media
 * type.
 */
function writeForm(media: PickedMedia) {
  const { mediaType } = media;
  const form = new FormData();
  form.append('media_type', mediaType);
  form.append('status', 'active');
  form.append('expires_in_hours', '24');
  appendFile(form, mediaType, media, mediaType === 'image' ? 'story-image.jpg' : 'story-video.mp4');
  return form;
}
