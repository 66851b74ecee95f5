import { SentFile } from './SentFile';

/**
 * Reads a form with files. Its names nest as a web form's do: `docs[0][name]` is the name of the
 * first of the docs, and each `images[]` one more image.
 */
export function readForm(contentType: string, sent: Buffer): Record<string, unknown> | undefined {
  const boundary = /boundary="?([^";]+)/i.exec(contentType)?.[1];
  if (!boundary) return undefined;
  const form: Record<string, unknown> = {};
  // With a line's end before the first mark as well, all marks are alike.
  const content = Buffer.concat([LINE_END, sent]);
  const mark = Buffer.from(`\r\n--${boundary}`);
  let start = content.indexOf(mark);
  while (start >= 0) {
    const end = content.indexOf(mark, start + mark.length);
    if (end < 0) break;
    const part = readPart(content.subarray(start + mark.length + LINE_END.length, end));
    if (part) insert(form, part.name, part.value);
    start = end;
  }
  // What breaks off has no last mark.
  const isWhole =
    content.subarray(start + mark.length, start + mark.length + 2).toString() === '--';
  return start >= 0 && isWhole ? form : undefined;
}

const LINE_END = Buffer.from('\r\n');
const HEAD_END = Buffer.from('\r\n\r\n');

function readPart(part: Buffer) {
  const headEnd = part.indexOf(HEAD_END);
  if (headEnd < 0) return undefined;
  const head = part.subarray(0, headEnd).toString();
  const content = part.subarray(headEnd + HEAD_END.length);
  const name = /[; ]name="([^"]*)"/i.exec(head)?.[1];
  const fileName = /[; ]filename="([^"]*)"/i.exec(head)?.[1];
  if (name === undefined) return undefined;
  if (fileName === undefined) return { name, value: content.toString() };
  const type = /^content-type: *(.+)$/im.exec(head)?.[1]?.trim() ?? '';
  return { name, value: new SentFile(fileName, type, content) };
}

type Nested = Record<string, unknown>;

function insert(form: Nested, name: string, value: unknown) {
  const [first = '', ...inner] = name.split(/\]?\[|\]$/);
  const keys = [first, ...(name.endsWith(']') ? inner.slice(0, -1) : inner)];
  if (keys.some((key) => key in Object.prototype)) return;
  let place = form;
  keys.forEach((key, index) => {
    const own = key || String(Object.keys(place).length);
    const next = keys[index + 1];
    if (next === undefined) place[own] = value;
    else place = (place[own] ??= /^\d{0,3}$/.test(next) ? [] : {}) as Nested;
  });
}
