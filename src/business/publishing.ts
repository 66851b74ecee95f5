import type { IfLost } from '@/core/api/changes';
import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';
import { idPath } from '@/core/api/idPath';
import { firstText, isRecord } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

type Params = Record<string, unknown>;

/** What a business has published for a day at a time; those that are over come along. */
export const getBusinessStories = async (businessId: Id, signal?: AbortSignal) =>
  getJson(idPath`/businesses/${businessId}/stories`, undefined, { auth: false, signal });

/** The callback hears how much of it has gone up, from 0 to 1. */
export const createStory = async (
  by: Sender,
  businessId: Id,
  form: FormData,
  ifLost: IfLost,
  onProgress?: (share: number) => void,
) => postMultipart(by, idPath`/panel/business/${businessId}/stories`, form, ifLost, onProgress);

export const deleteStory = async (by: Sender, businessId: Id, storyId: Id) =>
  by.delete(idPath`/panel/business/${businessId}/stories/${storyId}`);

/** Sends a form with a file. A refusal carries its `message`, also when it came as plain text. */
async function postMultipart(
  by: Sender,
  path: string,
  form: FormData,
  ifLost: IfLost,
  onProgress?: (share: number) => void,
) {
  try {
    return wrapText(await by.post(path, form, { ifLost, onProgress }));
  } catch (error) {
    const response = error instanceof BackendError && error.response;
    if (!response) throw error;
    const data = wrapText(response.data);
    const message = firstText(data.message) || `Request failed with status ${response.status}`;
    throw new BackendError(message, undefined, { ...response, data });
  }
}

const wrapText = (body: unknown) => (isRecord(body) ? body : { message: body });

// No screen calls what follows yet.

export const getBusinessPosts = async (businessId: Id, params: Params = {}) =>
  getJson(idPath`/businesses/${businessId}/posts`, params, { auth: false });

export const createPost = async (by: Sender, businessId: Id, form: FormData, ifLost: IfLost) =>
  postMultipart(by, idPath`/panel/business/${businessId}/posts`, form, ifLost);

export async function updatePost(by: Sender, businessId: Id, postId: Id, form: FormData) {
  form.append('_method', 'PUT');
  return postMultipart(
    by,
    idPath`/panel/business/${businessId}/posts/${postId}`,
    form,
    'sendAgain',
  );
}

export const deletePost = async (by: Sender, businessId: Id, postId: Id) =>
  by.delete(idPath`/panel/business/${businessId}/posts/${postId}`);

/** What the businesses that the user follows have published. */
export const getFeedPosts = (params: Params = {}) => getJson('/user/feed/posts', params);
export const getFeedStories = () => getJson('/user/feed/stories');
