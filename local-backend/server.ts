import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import { answerControl, type Controls, createControls } from './control';
import type { Fault } from './faults';
import { createIconService } from './icons';
import { answerGeocoder } from './maps/geocoder';
import { drawTile } from './maps/tiles';
import { openPhotos } from './photos';
import { drawPicture } from './pictures';
import { refuse, type Reply } from './protocol';
import { logRequest } from './requestLog';
import { answerApi } from './routes';
import { readVideo } from './videos';
import { loadWebApp, type WebFile } from './webApp';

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
  /** Gets a line for each one-time code. */
  log?: (line: string) => void;
}

const HOST = '127.0.0.1';
const ONE_DAY = 'public, max-age=86400';

/** Starts a small backend with sample data that speaks the real one's protocol. */
export async function startBackend({ port, webRoot, log }: Options): Promise<Backend> {
  const controls = createControls(log ?? (() => {}));
  const findIcon = createIconService();
  const findPhoto = openPhotos();
  const findWebFile = webRoot ? await loadWebApp(webRoot) : () => undefined;

  async function answer(request: IncomingMessage, response: ServerResponse) {
    allowLocalPages(request, response);
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    const { pathname, searchParams } = new URL(
      `http://${HOST}${request.url?.replace(/^\/+/, '/')}`,
    );
    const [, area, rest = ''] =
      /^\/(api|control|icons|pictures|videos|tiles|geocoder)(\/.*)$/.exec(pathname) ?? [];
    switch (area) {
      case 'api':
        return answerApiRequest(controls, request, response, rest, searchParams);
      case 'control': {
        const body = await readJson(request);
        return sendJson(response, answerControl(request.method ?? '', rest, body, controls));
      }
      case 'icons': {
        const name = decodeURIComponent(rest.slice(1).replace(/\.svg$/, ''));
        return sendSvg(response, await findIcon(name, searchParams.get('color')));
      }
      case 'pictures': {
        const drawing = drawPicture(rest.slice(1));
        const photo = drawing && (await findPhoto(drawing));
        return photo ? sendPhoto(response, photo) : sendSvg(response, drawing);
      }
      case 'tiles':
        return sendSvg(response, drawTile(rest));
      case 'geocoder':
        return sendJson(response, answerGeocoder(rest, { query: searchParams }));
      case 'videos':
        return sendWebFile(request, response, await readVideo(rest.slice(1)));
      default:
        // The picture of a business that has none.
        if (pathname === '/assets/empty-box.svg') {
          return sendSvg(response, drawPicture('item/package.svg'));
        }
        return sendWebFile(request, response, findWebFile(pathname));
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

async function answerApiRequest(
  controls: Controls,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams,
) {
  const { method = '' } = request;
  const { headers } = request;
  const body = await readJson(request);
  logRequest(controls.requests, {
    at: Date.now(),
    method,
    path,
    query: Object.fromEntries(query),
    hasAuthorization: headers.authorization !== undefined,
    body,
  });
  const fault = controls.faults.take(method, path);
  // A late answer must not keep a closed backend's process alive.
  if (fault) await wait(fault.ms ?? 0, undefined, { ref: false });
  if (fault && fault.kind !== 'slow') return misbehave(response, fault);
  sendJson(response, answerApi(method, path, { query, body, headers }, controls.state));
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

async function readJson(request: IncomingMessage): Promise<Record<string, unknown>> {
  const sent = await text(request);
  if (!sent) return {};
  try {
    const body: unknown = JSON.parse(sent);
    return body && typeof body === 'object' ? (body as Record<string, unknown>) : {};
  } catch {
    throw new BadRequest();
  }
}

function sendJson(response: ServerResponse, { status, body }: Reply) {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
}

function sendSvg(response: ServerResponse, svg: string | undefined) {
  if (!svg) return sendJson(response, refuse(404, 'There is no such picture.'));
  response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': ONE_DAY });
  response.end(svg);
}

function sendPhoto(response: ServerResponse, photo: Buffer) {
  response.writeHead(200, { 'Content-Type': 'image/webp', 'Cache-Control': ONE_DAY });
  response.end(photo);
}

function sendWebFile(request: IncomingMessage, response: ServerResponse, file?: WebFile) {
  if (!file) return sendJson(response, refuse(404, 'There is nothing at this address.'));
  const zipped = request.headers['accept-encoding']?.includes('gzip') && file.gzipped;
  response.writeHead(200, {
    'Content-Type': file.type,
    'Cache-Control': file.caching,
    ...(zipped && { 'Content-Encoding': 'gzip' }),
  });
  response.end(zipped || file.content);
}
