/** How far the server's clock is ahead of the phone's, in milliseconds: between these two. */
let [least, most] = [-Infinity, Infinity];
/** The latest time that an answer was written at. */
let latest = -Infinity;

/**
 * The present by the server's clock. A phone's own can be wrong by minutes or days, in either
 * direction, and what the server opens and closes goes by its clock.
 */
export function serverNow() {
  const isPhoneRight = least <= 0 && most >= 0;
  return Date.now() + (isPhoneRight ? 0 : Math.round((least + most) / 2));
}

/** Learns from the `Date` of an answer to a request that was sent at `sentAt`, by the phone's clock. */
export function noteServerTime(date: string | undefined, sentAt: number) {
  // It was written between the two, and names whole seconds.
  const written = Date.parse(date ?? '');
  // A cache on the way hands over old answers with their old date.
  if (!(written >= latest)) return;
  latest = written;
  const [from, to] = [written - Date.now(), written + 1000 - sentAt];
  if (!(from <= to)) return;
  // Each answer narrows it down, unless somebody has set the phone's clock since the last one.
  const agrees = from <= most && to >= least;
  least = agrees ? Math.max(least, from) : from;
  most = agrees ? Math.min(most, to) : to;
}
