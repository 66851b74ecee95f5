// A few milliseconds on a cheap phone.
const PORTION = 50;

/**
 * Handles many records in small portions, beside other work. What it returns stops it before the
 * next portion.
 */
export function inPortions<Item>(
  records: readonly Item[],
  handle: (record: Item) => void,
  whenDone?: () => void,
) {
  let next = 0;
  let timer = setTimeout(handleSome);
  function handleSome() {
    records.slice(next, next + PORTION).forEach(handle);
    next += PORTION;
    if (next < records.length) timer = setTimeout(handleSome);
    else whenDone?.();
  }
  return () => clearTimeout(timer);
}
