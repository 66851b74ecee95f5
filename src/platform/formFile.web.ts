import type { FormFile } from './formFile';

export type { FormFile };

/** Adds a file to a form, under `name` if it has none of its own. */
export function appendFile(form: FormData, field: string, file: FormFile, name: string) {
  form.append(field, file.file as Blob, file.fileName || name);
}

/** A text that is the same for forms with the same fields and files. */
export const describeForm = (form: FormData) =>
  JSON.stringify(
    [...form].map(([field, value]) =>
      typeof value === 'string' ? [field, value] : [field, value.name, value.type, value.size],
    ),
  );
