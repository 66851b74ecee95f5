/*
 * Checks what becomes of a change when its answer is lost. A small fake server stores rows and can
 * then fail to answer, which lets the tests count how often something was really added. Something
 * new is looked up before it is sent again, while values, deletions and votes are simply repeated.
 * Open questions and repeats belong to the session they began in, so several tests switch it
 * between or during requests.
 */
import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { saveSession } from '../session/sessionToken';
import { answerOf } from './answerOf';
import { findNew } from './changes';
import { getJson } from './getJson';
import { Sender } from './sender';

/**
 * Stands for the page that a public network puts in place of the server's answer.
 */
const PAGE = '<!doctype html><title>Sign in to this network</title>';

/** A server with one list, which stores what is added and then answers with what `answer` gives. */
function openServer(answer: () => object | Promise<never> | undefined) {
  const rows = [{ id: 1, name: 'Rice' }];
  const requests = answerRequests(({ method, body }) => {
    // The row is stored before `answer` runs, so a failing answer means that the change was made
    // and nobody heard of it. When `answer` gives undefined, the server replies normally.
    if (method === 'POST') rows.push({ id: rows.length + 1, ...(body as { name: string }) });
    return answer() ?? { data: method === 'POST' ? rows.at(-1) : rows };
  });
  return { rows, methods: () => requests.map(({ method }) => method) };
}

const loadRows = async () => (await getJson('/rows')) as { id: number; name: string }[];

/**
 * `before` is what the screen knew already; a row outside it can be the one just added. `holds`
 * refuses an answer without an id, which sends the request the way of a lost one.
 */
const add = (name: string, before = [{ id: 1 }]) =>
  new Sender().post(
    '/rows',
    { name },
    { ifLost: findNew(loadRows, before), holds: (row) => !!(row as { id?: number }).id },
  );

describe('something new goes out once for each press', () => {
  test.each([
    ['a line that breaks', refuseConnection],
    ['a server that breaks', () => ({ status: 500 })],
    ['the page of a public network', () => ({ data: PAGE })],
    ['a page with a refusal', () => ({ status: 404, data: PAGE })],
    ['an answer without its id', () => ({ data: { ok: true } })],
  ])('after %s, it is looked for', async (_, answer) => {
    let count = 0;
    // The first answer is the broken one; from the second request on, the server works.
    const { methods } = openServer(() => (count++ ? undefined : answer()));
    expect(await add('Tea')).toEqual({ id: 2, name: 'Tea' });
    // One POST and one look at the list: the row was found, so nothing was added twice.
    expect(methods()).toEqual(['POST', 'GET']);
  });

  // The first press stores the row, but both its POST and its look at the list fail. The second
  // press asks again and sends nothing. The third finds the row although its own `before` already
  // contains it, since the list from the first press still counts. With that settled, a fourth
  // press adds a third row.
  test('while nobody knows, the next press begins with the question of the first', async () => {
    let isDead = true;
    const { rows, methods } = openServer(() => (isDead ? refuseConnection() : undefined));
    const failure = await add('Milk').catch((error) => error);
    expect(answerOf(failure)).toBeNull();
    const second = await add('Milk').catch((error) => error);
    expect(answerOf(second)).toBeNull();
    expect(methods()).toEqual(['POST', 'GET', 'GET']);
    isDead = false;
    // The list on the screen has it by now.
    expect(await add('Milk', rows)).toEqual({ id: 2, name: 'Milk' });
    expect(rows).toHaveLength(2);
    await add('Milk', rows);
    expect(rows).toHaveLength(3);
  });

  test('what never arrived is sent by the next press', async () => {
    const requests = answerRequests(({ method }) => {
      if (method === 'GET') return { data: [] };
      // `requests` already includes the one being answered, so a length of 1 means the first.
      return requests.length === 1 ? refuseConnection() : { data: { id: 2 } };
    });
    await expect(add('Salt')).rejects.toThrow('Network Error');
    await add('Salt');
    expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET', 'GET', 'POST']);
  });
});

test.each([
  ['a value', () => new Sender().put('/rows/1', {}), 200],
  ['a deletion', () => new Sender().delete('/rows/1'), 404],
  ['a posted deletion', () => new Sender().postDeletion('/rows/delete', { id: 1 }), 404],
  ['a vote', () => new Sender().post('/vote', {}, { ifLost: 'sendAgain', doneStatus: 409 }), 409],
])('%s is sent again, and %p then means that it is done', async (_, send, status) => {
  // The first sending is lost, and the repeat gets the status of the case. A 404 to a repeated
  // deletion means that the thing is gone, which is what was wanted.
  const requests = answerRequests(() => (requests.length === 1 ? refuseConnection() : { status }));
  await send();
  expect(requests).toHaveLength(2);
});

// The same 404 counts for nothing when it comes with a web page, as that isn't the server's word
// on the row.
test('nothing is deleted for a page that says so', async () => {
  answerRequests(() => ({ status: 404, data: PAGE }));
  await expect(new Sender().delete('/rows/1')).rejects.toThrow();
});

// A 422 or 413 settles the matter also for the first sending. A 409 or 401 could result from the
// first having arrived, and a 500 tells nothing, so the outcome stays unknown.
test.each([
  [422, 422],
  [413, 413],
  [409, undefined],
  [401, undefined],
  [500, undefined],
])('to a repeat, %p settles it as %p', async (status, settled) => {
  const requests = answerRequests(() => (requests.length === 1 ? refuseConnection() : { status }));
  const failure = await new Sender().put('/rows/1', {}).catch((error) => error);
  expect(answerOf(failure)?.status).toBe(settled);
  expect(requests).toHaveLength(2);
});

// `doneStatus` counts for a repeat alone. A 409 to the first sending is a real refusal, and
// nothing is sent after it.
test('a refusal is final', async () => {
  const requests = answerRequests(() => ({ status: 409 }));
  const vote = new Sender().post('/vote', {}, { ifLost: 'sendAgain', doneStatus: 409 });
  await expect(vote).rejects.toMatchObject({ response: { status: 409 } });
  expect(requests).toHaveLength(1);
});

test('nothing is sent again for whoever has signed in meanwhile', async () => {
  await saveSession('of the first');
  const requests = answerRequests(async () => {
    // The session changes while the request is under way, so a repeat would go out in another
    // user's name.
    await saveSession(`of number ${requests.length + 1}`);
    return refuseConnection();
  });
  await expect(new Sender().put('/rows/1', {})).rejects.toThrow('Network Error');
  await expect(add('Tea')).rejects.toThrow('Network Error');
  // One for the value and one for the new row, which isn't even looked for in the list of the next
  // user.
  expect(requests).toHaveLength(2);
});

test('nobody asks for what somebody else on the phone has added in vain', async () => {
  await saveSession('of the first');
  const requests = answerRequests(refuseConnection);
  await expect(add('Tea')).rejects.toThrow('Network Error');
  await saveSession('of the second');
  // Empties the same array that the fake server fills, so that what follows counts from zero. The
  // second user's press begins with a POST, not with the open question of the first.
  requests.length = 0;
  await expect(add('Tea')).rejects.toThrow('Network Error');
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
});

// Neither request depends on who is signed in at the moment, so a changed session is no reason to
// hold back the repeat.
test.each([
  ['a sign-in', { auth: false }],
  ['what names its session', { token: 'of the first' }],
])('%s is sent again also while the phone changes hands', async (_, options) => {
  const requests = answerRequests(async () => {
    await saveSession(`of number ${requests.length + 1}`);
    return requests.length === 1 ? refuseConnection() : {};
  });
  await new Sender().post('/sessions', {}, { ...options, ifLost: 'sendAgain' });
  expect(requests).toHaveLength(2);
});

describe('on a line that is dead without saying so', () => {
  beforeEach(() => jest.useFakeTimers());

  // The numbers are the seconds until it is given up and the requests sent by then. Adding and
  // looking it up share the 30 seconds, as do a value and its repeat. A file gets 60 seconds and
  // goes out once.
  test.each([
    ['something new', () => add('Bread'), 30, 2],
    ['a value', () => new Sender().put('/rows/1', {}), 30, 2],
    ['a file', () => new Sender().put('/rows/1', new FormData()), 60, 1],
    [
      'what nobody looks for',
      () => new Sender().post('/ask', {}, { ifLost: { because: '' } }),
      30,
      1,
    ],
  ])('%s is given up after a while', async (_, send, seconds, sent) => {
    const requests = answerRequests(neverAnswer);
    const onFailure = jest.fn();
    send().catch(onFailure);
    // One second before the limit nothing has failed yet. The async variant also lets promises
    // settle between timers, which the second request needs in order to start.
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 1000);
    expect(onFailure).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(onFailure).toHaveBeenCalled();
    expect(requests).toHaveLength(sent);
  });
});
