/**
 * The clock of all tests and pictures. Whenever and wherever they run, it is the same hour of the
 * same day in Baghdad; `TEST_TIME` names another one, such as 2027-02-01T00:05.
 */
process.env.TZ = 'Asia/Baghdad';
const START = Date.parse(`${process.env.TEST_TIME ?? '2027-01-13T12:00'}+03:00`);

const machineNow = Date.now;
let ahead = 0;

/** Begins the day again in this process. */
export function startClock() {
  ahead = START - machineNow();
  setClock(ahead);
}

/** How many milliseconds this process is ahead of the machine: to set the clock of another one. */
export const clockAhead = () => ahead;

/** Moves a process, or a page that it is sent to, to another time. The clock goes on from there. */
export function setClock(milliseconds: number) {
  const clock = Date as DateConstructor & { machineNow?: () => number };
  if (!clock.machineNow) {
    clock.machineNow = clock.now;
    globalThis.Date = new Proxy(clock, {
      construct: (machine, parts, made) =>
        Reflect.construct(machine, parts.length ? parts : [machine.now()], made) as Date,
      apply: () => new Date().toString(),
    });
  }
  clock.now = () => clock.machineNow!() + milliseconds;
}
