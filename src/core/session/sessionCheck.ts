import { getData } from '@/core/api/http';
import { isRecord, readId } from '@/core/api/values';
import { refusesSession } from '@/core/api/refusesSession';

import { readStoredToken } from './sessionToken';

/** The signed-in user as the backend describes them. It has more fields than the app reads. */
export interface SessionUser {
  id?: string | number;
  user_id?: string | number;
  phone?: string;
  mobile?: string;
  email?: string;
  name?: string;
  fname?: string;
  first_name?: string;
  last_name?: string;
  created_at?: string;
  userinfo?: { id?: string | number };
  data?: { id?: string | number };
  info?: { avatar?: string };
  status?: { business_registration?: string };
  can_register_business?: boolean;
  business_registration_enabled?: boolean;
  business_registration_disabled?: boolean;
}

/** What tells one user from another; null for nobody. Records of older accounts lack an `id`. */
export function getUserKey(user: SessionUser | null) {
  const key =
    user &&
    readId(user.id, user.user_id, user.userinfo?.id, user.data?.id, user.phone, user.mobile);
  return key ? String(key) : null;
}

/** A public network answers any question with a success, but its answer names nobody. */
export const isUser = (reply: unknown): reply is SessionUser =>
  isRecord(reply) && !!getUserKey(reply);

export const SESSION_OK = 'ok';
/** No token is stored. */
export const SESSION_ANONYMOUS = 'anonymous';
/** The backend refused the token. */
export const SESSION_UNAUTHORIZED = 'unauthorized';
/** Nobody knows: the check could not be completed. */
export const SESSION_UNREACHABLE = 'unreachable';

export type SessionStatus =
  | typeof SESSION_OK
  | typeof SESSION_ANONYMOUS
  | typeof SESSION_UNAUTHORIZED
  | typeof SESSION_UNREACHABLE;

export interface SessionCheckResult {
  status: SessionStatus;
  user: SessionUser | null;
}

const CHECK_TIMEOUT_MS = 12000;

/** Asks the backend who the stored token belongs to. Never throws. */
export async function loadSessionUser(): Promise<SessionCheckResult> {
  const result = (status: SessionStatus, user: SessionUser | null = null) => ({ status, user });
  try {
    const token = await readStoredToken();
    if (!token) return result(SESSION_ANONYMOUS);
    const options = { token, timeout: CHECK_TIMEOUT_MS };
    const { data } = await getData('/user/userinfo', undefined, options);
    return isUser(data) ? result(SESSION_OK, data) : result(SESSION_UNREACHABLE);
  } catch (error) {
    return result(refusesSession(error) ? SESSION_UNAUTHORIZED : SESSION_UNREACHABLE);
  }
}

// No screen calls what follows yet.

export const getUser = async () => (await loadSessionUser()).user;
