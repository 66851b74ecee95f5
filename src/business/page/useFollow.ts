import { useQuery, useQueryClient } from '@tanstack/react-query';

import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { useServerChange } from '@/core/api/useServerChange';
import { showAlert } from '@/core/chrome/showAlert';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useFollowingStore } from '@/favourites/useFollowingStore';
import { useText } from '@/i18n/LocaleProvider';

import { followBusiness, getFollowStatus, unfollowBusiness } from '../followApi';
import { useSignInQuestion } from '../useSignInQuestion';
import { businessQuery } from './businessQuery';

/** Whether the user follows a business, and the button for it. */
export function useFollow(pageId: string, businessId?: Id) {
  const text = useText();
  const client = useQueryClient();
  const userKey = useUserKey();
  const { sendToSignIn } = useSignInQuestion();
  const statusKey = ['follow-status', userKey, String(businessId)];
  const status = useQuery({
    queryKey: statusKey,
    queryFn: ({ signal }) => getFollowStatus(businessId!, signal),
    enabled: !!userKey && !!businessId,
    // A heart can have changed it since.
    refetchOnMount: 'always',
  });
  const isFollowing = !!userKey && status.data === true;

  const { run, busy } = useServerChange({
    of: ['follow', String(businessId)],
    send: (by, follow: boolean) => saveFollow(by, businessId!, follow),
    onFailed: () => sendToSignIn('businessPage.loginRequiredForFollow'),
    async onDone(isDone, follow) {
      if (isDone === undefined) return showAlert(text, 'common.mayHaveArrived');
      if (!isDone) return showAlert(text, 'businessPage.followError');
      void useFollowingStore.getState().loadFollowing();
      // Answers on their way were given before the change.
      const { queryKey } = businessQuery(pageId);
      await Promise.all([
        client.cancelQueries({ queryKey }),
        client.cancelQueries({ queryKey: statusKey }),
      ]);
      client.setQueryData(statusKey, follow);
      client.setQueryData(queryKey, (business) => {
        const followers_count = (business?.followers_count ?? 0) + (follow ? 1 : -1);
        return business && { ...business, followers_count: Math.max(0, followers_count) };
      });
      void client.invalidateQueries({ queryKey });
    },
  });

  function toggleFollow() {
    if (!userKey) return sendToSignIn('businessPage.loginRequiredForFollow');
    if (businessId) run(!isFollowing);
  }

  return {
    isFollowing,
    isBusy: busy || status.isLoading,
    toggleFollow,
  };
}

/** Gives whether it is so by now; undefined when nobody knows. Rejects for whoever has to sign in. */
async function saveFollow(by: Sender, businessId: Id, follow: boolean) {
  try {
    await (follow ? followBusiness(by, businessId) : unfollowBusiness(by, businessId));
    return true;
  } catch (error) {
    if (answerOf(error)?.status === 401) throw error;
    // An answer can get lost, and a refusal can mean that it was so already.
    return getFollowStatus(businessId).then(
      (follows) => follows === follow,
      () => undefined,
    );
  }
}
