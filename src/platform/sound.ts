import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;

/**
 * Plays a packaged sound once, also on a phone whose ringer is off. It ends the one before. Where
 * it can't be played, what is shown along with it has to be enough.
 */
export function playSound(source: number) {
  stopSound();
  try {
    const started = createAudioPlayer(source);
    player = started;
    started.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
      if (didJustFinish && player === started) stopSound();
    });
    started.play();
  } catch {
    stopSound();
  }
}

export function stopSound() {
  const ended = player;
  player = undefined;
  ended?.remove();
  // Only this gives the device's own player back. There are few, and without one nothing is heard.
  ended?.release();
}
