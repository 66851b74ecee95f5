import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { createStory, deleteStory, getBusinessStories } from '@/business/publishing';
import { findNew } from '@/core/api/changes';
import { explainSilence } from '@/core/api/failureReason';
import { BackendError } from '@/core/api/http';
import { refusalMessage } from '@/core/api/refusalMessage';
import type { Id } from '@/core/records/serverRecord';
import { watchUser } from '@/core/session/userKey';
import { refreshStories } from '@/directory/home/homeData';
import { useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { appendFile } from '@/platform/formFile';
import type { PickedMedia } from '@/platform/pickedMedia';
import { showToast } from '@/platform/toast';

import { readOwnStories } from './ownStory';
import { getStoryErrorMessage } from './storyFailure';

const storiesQuery = (businessId: Id) =>
  queryOptions({
    queryKey: ['owner', 'stories', String(businessId)],
    queryFn: ({ signal }) => fetchStories(businessId, signal),
  });

const fetchStories = async (businessId: Id, signal?: AbortSignal) =>
  readOwnStories(await getBusinessStories(businessId, signal).catch(noneYet));

/** All stories of a business, with those that are over. */
export const useBusinessStories = (businessId: Id) =>
  useQuery({ ...storiesQuery(businessId), subscribed: useIsFocused() });

/** To the public, a business that waits for its approval isn't there, nor are its stories. */
function noneYet(error: unknown) {
  if (error instanceof BackendError && error.response?.status === 404) return [];
  throw error;
}

export type StoryActions = ReturnType<typeof useStoryActions>;

/** Publishes and deletes stories, one at a time. Each says how it went; `onDone` is for success. */
export function useStoryActions() {
  const text = useText();
  const client = useQueryClient();
  // How much of a new story has gone up; nothing while none is sent.
  const [progress, setProgress] = useState<number>();
  const { run, busy } = useOneAtATime((work: () => Promise<void>) => work());

  function reload(businessId: Id) {
    void client.invalidateQueries(storiesQuery(businessId));
    void refreshStories();
  }

  const create = (businessId: Id, media: PickedMedia, onDone: () => void) =>
    run(async () => {
      const hasChangedHands = watchUser();
      setProgress(0);
      try {
        const before = await client.fetchQuery({ ...storiesQuery(businessId), staleTime: 0 });
        const findIt = findNew(() => fetchStories(businessId), before);
        await createStory(businessId, writeForm(media), findIt, setProgress);
      } catch (error) {
        if (hasChangedHands()) return;
        const title = getStoryErrorMessage(error, text);
        return showToast({ kind: 'error', title, text: explainSilence(text, error) });
      } finally {
        setProgress(undefined);
      }
      if (hasChangedHands()) return;
      showToast({
        kind: 'success',
        title: text('businessManagement.stories.toastCreateSuccess'),
      });
      reload(businessId);
      onDone();
    });

  const remove = (businessId: Id, storyId: Id, onDone: () => void) =>
    run(async () => {
      try {
        await deleteStory(businessId, storyId);
      } catch (error) {
        const title = refusalMessage(error) || text('businessManagement.stories.toastError');
        return showToast({ kind: 'error', title, text: explainSilence(text, error) });
      }
      showToast({
        kind: 'success',
        title: text('businessManagement.stories.toastDeleteSuccess'),
      });
      reload(businessId);
      onDone();
    });

  return { create, remove, busy, progress };
}

function writeForm(media: PickedMedia) {
  const { mediaType } = media;
  const form = new FormData();
  form.append('media_type', mediaType);
  form.append('status', 'active');
  form.append('expires_in_hours', '24');
  appendFile(form, mediaType, media, mediaType === 'image' ? 'story-image.jpg' : 'story-video.mp4');
  return form;
}
