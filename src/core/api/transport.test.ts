/*
 * Runs the real `send` against one hand-made request object, whose handlers `send` fills in and
 * the tests then call. Fake timers stand for the time that passes. So each test decides when the
 * device reports an error, an abort or progress.
 */
import type * as Transport from './transport';

const { send } = jest.requireActual<typeof Transport>('./transport');

/** The request as a phone answers it. */
const device = {
  open: jest.fn(),
  send: jest.fn(),
  setRequestHeader: jest.fn(),
  abort: () => device.onabort(),
  upload: { onprogress: (_: object) => undefined as void },
  onloadend: () => undefined as void,
  onabort: () => undefined as void,
  onerror: () => undefined as void,
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  globalThis.XMLHttpRequest = jest.fn(() => device) as never;
});

const start = (signal?: AbortSignal) =>
  send({ method: 'GET', url: 'https://x.example', headers: {}, timeout: 5000, signal });

test.each([
  ['at once', 10, 'ERR_NETWORK'],
  ['at its time limit', 5000, 'ECONNABORTED'],
])('an error that a phone reports %s', async (_when, ms, code) => {
  const reply = start();
  // After 10 ms of 5000 the error counts as one of the network; at 5000 the limit is used up, so
  // the same event counts as a timeout.
  jest.advanceTimersByTime(ms);
  device.onerror();
  await expect(reply).rejects.toMatchObject({ code });
});

test('a request can be cancelled before and after it was sent', async () => {
  const cancellation = new AbortController();
  const reply = start(cancellation.signal);
  cancellation.abort();
  await expect(reply).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  // Its signal is aborted already, so this one rejects before a request is even made.
  await expect(start(cancellation.signal)).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect(device.send).toHaveBeenCalledTimes(1);
});

test('an upload ends when nothing has moved for its idle limit, however long it takes', async () => {
  const onProgress = jest.fn();
  const upload = { method: 'PUT', url: 'https://x.example', headers: {}, timeout: 0, onProgress };
  const onFailure = jest.fn();
  send({ ...upload, idleTimeout: 60000 }).catch(onFailure);
  // Each progress comes after 59 ticks and sets the count back to 0, so 177 seconds pass under a
  // limit of 60.
  for (const loaded of [10, 20, 30]) {
    await jest.advanceTimersByTimeAsync(59000);
    device.upload.onprogress({ loaded, total: 40 });
  }
  expect(onProgress.mock.calls).toEqual([[0.25], [0.5], [0.75]]);
  await jest.advanceTimersByTimeAsync(59000);
  expect(onFailure).not.toHaveBeenCalled();
  // The sixtieth tick since the last progress. It rejects before it aborts, so the abort's own
  // ERR_CANCELED comes too late to count.
  await jest.advanceTimersByTimeAsync(1000);
  expect(onFailure.mock.calls).toMatchObject([[{ code: 'ECONNABORTED' }]]);
});
