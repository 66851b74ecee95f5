/** Chance that falls the same way each time for a seed, so that sample data stays itself. */
export function createChance(seed: string) {
  const random = randomFrom(seed);
  const between = (from: number, to: number) => from + random() * (to - from);
  return {
    between,
    pick: <Choices extends readonly [unknown, ...unknown[]]>(choices: Choices): Choices[number] =>
      choices[Math.floor(random() * choices.length)] ?? choices[0],
  };
}

/** Numbers from 0 to 1. */
function randomFrom(seed: string): () => number {
  let state = 2166136261;
  for (let index = 0; index < seed.length; index += 1) {
    state = Math.imul(state ^ seed.charCodeAt(index), 16777619);
  }
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}
