import { once } from 'node:events';
import { type IncomingMessage, request as httpRequest } from 'node:http';
import { text } from 'node:stream/consumers';
import type { Backend } from './server';

/** The preset of the tests has a fetch that is made for phones, so this one asks by itself. */
export async function ask(
  method: string,
  url: string,
  body = '',
  headers: Record<string, string> = {},
) {
  const request = httpRequest(url, { method, headers }).end(body);
  const [response] = (await once(request, 'response')) as [IncomingMessage];
  return {
    status: response.statusCode,
    type: response.headers['content-type'],
    text: await text(response),
  };
}

/** Speaks JSON with a backend, as somebody who has signed in when there is a token. */
export function createClient(backend: () => Backend) {
  async function send(
    method: string,
    path: string,
    body?: object,
    token?: string,
    more: Record<string, string> = {},
  ) {
    const headers = token ? { ...more, Authorization: `Bearer ${token}` } : more;
    const reply = await ask(method, backend().url + path, body && JSON.stringify(body), headers);
    const answer = JSON.parse(reply.text);
    return Array.isArray(answer)
      ? { status: reply.status, list: answer }
      : { status: reply.status, ...answer };
  }

  /** The session of a sample person; they all have the same password. */
  async function signIn(phone: string): Promise<string> {
    const password = 'ziruzi123';
    return (await send('POST', '/api/user/verifypass', { phone, password })).token;
  }

  return { send, signIn };
}
