import type { IncomingHttpHeaders } from 'node:http';

import type { Person } from './records';
import type { State } from './state';

export interface ApiRequest {
  query: URLSearchParams;
  /** The JSON object or the form that was sent, or an empty one; see `readForm`. */
  body: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  /** The variable segments of the path. */
  params: Record<string, string>;
}

export interface SignedInRequest extends ApiRequest {
  person: Person;
}

export interface Reply {
  status: number;
  body: unknown;
}

export type Handler = (request: ApiRequest, state: State) => Reply;
export type SignedInHandler = (request: SignedInRequest, state: State) => Reply;

/** What an area answers, by method and path: `GET /orders/{id}`. */
export interface Routes {
  forEverybody?: Record<string, Handler>;
  forSignedIn?: Record<string, SignedInHandler>;
  /** What tests may do to the area, below /control. */
  control?: Record<string, Handler>;
}

/** Who sends a request; nobody without a session. */
export const signedInPerson = ({ headers }: Pick<ApiRequest, 'headers'>, state: State) =>
  state.people.find(({ id }) => id === state.sessions.get(tokenOf(headers)));

export const tokenOf = ({ authorization }: IncomingHttpHeaders) =>
  authorization?.replace(/^Bearer /, '') ?? '';

export const ok = (body: unknown): Reply => ({ status: 200, body });

/** A record as a server sends it that leaves out each list with nothing in it yet. */
export const withoutEmptyLists = (record: object) =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => !Array.isArray(value) || value.length > 0),
  );

export const refuse = (status: number, message: string, more = {}): Reply => ({
  status,
  body: { message, ...more },
});

/** Refuses a form: the first text as the message, and each field with its own. */
export function refuseFields(errors: Record<string, string>): Reply {
  const [message = ''] = Object.values(errors);
  const lists = Object.entries(errors).map(([field, text]) => [field, [text]]);
  return refuse(422, message, { errors: Object.fromEntries(lists) });
}

/** One page of a list, with the fields by which the app reads where it stands. */
export function pageOf<Row>(rows: Row[], query: URLSearchParams, usualSize: number) {
  const size = wholeNumber(query.get('per_page')) ?? usualSize;
  const page = wholeNumber(query.get('page')) ?? 1;
  return {
    data: rows.slice((page - 1) * size, page * size),
    current_page: page,
    last_page: Math.max(1, Math.ceil(rows.length / size)),
    per_page: size,
    total: rows.length,
  };
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A whole number above 0, sent as a number or as text. */
export function wholeNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isSafeInteger(number) && (number as number) > 0 ? (number as number) : undefined;
}
