import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { saveSession } from '../session/sessionToken';
import { findNew, RepeatRefused, Sender } from './changes';
import { getJson } from './getJson';

/** A server with one list, on a line that loses what `loses` says. */
function openServer(loses: (request: { method: string }) => boolean) {
  const rows = [{ id: 1, name: 'Rice' }];
  const requests = answerRequests((request) => {
    const { method, body } = request;
    if (method === 'POST') rows.push({ id: rows.length + 1, ...(body as { name: string }) });
    if (method === 'DELETE' && !rows.pop())
      return loses(request) ? refuseConnection() : { status: 404 };
    return loses(request) ? refuseConnection() : { data: rows };
  });
  return { rows, requests };
}

const add = (name: string, before = [{ id: 1 }]) =>
  new Sender().post(
    '/rows',
    { name },
    {
      ifLost: findNew(
        async () => (await getJson('/rows')) as { id: number; name: string }[],
        before,
      ),
    },
  );

test('something new whose answer is lost is found, and not sent again', async () => {
  const { rows } = openServer(({ method }) => method === 'POST');
  expect(await add('Tea')).toEqual({ id: 2, name: 'Tea' });
  expect(rows).toHaveLength(2);
});

test('while nobody knows, the next try begins with the question of the first', async () => {
  let isDead = true;
  const { rows } = openServer(() => isDead);
  await expect(add('Milk')).rejects.toThrow('Network Error');
  isDead = false;
  // The list on the screen has it by now.
  expect(await add('Milk', rows)).toEqual({ id: 2, name: 'Milk' });
  expect(rows).toHaveLength(2);
  await add('Milk', rows);
  expect(rows).toHaveLength(3);
});

test('what never arrived is sent by the next try', async () => {
  const requests = answerRequests(({ method }) =>
    method === 'POST' && requests.length === 1 ? refuseConnection() : { data: [] },
  );
  await expect(add('Salt')).rejects.toThrow('Network Error');
  await add('Salt');
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET', 'GET', 'POST']);
});

test.each([
  ['a value', () => new Sender().put('/rows/1', {}), 200],
  ['a deletion', () => new Sender().delete('/rows/1'), 404],
  ['a posted deletion', () => new Sender().postDeletion('/rows/delete', { id: 1 }), 404],
  ['a vote', () => new Sender().post('/vote', {}, { ifLost: 'sendAgain', doneStatus: 409 }), 409],
])('%s is sent again, and %p then means that it is done', async (_, send, status) => {
  const requests = answerRequests(() => (requests.length === 1 ? refuseConnection() : { status }));
  await send();
  expect(requests).toHaveLength(2);
});

test.each([
  ['a server that breaks', 500, true, 'has it'],
  ['a server that breaks', 500, false, 'Network Error'],
  ['a line that breaks', 0, true, 'has it'],
  ['a conflict', 409, true, 'has it'],
  ['a conflict', 409, false, RepeatRefused],
])('after a lost answer and %s (%d), the server is asked', async (_, status, isStored, result) => {
  const requests = answerRequests(({ method }) => {
    if (method === 'GET') return { data: isStored };
    return requests.length === 1 || !status ? refuseConnection() : { status };
  });
  const sendAgainThenAsk = async () => ((await getJson('/mine')) ? 'has it' : undefined);
  const vote = new Sender().post('/vote', {}, { ifLost: { sendAgainThenAsk } });
  if (isStored) expect(await vote).toBe(result);
  else await expect(vote).rejects.toThrow(result);
  expect(requests).toHaveLength(3);
});

test('a refusal is final', async () => {
  const requests = answerRequests(() => ({ status: 409 }));
  const vote = new Sender().post('/vote', {}, { ifLost: 'sendAgain', doneStatus: 409 });
  await expect(vote).rejects.toMatchObject({ response: { status: 409 } });
  expect(requests).toHaveLength(1);
});

test('nothing is sent again for whoever has signed in meanwhile', async () => {
  await saveSession('one');
  const requests = answerRequests(async () => {
    await saveSession('other');
    return refuseConnection();
  });
  await expect(new Sender().put('/rows/1', {})).rejects.toThrow('Network Error');
  expect(requests).toHaveLength(1);
});

describe('on a line that is dead without saying so', () => {
  beforeEach(() => jest.useFakeTimers());

  test.each([
    ['something new', () => add('Bread')],
    ['a value', () => new Sender().put('/rows/1', {})],
    ['a file', () => new Sender().put('/rows/1', new FormData())],
  ])('%s is given up after half a minute', async (_, send) => {
    const requests = answerRequests(neverAnswer);
    const onFailure = jest.fn();
    send().catch(onFailure);
    await jest.advanceTimersByTimeAsync(29000);
    expect(onFailure).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(onFailure).toHaveBeenCalled();
    expect(requests).toHaveLength(2);
  });

  test.each([
    ['an order', { headers: { 'Idempotency-Key': 'a' }, ifLost: 'sendAgain' as const }],
    ['something new', { ifLost: findNew(() => getJson('/rows') as Promise<{ id: number }[]>, []) }],
  ])('%s is settled when only its own answer never comes', async (_, options) => {
    // Slow, so that it isn't there yet when the app first asks.
    const requests = answerRequests(({ method }) => {
      if (requests.length === 1) return neverAnswer();
      if (requests.length === 2) return { data: [] };
      return { data: method === 'GET' ? [{ id: 9 }] : { id: 9 } };
    });
    const settled = jest.fn();
    new Sender().post('/rows', {}, options).then(settled, settled);
    await jest.advanceTimersByTimeAsync(31000);
    expect(settled).toHaveBeenCalledWith({ id: 9 });
    expect(requests).toHaveLength(3);
  });

  test('an answer that is only late counts', async () => {
    const requests = answerRequests(async ({ method }) => {
      if (method === 'GET') return { data: [] };
      await new Promise((resolve) => setTimeout(resolve, 25000));
      return { data: { id: 9 } };
    });
    const answer = add('Eggs');
    await jest.advanceTimersByTimeAsync(25000);
    expect(await answer).toEqual({ id: 9 });
    expect(requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
  });
});
