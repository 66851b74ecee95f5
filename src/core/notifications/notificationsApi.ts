import { answerOf } from '@/core/api/answerOf';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { Sender } from '@/core/api/sender';
import { readRecord } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

export const getNotifications = () => readInboxReply('/user/notifications');

export const getUnreadCount = () => readInboxReply('/user/notifications/unread-count');

export const markNotificationRead = (id: Id) =>
  new Sender().post(apiPath`/user/notifications/${id}/read`, undefined, { ifLost: 'sendAgain' });

export const markAllRead = () =>
  new Sender().post('/user/notifications/read-all', undefined, { ifLost: 'sendAgain' });

/** Never rejects: nobody waits for it. */
export const reportCampaignOpened = (campaignId: Id) =>
  new Sender()
    .post(
      '/user/notifications/campaign-opened',
      { campaign_id: Number(campaignId) },
      { ifLost: { because: 'Campaigns are only counted.' } },
    )
    .catch(() => undefined);

/** Ends a user's messages to the device. Tells whether the backend has done it, and never rejects. */
export const deletePushToken = (pushToken: string, sessionToken: string) =>
  new Sender().delete('/user/push-token', { token: pushToken }, { token: sessionToken }).then(
    () => true,
    () => false,
  );

/** A backend without an inbox has an empty one. */
async function readInboxReply(path: string) {
  try {
    return readRecord(await getJson(path));
  } catch (error) {
    const status = answerOf(error)?.status;
    if (status === 404 || status === 405) return {};
    throw error;
  }
}
