import { once } from 'node:events';
import { type IncomingMessage, request as httpRequest } from 'node:http';
import { text } from 'node:stream/consumers';
import type { Backend } from './server';

/** The preset of the tests has a fetch that is made for phones, so this one asks by itself. */
export async function ask(
  method: string,
  url: string,
  body: string | Buffer = '',
  headers: Record<string, string> = {},
) {
  const length = { 'Content-Length': String(Buffer.byteLength(body)) };
  const request = httpRequest(url, { method, headers: { ...length, ...headers } }).end(body);
  const [response] = (await once(request, 'response')) as [IncomingMessage];
  return {
    status: response.statusCode,
    type: response.headers['content-type'],
    headers: response.headers,
    text: await text(response),
  };
}

interface TestFile {
  name: string;
  content: Buffer;
}

/** The smallest thing that counts as a photo. */
export const PHOTO: TestFile = { name: 'photo.png', content: Buffer.from('\x89PNG\r\n', 'latin1') };

/** Between the parts of a form. Browsers and phones write such long ones. */
const BOUNDARY = '--------------------boundary';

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

  /** One of a customer's orders, as their list has it: alone, it only tells its status. */
  async function findOrder(id: number, token: string) {
    const { list } = await send('GET', '/api/user/menu-orders', undefined, token);
    return list.find((order: { id: number }) => order.id === id);
  }

  /** Posts a form with files, as browsers and phones do. */
  async function sendForm(path: string, fields: Record<string, string | TestFile>, token: string) {
    const parts = Object.entries(fields).flatMap(([name, value]) => {
      const file = typeof value === 'string' ? '' : `; filename="${value.name}"`;
      const head = `--${BOUNDARY}\r\nContent-Disposition: form-data; name="${name}"${file}\r\n\r\n`;
      const content = typeof value === 'string' ? value : value.content;
      return [head, content, '\r\n'].map((part) => Buffer.from(part));
    });
    const reply = await ask(
      'POST',
      backend().url + path,
      Buffer.concat([...parts, Buffer.from(`--${BOUNDARY}--\r\n`)]),
      {
        Authorization: `Bearer ${token}`,
        'Content-Type': `multipart/form-data; boundary=${BOUNDARY}`,
      },
    );
    return { status: reply.status, ...JSON.parse(reply.text) };
  }

  return { send, sendForm, signIn, findOrder };
}
