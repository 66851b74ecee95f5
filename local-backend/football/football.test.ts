/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { createClient } from '../testClient';
import { challengeOf } from './challenge';
import { CLOSES_NEXT, DRAWN_NEXT } from './tournament';

const SILVER = '+9647500000002';
const MINUTE = 60_000;

let backend: Backend;

beforeEach(async () => {
  // Port 0 lets the system choose a free port, so runs side by side do not collide.
  backend = await startBackend({ port: 0 });
});

afterEach(async () => {
  // The real clock has to come back, or the next backend would start on the mocked time.
  jest.restoreAllMocks();
  await backend.close();
});

/**
 * The client gets a function, not the backend itself, because `backend` is replaced before each
 * test.
 */
const { send, signIn } = createClient(() => backend);

/**
 * Freezes the clock at a moment counted from the start of the backend. Calls do not add up:
 * `passTime(10 * MINUTE)` after `passTime(2 * MINUTE)` stands at ten minutes.
 */
const passTime = (milliseconds: number) =>
  jest.spyOn(Date, 'now').mockReturnValue(backend.state.startedAt + milliseconds);

interface Match {
  id: number;
  match_no: number;
  status: string;
  team_a: string | null;
  team_b_placeholder?: string;
  winner?: { display_name: string } | null;
  final_result: string | null;
}

async function readMatches(token?: string): Promise<Match[]> {
  return (await send('GET', '/api/football-challenge/matches', undefined, token)).matches;
}

test('the tournament is in full swing, and goes on by the clock', async () => {
  const count = (matches: Match[], status: string) =>
    matches.filter((match) => match.status === status).length;
  const matches = await readMatches();
  expect(matches).toHaveLength(104);
  // Matches 93 to 95 are active, as 95 starts in about 15 hours and predictions open 16 hours
  // ahead. Match 92 is being played, 91 waits for its draw, and 90 was drawn without a winner.
  expect(
    ['active', 'locked', 'finished', 'draw_done_no_winner'].map((s) => count(matches, s)),
  ).toEqual([3, 1, 1, 1]);
  expect(matches.at(-1)).toMatchObject({ team_a: null, team_b_placeholder: 'Winner of match 102' });

  const find = async (wanted: number) =>
    (await readMatches()).find(({ match_no }) => match_no === wanted);
  // Whoever tries it out can predict a match, and sees its draw before any other.
  passTime(0.9 * MINUTE);
  expect(await find(CLOSES_NEXT)).toMatchObject({ status: 'active' });
  const { drawnAt } = challengeOf(backend.state).matches[CLOSES_NEXT - 1]!;
  // `drawnAt` is a point in time, while `passTime` wants an offset from the start. At this very
  // moment the reveal begins, so the winner is still null.
  passTime(drawnAt - backend.state.startedAt);
  expect(await find(CLOSES_NEXT)).toMatchObject({ status: 'draw_done', winner: null });
  expect(await find(DRAWN_NEXT)).toMatchObject({ status: 'finished' });
  passTime(drawnAt + MINUTE - backend.state.startedAt);
  expect(await find(CLOSES_NEXT)).toMatchObject({ winner: { display_name: expect.any(String) } });
});

test('a match is predicted once, while it is open; its draw pays the winner', async () => {
  const token = await signIn(SILVER);
  const open = (await readMatches()).filter(({ status }) => status === 'active');
  const predict = (id: number, prediction = 'team_a') =>
    send('POST', `/api/football-challenge/matches/${id}/predict`, { prediction }, token);

  expect(await predict(open[0]!.id, 'both')).toMatchObject({ status: 422 });
  // Match 7001 exists but is long over, whereas 1 is a match number and not an id.
  expect(await predict(7001)).toMatchObject({ status: 422 });
  expect(await predict(1)).toMatchObject({ status: 404 });
  expect(await predict(open[0]!.id)).toMatchObject({ status: 200 });
  expect(await predict(open[0]!.id)).toMatchObject({
    status: 422,
    message: expect.stringContaining('already submitted'),
  });

  const points = async () =>
    (await send('GET', '/api/customer/zez-wallet', undefined, token)).data.total_points;
  const before = await points();
  await send('POST', '/control/football', { result: 'team_a', draw: true, winner: SILVER });
  // Reading the matches pays the prizes that are due. The reveal is still running here, so the
  // balance stays.
  await readMatches();
  expect(await points()).toBe(before);
  passTime(2 * MINUTE);
  await readMatches();
  expect(await points()).toBe(before + 50_000);

  // The second open match starts about three hours after the backend, so it still takes
  // predictions.
  passTime(10 * MINUTE);
  expect(await predict(open[1]!.id)).toMatchObject({ status: 200 });
  const { my_correct_predictions, my_ticket_count } = await send(
    'GET',
    '/api/football-challenge/final-draw',
    undefined,
    token,
  );
  // Four correct predictions make one ticket, so eight make two.
  expect([my_correct_predictions, my_ticket_count]).toEqual([8, 2]);
});
