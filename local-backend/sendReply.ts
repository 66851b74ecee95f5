/*
 * Writes an answer to the HTTP response and ends it, so a request gets one of these calls and no
 * more. JSON replies are kept out of every cache, while icons and other files may stay in one for
 * a day, and files of the web app bring their own rule. The file senders turn missing content into
 * a JSON 404.
 */
import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';

import { refuse, type Reply } from './protocol';
import type { WebFile } from './webApp';

const ONE_DAY = 'public, max-age=86400';

export function sendJson(response: ServerResponse, { status, body }: Reply) {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
}

/** Packed, and marked: whoever has it already gets only the news that it hasn't changed. */
export function sendAnswer(request: IncomingMessage, response: ServerResponse, text: string) {
  // The tag is weak because the packed and the plain form share it though their bytes differ; it
  // is made from the text before packing.
  const etag = `W/"${createHash('sha1').update(text).digest('base64url')}"`;
  const headers = { ETag: etag, 'Cache-Control': 'no-store' };
  if (request.headers['if-none-match'] === etag) return void response.writeHead(304, headers).end();
  const zipped = text.length > 1000 && request.headers['accept-encoding']?.includes('gzip');
  response.writeHead(200, {
    ...headers,
    'Content-Type': 'application/json',
    ...(zipped && { 'Content-Encoding': 'gzip' }),
  });
  response.end(zipped ? gzipSync(text, { level: 4 }) : text);
}

export const sendSvg = (response: ServerResponse, svg?: string) =>
  sendFile(response, 'image/svg+xml', svg);

export function sendFile(response: ServerResponse, type: string, content?: string | Buffer) {
  // An empty string counts as missing too, but an empty Buffer is still sent.
  if (!content) return sendJson(response, refuse(404, 'There is nothing at this address.'));
  response.writeHead(200, { 'Content-Type': type, 'Cache-Control': ONE_DAY });
  response.end(content);
}

export function sendWebFile(request: IncomingMessage, response: ServerResponse, file?: WebFile) {
  if (!file) return sendJson(response, refuse(404, 'There is nothing at this address.'));
  // This holds the packed content itself rather than a flag, so the last line can send it or fall
  // back to the plain content.
  const zipped = request.headers['accept-encoding']?.includes('gzip') && file.gzipped;
  response.writeHead(200, {
    'Content-Type': file.type,
    'Cache-Control': file.caching,
    ...(zipped && { 'Content-Encoding': 'gzip' }),
  });
  response.end(zipped || file.content);
}
