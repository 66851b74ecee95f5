import { accountRoutes } from './account/routes';
import { assistantRoutes } from './assistant/routes';
import { directoryRoutes } from './directory/routes';
import { driverRoutes } from './driver/routes';
import { footballRoutes } from './football/routes';
import { menuRoutes } from './menus/routes';
import { orderRoutes } from './orders/routes';
import { ownerRoutes } from './owner/routes';
import {
  type ApiRequest,
  type Handler,
  isRecord,
  refuse,
  type Reply,
  type Routes,
  signedInPerson,
} from './protocol';
import type { State } from './state';

/** Each area has a table of its own. */
const AREAS: Routes[] = [
  accountRoutes,
  assistantRoutes,
  directoryRoutes,
  driverRoutes,
  footballRoutes,
  menuRoutes,
  orderRoutes,
  ownerRoutes,
];

const api = createTable(
  AREAS.flatMap(({ forEverybody, forSignedIn }) => [forEverybody, guarded(forSignedIn)]),
);

/** Posted, though nothing has to be settled after them: whoever gets no answer asks again. */
const QUESTIONS = [
  'POST /user/auth',
  'POST /user/verifycode',
  'POST /user/verifypass',
  'POST /user/lostpassvcode',
  'POST /main/business-id',
  'POST /panel/business/get-finished-business-id',
  'POST /panel/business/service/list',
  'POST /assistant/message',
  'POST /assistant/voice/transcribe',
];

const isChange = (route: string) => !route.startsWith('GET ') && !QUESTIONS.includes(route);

/** All requests that change something, such as `PUT /user/addresses/{id}`. */
export const CHANGES = AREAS.flatMap(({ forEverybody, forSignedIn }) =>
  Object.keys({ ...forEverybody, ...forSignedIn }).filter(isChange),
);

/** Which of them a request is, if any. */
export function changeOf(method: string, path: string) {
  const name = api(method, path)?.name ?? '';
  return CHANGES.includes(name) ? name : undefined;
}
const forTests = createTable(AREAS.map((area) => area.control));

/** Answers a request below /api; `path` is what follows that. */
export function answerApi(
  method: string,
  path: string,
  request: Omit<ApiRequest, 'params'>,
  state: State,
): Reply {
  const route = api(method, path);
  if (!route) return refuse(404, 'There is nothing at this address.');
  const reply = route.handle({ ...request, params: route.params }, state);
  return hasNothing(reply.body) ? { ...reply, body: {} } : reply;
}

/** Where there is nothing yet, a list is left out. */
const hasNothing = (body: unknown) =>
  isEmptyList(body) || (isRecord(body) && Object.values(body).every(isEmptyList));

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

function guarded(routes: Routes['forSignedIn'] = {}): Record<string, Handler> {
  const handlers = Object.entries(routes).map(([route, handle]): [string, Handler] => [
    route,
    (request, state) => {
      const person = signedInPerson(request, state);
      return person ? handle({ ...request, person }, state) : refuse(401, 'Please sign in.');
    },
  ]);
  return Object.fromEntries(handlers);
}

/** Answers what an area lets tests do below /control; nothing when no area knows the request. */
export function answerAreaControl(
  method: string,
  path: string,
  request: Omit<ApiRequest, 'params'>,
  state: State,
): Reply | undefined {
  const route = forTests(method, path);
  return route?.handle({ ...request, params: route.params }, state);
}

/** Finds the handler for a request. A named segment goes before a variable one, in any order. */
function createTable(tables: (Record<string, Handler> | undefined)[]) {
  const routes = tables
    .flatMap((table) => Object.entries(table ?? {}))
    .map(([name, handle]) => ({ name, parts: name.split('/'), handle }))
    .sort((one, other) => countVariables(one.parts) - countVariables(other.parts));

  return (method: string, path: string) => {
    const given = `${method} ${path}`.split('/');
    for (const { name, parts, handle } of routes) {
      const params = matchRoute(parts, given);
      if (params) return { name, handle, params };
    }
    return undefined;
  };
}

function countVariables(parts: string[]) {
  return parts.filter(isVariable).length;
}

function isVariable(part: string) {
  return part.startsWith('{');
}

function matchRoute(parts: string[], given: string[]): Record<string, string> | undefined {
  if (parts.length !== given.length) return undefined;
  if (!parts.every((part, index) => isVariable(part) || part === given[index])) return undefined;
  return Object.fromEntries(
    parts.flatMap((part, index) => (isVariable(part) ? [[part.slice(1, -1), given[index]!]] : [])),
  );
}
