/** A time as Baghdad's clocks show it. */
export function baghdadTime(time: number, withOffset = true) {
  const clock = new Date(time + 3 * 3_600_000).toISOString().slice(0, 19);
  return withOffset ? `${clock}+03:00` : clock.replace('T', ' ');
}
