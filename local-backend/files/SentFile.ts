/** A file of a form. */
export class SentFile {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly content: Buffer,
  ) {}

  /** The log of requests keeps no contents. */
  toJSON() {
    return { name: this.name, type: this.type, size: this.content.length };
  }
}
