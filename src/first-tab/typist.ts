const TYPING_MS = 45;
const DELETING_MS = 22;
const HOLD_MS = 1500;
const PAUSE_MS = 350;

export type Typist = ReturnType<typeof createTypist>;

/**
 * Types phrases one after another, letter by letter, and erases each before the next. `type` begins,
 * or goes on where it was stopped, and gives the function that stops it.
 */
export function createTypist(phrases: string[], show: (text: string) => void) {
  // A letter and the marks on it are one.
  const letters = phrases.map((phrase) => phrase.match(/\P{M}\p{M}*/gu) ?? []);
  let index = 0;
  let count = 0;
  let erasing = false;
  let timer: ReturnType<typeof setTimeout>;
  show('');

  function step() {
    count += erasing ? -1 : 1;
    const phrase = letters[index]!;
    show(phrase.slice(0, Math.max(count, 0)).join(''));
    if (erasing && count <= 0) {
      erasing = false;
      count = 0;
      index = (index + 1) % letters.length;
      wait(PAUSE_MS + TYPING_MS);
    } else if (!erasing && count >= phrase.length) {
      erasing = true;
      wait(HOLD_MS + DELETING_MS);
    } else {
      wait(erasing ? DELETING_MS : TYPING_MS);
    }
  }

  const wait = (milliseconds: number) => (timer = setTimeout(step, milliseconds));
  return {
    type() {
      wait(TYPING_MS);
      return () => clearTimeout(timer);
    },
  };
}
