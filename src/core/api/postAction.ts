import { BackendError, deleteData, postData, putData, type BackendResponse } from './http';

// For what is sent to change something. The answer may be empty.

export const postAction = async (...request: Parameters<typeof postData>) =>
  refuseWebPage(request[0], await postData(...request));

export const putAction = async (...request: Parameters<typeof putData>) =>
  refuseWebPage(request[0], await putData(...request));

export const deleteAction = async (...request: Parameters<typeof deleteData>) =>
  refuseWebPage(request[0], await deleteData(...request));

/**
 * A web page in place of an answer comes from a public network that wants a sign-in first: the
 * backend has heard nothing.
 */
export function refuseWebPage(path: string, { data }: BackendResponse) {
  if (typeof data === 'string' && data.trimStart().startsWith('<')) {
    throw new BackendError(`A web page came from ${path}`);
  }
  return data;
}
