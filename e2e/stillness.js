/**
 * Runs in a page before its own scripts, and gives it `untilNothingMoves`. (A plain script, since
 * nothing may be added to it.)
 */
const SOON_MS = 1000;
const ENOUGH_FRAMES = 3;

/** What the page has put off for a moment. A function that puts itself off again is a clock. */
const putOff = new Set();
const clocks = new WeakSet();
const { setTimeout: start, clearTimeout: stop } = window;
window.setTimeout = (run, delay = 0, ...values) => {
  const timer = start(() => {
    putOff.delete(timer);
    run(...values);
  }, delay);
  if (delay < SOON_MS && !clocks.has(run)) putOff.add(timer);
  clocks.add(run);
  return timer;
};
window.clearTimeout = (timer) => {
  putOff.delete(timer);
  stop(timer);
};

/** Ends once the page has nothing to do, and nothing but endless movements in it. */
window.untilNothingMoves = async () => {
  let frames = 0;
  // A text that changes by itself is a clock's, and what screen readers don't hear is decoration.
  const isHeard = ({ target }) => !target.closest?.('[aria-hidden="true"]');
  const observer = new MutationObserver((changes) => {
    if (changes.some(isHeard)) frames = 0;
  });
  observer.observe(document, { childList: true, attributes: true, subtree: true });

  const ends = ({ playState, effect }) =>
    playState === 'running' && effect.getComputedTiming().endTime !== Infinity;
  // A map that is out of sight has no frames.
  const nextFrame = window === top ? requestAnimationFrame : (next) => start(next, 16);
  while (frames < ENOUGH_FRAMES) {
    await new Promise(nextFrame);
    // Whatever else there is to do comes first.
    await scheduler.postTask(() => undefined, { priority: 'background' });
    frames = putOff.size || document.getAnimations().some(ends) ? 0 : frames + 1;
  }
  observer.disconnect();
};
