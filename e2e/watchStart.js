/**
 * Runs in a page before its own scripts: notes when each module ran, and when the page first held
 * anything, and the words of a button or tab. (A plain script, since nothing may be added to it.)
 */
const start = { modules: [], picture: 0, words: 0, wordsSeen: 0 };
window.start = start;

// The bundler hands each module to this function, and runs it when something first needs it.
let define;
function defineWatched(factory, ...rest) {
  const run = (...args) => {
    start.modules.push(performance.now());
    factory(...args);
  };
  define(run, ...rest);
}
Object.defineProperty(window, '__d', {
  get: () => define && defineWatched,
  set: (value) => (define = value),
});

new MutationObserver((_changes, observer) => {
  if (!document.querySelector('#root > *')) return;
  start.picture ||= performance.now();
  const controls = document.querySelectorAll('#root :is([role=button], [role=tab])');
  if (![...controls].some(({ textContent }) => textContent)) return;
  start.words = performance.now();
  observer.disconnect();
  // A task that a frame leaves behind runs once that frame is drawn.
  requestAnimationFrame(() => setTimeout(() => (start.wordsSeen = performance.now())));
}).observe(document, { childList: true, subtree: true, characterData: true });
