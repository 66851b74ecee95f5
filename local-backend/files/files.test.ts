/** @jest-environment node */
import { readForm } from './readForm';
import { SentFile } from './SentFile';

/**
 * latin1 turns each character into one byte, so \x89 stays single. The first eight bytes include
 * line breaks, which must come through unchanged.
 */
const PNG = Buffer.from('\x89PNG\r\n\x1a\n--b\r\n\r\n\xff\x00', 'latin1');
const BOUNDARY = '----------------------------boundary';
const TYPE = `multipart/form-data; boundary=${BOUNDARY}`;

/**
 * The head may carry further header lines after the name, such as a Content-Type. The last line
 * break belongs to the boundary that follows, not to the content.
 */
const part = (head: string, content: Buffer | string) =>
  Buffer.concat([
    Buffer.from(`--${BOUNDARY}\r\nContent-Disposition: form-data; ${head}\r\n\r\n`),
    Buffer.from(content),
    Buffer.from('\r\n'),
  ]);

test('a form keeps its texts, its lists and every byte of its files', async () => {
  const sent = Buffer.concat([
    part('name="name"', 'نانەواخانە\r\nئازادی'),
    part('name="docs[0][name]"', ''),
    part(
      'name="docs[0][file]"; filename="وەسل.png"\r\nContent-Type: image/png',
      PNG.subarray(0, 8),
    ),
    part('name="docs[1][name]"', 'Licence'),
    part('name="images[]"; filename="a.png"', 'a'),
    part('name="images[]"; filename="b.png"', 'b'),
    part('name="__proto__[polluted]"', 'yes'),
    Buffer.from(`--${BOUNDARY}--\r\n`),
  ]);
  expect(await readForm(TYPE, sent)).toEqual({
    name: 'نانەواخانە\r\nئازادی',
    docs: [
      { name: '', file: new SentFile('وەسل.png', 'image/png', PNG.subarray(0, 8)) },
      { name: 'Licence' },
    ],
    images: [
      new SentFile('a.png', 'text/plain', Buffer.from('a')),
      new SentFile('b.png', 'text/plain', Buffer.from('b')),
    ],
  });
  // A key that had reached Object.prototype would show up on this fresh object.
  expect({}).not.toHaveProperty('polluted');
  // Cutting off 8 bytes takes "dary--" and the line break, so the closing boundary is broken and
  // the form counts as incomplete.
  expect(await readForm(TYPE, sent.subarray(0, -8))).toBeUndefined();
});
