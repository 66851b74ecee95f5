import { AudioModule, RecordingPresets, requestRecordingPermissionsAsync } from 'expo-audio';
import { File } from 'expo-file-system';

import type { FormFile } from './formFile';

/** With "blocked", only the device's settings can change it. */
export type RecordingPermission = 'granted' | 'denied' | 'blocked';

/** Asks the user, unless they have answered for good. */
export async function askToRecord(): Promise<RecordingPermission> {
  const { granted, canAskAgain } = await requestRecordingPermissionsAsync();
  return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
}

/** What the microphone hears. Whoever starts it discards it in the end, whatever happens. */
export interface Recording {
  /** Ends it. Gives nothing when it was too short to hold a sound. */
  stop: () => Promise<FormFile | null>;
  /** Frees the microphone, and leaves no file on the device. Never rejects. */
  discard: () => Promise<void>;
}

export async function startRecording(): Promise<Recording> {
  const { android, ...preset } = RecordingPresets.HIGH_QUALITY;
  const recorder = new AudioModule.AudioRecorder({ ...preset, ...android });

  async function discard() {
    const { uri } = recorder;
    await recorder.stop().catch(() => undefined);
    recorder.release();
    if (uri) deleteFile(uri);
  }
  try {
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    await discard();
    throw error;
  }
  return {
    async stop() {
      await recorder.stop();
      const { uri } = recorder;
      return uri && new File(uri).size ? { uri, type: 'audio/mp4' } : null;
    },
    discard,
  };
}

/** By its whole address: a path alone is refused. */
function deleteFile(uri: string) {
  try {
    new File(uri).delete();
  } catch {
    // It was never written.
  }
}
