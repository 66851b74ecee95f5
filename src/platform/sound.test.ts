/*
 * Checks on fake players that a new sound ends the one before, on the phone, and that a browser's
 * refused sound waits for a tap. Both modules remember the current sound between calls.
 */
import { createAudioPlayer } from 'expo-audio';

import { playSound } from './sound';
import { playSound as playInBrowser, stopSound as stopInBrowser } from './sound.web';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));

type Listener = (status: { didJustFinish: boolean }) => void;
const createPlayer = () => ({
  play: jest.fn(),
  remove: jest.fn(),
  release: jest.fn(),
  addListener: jest.fn<void, [string, Listener]>(),
});

test('one sound plays at a time, and frees the device at its end', () => {
  const players = [createPlayer(), createPlayer()] as const;
  for (const player of players) {
    jest.mocked(createAudioPlayer).mockReturnValueOnce(player as never);
    playSound(1);
    expect(player.play).toHaveBeenCalledTimes(1);
  }
  const [first, second] = players;
  expect(first.release).toHaveBeenCalledTimes(1);
  // The first sound's end is told late, when the second is current; it must not stop that one.
  first.addListener.mock.calls[0]![1]({ didJustFinish: true });
  expect(second.release).not.toHaveBeenCalled();
  second.addListener.mock.calls[0]![1]({ didJustFinish: true });
  expect(second.release).toHaveBeenCalledTimes(1);
});

test('what a browser refuses to play is heard at the first tap, unless it was ended', async () => {
  const refused = Object.assign(new Error(), { name: 'NotAllowedError' });
  const play = jest.fn().mockRejectedValue(refused);
  globalThis.Audio = jest.fn(() => ({ play, pause: jest.fn() })) as never;
  const taps: (() => void)[] = [];
  window.addEventListener = ((_: string, onTap: () => void) => taps.push(onTap)) as never;

  // Two plays are the refused one and its retry at the tap. After a stop the sound is no longer
  // current, so the tap adds none.
  for (const [end, times] of [
    [() => undefined, 2],
    [stopInBrowser, 1],
  ] as const) {
    play.mockClear();
    playInBrowser(1);
    // Lets the refusal reach its handler, which only then starts to listen for the tap.
    await Promise.resolve();
    end();
    taps.pop()!();
    expect(play).toHaveBeenCalledTimes(times);
  }
});
