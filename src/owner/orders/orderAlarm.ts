import alarm from '@/assets/sounds/alarm.wav';
import { playSound, stopSound } from '@/platform/sound';

const REPEAT_MS = 180000;

/** Rings when an order comes, and again every three minutes until it is told that none waits. */
export function createOrderAlarm() {
  let timer: ReturnType<typeof setInterval> | undefined;
  const quieten = () => clearInterval(timer);
  return {
    ring() {
      quieten();
      playSound(alarm);
      timer = setInterval(playSound, REPEAT_MS, alarm);
    },
    quieten,
    /** The owner leaves the panel. Whoever never rang leaves the sound of others alone. */
    end() {
      quieten();
      if (timer) stopSound();
    },
  };
}
