import type { Recording, RecordingPermission } from './recording';

export type { Recording, RecordingPermission };

/** The browser asks when the microphone is first used, and has no settings that a link could open. */
export async function askToRecord(): Promise<RecordingPermission> {
  try {
    endStream(await openMicrophone());
    return 'granted';
  } catch {
    return 'denied';
  }
}

export async function startRecording(): Promise<Recording> {
  const stream = await openMicrophone();
  const recorder = new MediaRecorder(stream);
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  recorder.start();

  async function end() {
    if (recorder.state === 'inactive') return;
    const ended = new Promise((resolve) => (recorder.onstop = resolve));
    recorder.stop();
    await ended;
    endStream(stream);
  }
  return {
    async stop() {
      await end();
      const file = new Blob(parts, { type: recorder.mimeType });
      return file.size ? { uri: '', type: file.type, file } : null;
    },
    discard: end,
  };
}

const openMicrophone = () => navigator.mediaDevices.getUserMedia({ audio: true });

/** Until then, the browser shows that the microphone is in use. */
const endStream = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());
