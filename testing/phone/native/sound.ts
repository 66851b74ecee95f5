/** Sounds, recordings and videos: they take no time (AudioModule.kt, VideoModule.kt). */
import { randomUUID } from 'node:crypto';

import { wait } from './activity';
import { done } from '../device';
import { failure } from './bridge';
import { files } from './files';
import { ask, permission } from './permissions';
import { SharedObject } from './shared';

export class Player extends SharedObject {
  playing = false;
  play() {
    this.playing = true;
    setTimeout(() => this.end(), 50);
  }
  protected end() {
    this.emit('playToEnd');
  }
  pause() {
    this.playing = false;
  }
  replace() {}
  remove() {}
  seekTo() {}
}

/** Android's sound server refuses more. */
const MOST_PLAYERS = 40;

/** Those that hold something of the device. Taken out of the module's map, they go on doing so. */
export const audioPlayers = new Set<SharedObject>();

/** AudioPlayer.kt */
class AudioPlayer extends Player {
  constructor() {
    super();
    audioPlayers.add(this);
  }
  override play() {
    if (audioPlayers.size > MOST_PLAYERS) return;
    done.push('SOUND');
    super.play();
  }
  protected override end() {
    this.emit('playbackStatusUpdate', { didJustFinish: true });
  }
  override release() {
    audioPlayers.delete(this);
  }
}

/** AudioRecorder.kt */
class Recorder extends SharedObject {
  uri: string | null = null;
  private isOn = false;
  async prepareToRecordAsync() {
    if (!permission('audio').granted) throw failure('ERR_AUDIO', 'No permission to record');
    this.uri = `file:///cache/Audio/${randomUUID()}.m4a`;
  }
  record() {
    this.isOn = true;
  }
  async stop() {
    await wait(30);
    if (!this.isOn) throw failure('ERR_AUDIO', 'The recorder is not prepared');
    this.isOn = false;
    files.set(this.uri!, 6000);
  }
}

export const ExpoAudio = {
  AudioPlayer,
  AudioRecorder: Recorder,
  AudioPlaylist: Player,
  AudioStream: Player,
  requestRecordingPermissionsAsync: () => ask('audio'),
  getRecordingPermissionsAsync: async () => permission('audio'),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
};
