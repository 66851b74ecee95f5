/** A file of a form. */
export class SentFile {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly content: Buffer,
  ) {}

  static read = async (file: File) =>
    new SentFile(file.name, file.type, Buffer.from(await file.arrayBuffer()));

  /** The log of requests keeps no contents. */
  toJSON() {
    return { name: this.name, type: this.type, size: this.content.length };
  }
}
