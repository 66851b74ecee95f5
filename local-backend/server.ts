import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { buffer } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';

import { answerControl, type Controls, createControls } from './control';
import type { Fault } from './faults';
import { readForm } from './files/readForm';
import { createIconService } from './icons';
import { isSentAgain, rememberLost } from './lostAnswers';
import { answerGeocoder } from './maps/geocoder';
import { drawTile } from './maps/tiles';
import { drawReceipt } from './owner/orders/receipts';
import { openPhotos } from './photos';
import { drawPicture } from './pictures';
import { refuse } from './protocol';
import { logRequest } from './requestLog';
import { answerApi, answerAreaControl, changeOf } from './routes';
import { sendAnswer, sendFile, sendJson, sendSvg, sendWebFile } from './sendReply';
import { readVideo } from './videos';
import { loadWebApp } from './webApp';

export interface Backend extends Controls {
  url: string;
  port: number;
  close(): Promise<void>;
}

interface Options {
  /** 0 takes any free port. */
  port: number;
  /** The folder of the exported web app, to serve it from the same address. */
  webRoot?: string;
  /** Every change that a browser sends is done, but its answer gets lost once. Hears which it was. */
  onLostAnswer?: (change: string) => void;
  /** Sends each answer whole and unmarked, as simple servers do. */
  isSimple?: boolean;
  /** Gets a line for each one-time code. */
  log?: (line: string) => void;
}

const HOST = '127.0.0.1';
const AREAS = /^\/(api|control|icons|pictures|videos|uploads|receipts|tiles|geocoder)(\/.*)$/;
/** The picture of a business that has none. */
const EMPTY_BOX = '/assets/empty-box.svg';

/** Starts a small backend with sample data that speaks the real one's protocol. */
export async function startBackend({
  port,
  webRoot,
  onLostAnswer,
  isSimple,
  log,
}: Options): Promise<Backend> {
  const controls = createControls(log ?? (() => {}));
  const findIcon = createIconService();
  const findPhoto = openPhotos();
  const findWebFile = webRoot ? await loadWebApp(webRoot) : () => undefined;

  async function answer(request: IncomingMessage, response: ServerResponse) {
    allowLocalPages(request, response);
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    // The app asks for some files with two slashes.
    const url = new URL(`http://${HOST}${request.url?.replace(/^\/+/, '/')}`);
    const { searchParams } = url;
    const pathname = url.pathname === EMPTY_BOX ? '/pictures/item/package.svg' : url.pathname;
    const [, area, rest = ''] = AREAS.exec(pathname) ?? [];
    // The app learns the time from it, and Node's own goes by the machine's clock, also where tests
    // have set another one. Files keep that, since the browser's cache counts their age by it.
    if (area === 'api' || area === 'geocoder') {
      response.setHeader('Date', new Date().toUTCString());
    }
    if (area === 'api') {
      return answerApiRequest(request, response, rest, searchParams);
    }
    if (area === 'control') {
      const { method = '', headers } = request;
      const sent = { query: searchParams, body: await readBody(request), headers };
      const reply = answerAreaControl(method, rest, sent, controls.state);
      return sendJson(response, reply ?? answerControl(method, rest, sent.body, controls));
    }
    if (!area) return sendWebFile(request, response, findWebFile(pathname));
    const fault = controls.faults.take(request.method ?? '', pathname, area);
    if (await isSpoilt(response, fault)) return;
    return answerService(area, rest, searchParams, response);
  }

  async function answerApiRequest(
    request: IncomingMessage,
    response: ServerResponse,
    path: string,
    query: URLSearchParams,
  ) {
    const { headers } = request;
    const { _method, ...body } = await readBody(request);
    // A form with files is always posted, and says so when it means a change.
    const method = request.method === 'POST' && _method ? String(_method) : (request.method ?? '');
    const sent = { method, path, body };
    const isRepeated = isSentAgain(sent, controls.state);
    logRequest(controls.requests, {
      ...sent,
      at: Date.now(),
      query: Object.fromEntries(query),
      hasAuthorization: headers.authorization !== undefined,
    });
    const fault = controls.faults.take(method, path);
    if (await isSpoilt(response, fault)) return;
    const reply = answerApi(method, path, { query, body, headers }, controls.state);
    // Tests themselves send without an origin.
    const isDone = reply.status < 300 && !isRepeated && headers.origin !== undefined;
    const lost = onLostAnswer && isDone ? changeOf(method, path) : undefined;
    if (lost) {
      rememberLost(sent, controls.state);
      onLostAnswer?.(lost);
    }
    if (lost || fault?.kind === 'lost') loseAnswer(response);
    else if (isSimple || request.method !== 'GET' || reply.status !== 200) {
      sendJson(response, reply);
    } else sendAnswer(request, response, JSON.stringify(reply.body));
  }

  async function answerService(
    service: string,
    path: string,
    query: URLSearchParams,
    response: ServerResponse,
  ) {
    const name = decodeURIComponent(path.slice(1));
    switch (service) {
      case 'icons':
        return sendSvg(response, await findIcon(name.replace(/\.svg$/, ''), query.get('color')));
      case 'tiles':
        return sendSvg(response, drawTile(path));
      case 'geocoder':
        return sendJson(response, answerGeocoder(path, { query }));
      case 'uploads': {
        const upload = controls.state.uploads.get(name);
        return sendFile(response, upload?.type ?? '', upload?.content);
      }
      case 'receipts':
        return sendFile(response, 'text/html', drawReceipt(controls.state, name));
      case 'videos':
        return sendFile(response, 'video/mp4', await readVideo(name));
      default: {
        const drawing = drawPicture(name);
        const photo = drawing && (await findPhoto(drawing));
        return photo ? sendFile(response, 'image/webp', photo) : sendSvg(response, drawing);
      }
    }
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      if (request.socket.destroyed) return;
      if (error instanceof BadRequest || error instanceof URIError) {
        sendJson(response, refuse(400, 'The request can not be read.'));
      } else {
        console.error('The local backend failed:', error);
        sendJson(response, refuse(500, 'The local backend failed.'));
      }
    });
  });
  server.listen(port, HOST);
  await once(server, 'listening');

  const actualPort = (server.address() as AddressInfo).port;
  return {
    ...controls,
    port: actualPort,
    url: `http://localhost:${actualPort}`,
    async close() {
      const closed = once(server, 'close');
      server.close();
      server.closeAllConnections();
      await closed;
    },
  };
}

/** Waits as long as the fault says, and gives its answer in place of the right one if it has any. */
async function isSpoilt(response: ServerResponse, fault?: Fault): Promise<boolean> {
  // A late answer must not keep a closed backend's process alive.
  if (fault) await wait(fault.ms ?? 0, undefined, { ref: false });
  if (!fault || fault.kind === 'slow' || fault.kind === 'lost') return false;
  misbehave(response, fault);
  return true;
}

/** A browser repeats a request by itself when nothing at all has come back, so it gets the beginning. */
function loseAnswer(response: ServerResponse) {
  response.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': 100 });
  response.write(' ', () => response.destroy());
}

function misbehave(response: ServerResponse, { kind, ms, status, body }: Fault) {
  switch (kind) {
    case 'silent':
      if (ms !== undefined) response.destroy();
      return;
    case 'html':
      response.writeHead(status ?? 200, { 'Content-Type': 'text/html' });
      return void response.end('<!doctype html><title>Sign in to this network</title>');
    case 'fail':
      return sendJson(response, refuse(status ?? 500, 'Server Error'));
    default:
      return sendJson(response, { status: status ?? 200, body: body ?? null });
  }
}

/** The app's development server is at another port, so its pages ask from another origin. */
function allowLocalPages({ headers }: IncomingMessage, response: ServerResponse) {
  const { origin } = headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader(
    'Access-Control-Allow-Headers',
    headers['access-control-request-headers'] ?? 'Authorization, Content-Type',
  );
  response.setHeader('Access-Control-Max-Age', '600');
}

class BadRequest extends Error {}

async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const sent = await buffer(request);
  if (sent.length === 0) return {};
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) {
    const form = await readForm(type, sent);
    if (!form) throw new BadRequest();
    return form;
  }
  try {
    const body: unknown = JSON.parse(sent.toString());
    return body && typeof body === 'object' ? (body as Record<string, unknown>) : {};
  } catch {
    throw new BadRequest();
  }
}
