import { files } from './files';
import { SharedObject } from './shared';

/** What ImageManipulatorModule.kt works with: its context and its picture in one. */
class PictureCopy extends SharedObject {
  constructor(private readonly original: string) {
    super();
  }
  resize() {
    return this;
  }
  renderAsync = async () => this;
  async saveAsync() {
    const uri = this.original.replace('/ImagePicker/', '/ImageManipulator/');
    files.set(uri, 300_000);
    return { uri };
  }
}

export const ExpoImageManipulator = { manipulate: (uri: string) => new PictureCopy(uri) };
