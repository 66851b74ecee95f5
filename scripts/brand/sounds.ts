/**
 * Writes the app's sounds: `npx tsx scripts/brand/sounds.ts`.
 *
 * The alarm for new orders is a bell on a counter, struck in two threes, each rising. It is made of
 * the tones that a phone's small speaker plays loudest.
 */
import { mkdirSync, writeFileSync } from 'node:fs';

const FOLDER = 'src/assets/sounds';
const RATE = 22050;
const SECONDS = 2.2;

/** When each stroke falls, in seconds, and its tone. */
const STROKES = [0, 1].flatMap((group) =>
  [1319, 1568, 2093].map((tone, i) => ({ start: group + i * 0.14, tone })),
);
/** A bell's overtones: how many times the tone, how loud, and how many seconds they ring. */
const PARTIALS = [
  { ratio: 1, volume: 1, ring: 0.32 },
  { ratio: 2.76, volume: 0.45, ring: 0.12 },
  { ratio: 5.4, volume: 0.2, ring: 0.05 },
];

const samples = Array.from({ length: RATE * SECONDS }, (_, i) => soundAt(i / RATE));
const loudest = Math.max(...samples.map(Math.abs));
mkdirSync(FOLDER, { recursive: true });
writeFileSync(`${FOLDER}/alarm.wav`, toWave(samples.map((sample) => (sample / loudest) * 0.95)));

function soundAt(time: number) {
  const strokes = STROKES.filter(({ start }) => start <= time);
  // The end fades out, so that it doesn't click.
  const fade = Math.min(1, (SECONDS - time) / 0.05);
  return fade * sum(strokes.map(({ start, tone }) => strike(tone, time - start)));
}

function strike(tone: number, time: number) {
  const attack = Math.min(1, time / 0.002);
  const partials = PARTIALS.map(
    ({ ratio, volume, ring }) =>
      volume * Math.exp(-time / ring) * Math.sin(2 * Math.PI * tone * ratio * time),
  );
  return attack * sum(partials);
}

function sum(numbers: number[]) {
  return numbers.reduce((total, number) => total + number, 0);
}

/** 16 bits, one channel. */
function toWave(sound: number[]) {
  const header = Buffer.alloc(44);
  header.write('RIFF');
  header.writeUInt32LE(36 + sound.length * 2, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(sound.length * 2, 40);
  const data = Int16Array.from(sound, (sample) => sample * 32767);
  return Buffer.concat([header, Buffer.from(data.buffer)]);
}
