/** A file of the device, the same on a phone and in a browser. */
export interface FormFile {
  /** Where this device has it. */
  uri: string;
  /** Its content type, such as image/jpeg. */
  type: string;
  fileName?: string;
  /** What a browser sends. A phone reads the file at `uri` while it sends it. */
  file?: Blob;
}

/** Adds a file to a form, under `name` if it has none of its own. */
export function appendFile(form: FormData, field: string, file: FormFile, name: string) {
  const part = { uri: file.uri, type: file.type, name: file.fileName || name };
  form.append(field, part as unknown as Blob);
}

/** A text that is the same for forms with the same fields and files. */
export const describeForm = (form: FormData) => JSON.stringify(form);
