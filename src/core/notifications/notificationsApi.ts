import { Sender } from '@/core/api/sender';
import { apiPath, BackendError, getData, type BackendResponse } from '@/core/api/http';
import { isRecord } from '@/core/api/values';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

export const getNotifications = () => readInboxReply(getData('/user/notifications'));

export const getUnreadCount = () => readInboxReply(getData('/user/notifications/unread-count'));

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
async function readInboxReply(request: Promise<BackendResponse>): Promise<ServerRecord> {
  try {
    const { data } = await request;
    if (isRecord(data)) return data;
  } catch (error) {
    const status = error instanceof BackendError && error.response?.status;
    if (status === 404 || status === 405) return { data: [] };
    throw error;
  }
  throw new BackendError('The inbox answered with something else.');
}
