import { appendFile, type FormFile } from '@/platform/formFile';

/** A text or a file of a form, under its name. A file without a name of its own goes by the third. */
export type FormPart = [name: string, text: string] | [name: string, file: FormFile, named: string];

/** The parts reach the server in their order. */
export function buildForm(parts: FormPart[]) {
  const form = new FormData();
  for (const [name, value, named] of parts) {
    if (typeof value === 'string') form.append(name, value);
    else appendFile(form, name, { ...value, type: value.type || 'image/jpeg' }, named ?? name);
  }
  return form;
}
