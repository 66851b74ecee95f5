import { SentFile } from './SentFile';

/**
 * Reads a form with files; nothing when it has broken off. Its names nest as a web form's do:
 * `docs[0][name]` is the name of the first of the docs, and each `images[]` one more image.
 */
export async function readForm(contentType: string, sent: Buffer) {
  const sentForm = new Response(new Uint8Array(sent), { headers: { 'Content-Type': contentType } });
  const parts: unknown = await sentForm.formData().catch(() => undefined);
  if (!parts) return undefined;
  const form: Nested = {};
  for (const [name, value] of parts as Iterable<[string, string | File]>) {
    insert(form, name, typeof value === 'string' ? value : await SentFile.read(value));
  }
  return form;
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
