/*
 * Runs the whole challenge screen against a scripted server and a fake clock. A test fills answers
 * by path, opens the screen, moves time with pass, and then checks the screen, the requests or the
 * toasts. The user, the answers and the starting moment are shared variables that are set anew
 * before each test, so a test changes them freely but must do so before the request that should
 * see the change.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { answerRequests, neverAnswer, refuseConnection } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';

import { noteServerTime } from '@/core/api/serverClock';
import { isCoverNew } from '@/platform/cover';
import { keyValueStore } from '@/platform/keyValueStore';
import { showToast } from '@/platform/toast';

import { useSeenReveals } from './draws/seenReveals';
import FootballChallengeScreen from './FootballChallengeScreen';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * name begins with mock. This one is read at each call of useAuth, so a test can still set it to
 * null.
 */
let mockUser: object | null;
const mockRefreshPoints = jest.fn();
const mockRefreshUser = jest.fn();
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ user: mockUser, refreshUser: mockRefreshUser }),
}));
jest.mock('@/account/points/ZezPointsProvider', () => ({
  useZezPoints: () => ({ refreshZezPoints: mockRefreshPoints }),
}));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
// The test's clock would count each frame of their animations.
jest.mock('@/platform/shimmer', () => ({ useShimmer: () => null }));
jest.mock('@/platform/Pulse', () => ({ Pulse: 'Pulse' }));

/** Each text that is drawn, in the order of drawing. */
const mockDrawn: string[] = [];
// Wraps the real component, taken through requireActual so that the mock does not load itself.
// Children may be one string or an array of pieces, and joining them gives the text as it is read.
jest.mock('@/kit/Text', () => {
  const { Text } = jest.requireActual('@/kit/Text');
  return {
    Text: (props: { children: unknown }) => {
      mockDrawn.push([props.children].flat().join(''));
      return <Text {...props} />;
    },
  };
});

/**
 * The moment at which a test begins, by the phone's clock.
 */
let now = Date.UTC(2026, 5, 20, 12);
/**
 * Reads now when it is called, so it belongs inside a test or a hook. A table of test.each is
 * built earlier and therefore carries plain offsets.
 */
const at = (ms: number) => new Date(now + ms).toISOString();
const HOUR = 3_600_000;

type Json = Record<string, unknown>;
/**
 * Keyed by what follows /football-challenge in the address, with the empty key for the overview. A
 * plain object becomes the body of a reply; a function gives the whole reply, with its status,
 * time or failure.
 */
let answers: Record<string, Json | (() => object | Promise<never>)>;

/**
 * locksIn counts milliseconds from the start of the test, and the match locks and begins at the
 * same moment.
 */
const openMatch = (id: number, locksIn: number): Json => ({
  id,
  match_no: id,
  status: 'active',
  team_a: 'Iraq',
  team_b: `Team ${id}`,
  locks_at: at(locksIn),
  starts_at: at(locksIn),
});

/**
 * Looks up the answer at each request, so a later assignment to answers changes the next reply. A
 * path without an entry gets an empty object. The returned list goes on growing while the screen
 * is open, so a test can count again later.
 */
async function openChallenge(challenge = <FootballChallengeScreen />) {
  const requests = answerRequests(({ url }) => {
    const path = url.split('/football-challenge')[1] ?? '';
    const answer = answers[path] ?? {};
    return typeof answer === 'function' ? answer() : { data: answer };
  });
  await showScreen('FootballChallenge', () => challenge);
  // Gives the first replies time to arrive and to be drawn.
  await pass(100);
  return requests;
}

/**
 * The async form also lets promises settle between timers, which replies need in order to reach
 * the screen.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  // What the server says is never older than what it has said before.
  now += 24 * HOUR;
  // The server's time is noted an hour before the test begins. That leaves room for a server that
  // runs five minutes behind the phone: its times are still later than the one noted.
  jest.useFakeTimers({ now: now - HOUR });
  jest.clearAllMocks();
  // The phone's clock is right.
  noteServerTime(new Date().toUTCString(), Date.now());
  // Moves the clock only after the two times were noted as equal.
  jest.setSystemTime(now);
  mockUser = { id: 7 };
  answers = {
    '/matches': { matches: [openMatch(1, HOUR)] },
    '/my-predictions': { predictions: [] },
  };
});

test('a second draws the clocks anew, and nothing else of a hundred matches', async () => {
  // Match 1 locks after 3 seconds, match 2 after 6, and so on up to match 104.
  const matches = Array.from({ length: 104 }, (_, i) => openMatch(i + 1, (i + 1) * 3000));
  answers['/matches'] = { matches };
  await openChallenge();
  screen.getByText('Match 1');

  // Emptied here, so that only the drawing of the coming second counts.
  mockDrawn.length = 0;
  await pass(1000);
  // The texts that a tick may draw. Anything else, such as a team or a match number, stays in the
  // filtered list below and fails the test.
  const clocks =
    /^(\d+|\d\d:\d\d:\d\d|DAYS|HOURS|MINUTES|SECONDS|Countdown .*|Prediction closes in)$/;
  // About two of the first match's three seconds are left by now.
  expect(mockDrawn).toContain('00:00:02');
  expect(mockDrawn.filter((text) => !clocks.test(text))).toEqual([]);

  // The first match closes on its second, and makes room for those that are still open.
  screen.getByText('Match 1');
  expect(isCoverNew()).toBe(false);
  // The steps of 100, 1000 and 1900 add up to the 3000 at which the first match locks.
  await pass(1900);
  expect(screen.queryByText('Match 1')).toBeNull();
  screen.getByText('Match 2');
  // A tap of this moment was meant for the first one.
  expect(isCoverNew()).toBe(true);
});

test('matches are asked for when the overview tells of news, and else seldom', async () => {
  const requests = await openChallenge();
  const countLoads = () => requests.filter(({ url }) => url.endsWith('/matches')).length;
  await pass(6000);
  expect(countLoads()).toBe(1);
  // A changed figure in the overview is the news. Within three seconds it has to bring a second
  // load of the matches.
  answers[''] = { campaign_stats: { finished_matches: 1 } };
  answers['/matches'] = { matches: [openMatch(2, HOUR)] };
  await pass(3000);
  expect(countLoads()).toBe(2);
  screen.getByText('Match 2');
  // No news comes in these twelve seconds, so the one further load is the seldom one.
  await pass(12000);
  expect(countLoads()).toBe(3);
});

test.each([
  ['ahead', -5, -1, true],
  ['behind', 5, 1, false],
])(
  'matches close by the server’s clock when the phone’s is %s',
  async (...[, server, lock, open]) => {
    // With the phone ahead, the lock lies a minute back by the phone, but the server is five
    // minutes behind it and so has four minutes left: open. With the phone behind, the lock is a
    // minute ahead, yet the server passed it four minutes ago: closed.
    const matches = [openMatch(1, lock * 60_000)];
    answers['/matches'] = () => ({ data: { matches }, time: Date.now() + server * 60_000 });
    await openChallenge();
    await pass(4000);
    expect(!!screen.queryByRole('button', { name: 'Draw' })).toBe(open);
  },
);

test('what comes twice, or without an id, has a key of its own in the list', async () => {
  // React reports a repeated or missing key through console.error, so the spy both silences it and
  // shows whether it happened.
  const complain = jest.spyOn(console, 'error').mockImplementation();
  answers['/matches'] = { matches: [openMatch(1, HOUR), openMatch(1, HOUR)] };
  answers['/winners'] = { winners: [{ masked_name: 'Noor J***' }, { masked_name: 'Omar Z***' }] };
  await openChallenge();
  expect(screen.getAllByText('Match 1')).toHaveLength(2);
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'Winners' })));
  screen.getByText('Omar Z***');
  expect(complain).not.toHaveBeenCalled();
});

test('a guest is asked to sign in, and nothing is sent', async () => {
  mockUser = null;
  const requests = await openChallenge();
  await press('Draw');
  screen.getByText('Login required');
  await press('Log in');
  screen.getByText(/^At Auth/);
  // Neither a path of the user's own data nor any POST may appear, from the opening of the screen
  // to the login.
  expect(requests.filter(({ url, method }) => /my-/.test(url) || method === 'POST')).toEqual([]);
});

test('a prediction that is confirmed twice is sent once, and shows once it has arrived', async () => {
  // The prediction enters the list only when the POST arrives, so the text at the end can come
  // only from a load made after it.
  answers['/matches/1/predict'] = () => {
    answers['/my-predictions'] = { predictions: [{ id: 5, match_id: 1, prediction: 'team_a' }] };
    return {};
  };
  const requests = await openChallenge();
  await press('Iraq');
  within(screen.getByLabelText('Are you sure?')).getByText('Iraq vs Team 1');
  screen.getByText('Do you want to predict Iraq to win?');
  const confirm = screen.getByText('Yes, confirm');
  // Both presses share one act, so the second lands before the screen has been drawn anew after
  // the first. The element was found beforehand for the same reason.
  await act(async () => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  await pass(100);
  // Comparing with an array of one also checks the length, so a second POST would fail here.
  expect(requests.filter(({ method }) => method === 'POST')).toMatchObject([
    { body: { prediction: 'team_a' } },
  ]);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ title: 'Prediction saved' }));
  screen.getByText('Already predicted: Iraq');
});

test('whoever comes back while a prediction is on its way drops no second one', async () => {
  // Keeps the POST pending for the whole test.
  answers['/matches/1/predict'] = neverAnswer;
  let comeBack = () => {};
  // A new key makes React discard the screen and mount another, so the disabled button cannot rest
  // on the state of the first one.
  function Visits() {
    const [visit, setVisit] = useState(1);
    comeBack = () => setVisit(2);
    return <FootballChallengeScreen key={visit} />;
  }
  await openChallenge(<Visits />);
  await press('Draw');
  await press('Yes, confirm');
  await act(async () => comeBack());
  expect(screen.getByRole('button', { name: 'Iraq' })).toBeDisabled();
});

test.each([
  [
    'already submitted',
    { status: 422, data: { message: 'Already Submitted' } },
    { text: 'You have already predicted this match.' },
  ],
  ['refused', { status: 422, data: { errors: { user: ['Not you'] } } }, { text: 'Not you' }],
  ['met by a web page', { data: '<html>' }, { title: expect.stringMatching(/^This may have/) }],
])('a prediction that is %s is still to be made', async (_, reply, told) => {
  // The list of own predictions stays empty in each case, so even the reply that speaks of an
  // earlier submission leaves the match open.
  answers['/matches/1/predict'] = () => reply;
  await openChallenge();
  await press('Draw');
  await press('Yes, confirm');
  await pass(100);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ kind: 'error', ...told }));
  // The question opens again, which shows that the failed attempt did not mark the match as
  // predicted.
  await press('Draw');
  screen.getByText('Are you sure?');
});

test('a prediction that comes a moment too late is told so in the user’s language', async () => {
  // The match locks an hour after the start, and this reply bears just that time. The refusal thus
  // comes from a server for which the match is closed, and the app's own text replaces its bare
  // word.
  const late = { status: 422, data: { message: 'Closed' }, time: now + HOUR };
  answers['/matches/1/predict'] = () => late;
  await openChallenge();
  await press('Draw');
  await press('Yes, confirm');
  await pass(100);
  const text = 'Match started or prediction time ended';
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ text }));
});

test('a prediction that was made elsewhere is there before the server’s words about it', async () => {
  answers['/matches/1/predict'] = () => {
    answers['/my-predictions'] = { predictions: [{ id: 5, match_id: 1, prediction: 'team_a' }] };
    return { status: 422, data: { message: 'Already Submitted' } };
  };
  const requests = await openChallenge();
  let last: string | undefined;
  // Notes the method of the latest request at the moment of the toast. A GET means that the
  // predictions were asked for again before the user was told.
  jest.mocked(showToast).mockImplementation(() => (last = requests.at(-1)?.method));
  await press('Draw');
  await press('Yes, confirm');
  await pass(100);
  expect(last).toBe('GET');
  screen.getByText('Already predicted: Iraq');
});

test('a prediction whose answer gets lost is saved as soon as the server has it', async () => {
  // Stores the prediction and then breaks the connection: the server has it, but the app hears
  // only of a failure. The reload has to settle it, without a second POST.
  answers['/matches/1/predict'] = () => {
    answers['/my-predictions'] = { predictions: [{ id: 5, match_id: 1, prediction: 'draw' }] };
    return refuseConnection();
  };
  const requests = await openChallenge();
  await press('Draw');
  await press('Yes, confirm');
  await pass(100);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ title: 'Prediction saved' }));
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('without a connection a prediction ends at once, and is not sent later', async () => {
  answers['/matches/1/predict'] = () => refuseConnection();
  await openChallenge();
  // React Query by default pauses a mutation while offline and resumes it later. Here the attempt
  // has to end in an error at once.
  onlineManager.setOnline(false);
  await press('Draw');
  await press('Yes, confirm');
  await pass(100);
  // Set back before the check, so a failed check does not leave the tests that follow offline.
  onlineManager.setOnline(true);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ kind: 'error' }));
});

describe('a draw that began ten seconds ago', () => {
  const names = Array.from({ length: 12 }, (_, i) => `Fan ${i}`);
  // A function, because its start time has to be reckoned from the now of the running test. The
  // given fields come last and replace the defaults.
  const drawn = (fields: object = {}) => ({
    id: 9,
    status: 'draw_done',
    team_a: 'Iraq',
    team_b: 'Japan',
    reveal_is_available: true,
    reveal_started_at: at(-10_000),
    reveal_participants: names,
    ...fields,
  });
  const winner = { id: 7, display_name: 'Avin R***' };
  const isOpen = () => !!screen.queryByText('World Football Challenge Draw');

  beforeEach(() => {
    // The store outlives a single test, and all these draws share the id 9, so a reveal seen in
    // one test could keep the next one shut.
    useSeenReveals.setState({ keys: new Set() });
    jest.spyOn(keyValueStore, 'get').mockResolvedValue(null);
    // Saving the note fails in each of these tests, so a reveal that stays closed afterwards is
    // remembered in memory alone.
    jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('full'));
    jest.spyOn(console, 'warn').mockImplementation();
    answers['/matches'] = { matches: [drawn()] };
  });

  test('opens in its middle, leads to the winner, and closes once', async () => {
    await openChallenge();
    screen.getByText('Fan 7');
    expect(screen.queryByText('Close')).toBeNull();
    // The reveal is now 10 + 0.1 + 47.2 = 57.3 seconds old. It ends at 60, and the 2.7 seconds
    // left show as 3.
    await pass(47_200);
    screen.getByText('3');
    answers['/matches'] = { matches: [drawn({ winner })] };
    await pass(3000);
    screen.getByText('Avin R***');
    // At 74.3 seconds the winner is still on show; one second later, at 75.3, the reveal has
    // closed by itself.
    await pass(14_000);
    expect(isOpen()).toBe(true);
    await pass(1000);
    expect(isOpen()).toBe(false);
    expect(keyValueStore.set).toHaveBeenCalledWith(
      `football_draw_reveal_seen_9_${at(-10_000)}`,
      '1',
    );
    expect(mockRefreshPoints).toHaveBeenCalledTimes(1);

    // A changed answer for the same draw and start must not open it again.
    answers['/matches'] = { matches: [drawn({ winner, reward_points: 1 })] };
    await pass(10_000);
    expect(isOpen()).toBe(false);
  });

  test('tells the winner in the second that the server does', async () => {
    answers['/matches'] = () => {
      // Fifty seconds from now the reveal, ten seconds old at the start, is a minute old. Before
      // that the server names nobody.
      const isOver = Date.now() >= now + 50_000;
      return { data: { matches: [drawn(isOver ? { winner } : {})] } };
    };
    await openChallenge();
    // Stops at 59.9 seconds of the reveal. The next 400 milliseconds have to hold both the end and
    // a fresh answer with the winner.
    await pass(49_800);
    screen.getByText('Final countdown');
    await pass(400);
    screen.getByText('Avin R***');
  });

  test('tells the winner soon on a line where each answer takes longer than a second', async () => {
    const answerSlowly = () => {
      // Decided when the request comes in, not when the reply leaves. A request at 49.9 seconds
      // answers at 51.1 without a winner; one sent right after that answers at 52.3, ahead of the
      // check at about 53.6.
      const isOver = Date.now() >= now + 50_000;
      const data = { matches: [drawn(isOver ? { winner } : {})] };
      return new Promise<never>((resolve) => setTimeout(resolve as () => void, 1200, { data }));
    };
    answers['/matches'] = answerSlowly;
    await openChallenge();
    await pass(53_500);
    screen.getByText('Avin R***');
  });

  test('holds its stage for a winner whose name is late, and can be left when it never comes', async () => {
    await openChallenge();
    // The reveal is ten seconds past its end here, and still offers no way out.
    await pass(60_000);
    screen.getByText('Final countdown');
    expect(screen.queryByText('Close')).toBeNull();
    // At 75.3 seconds the waiting gives way to a note, and from then on the user can close it.
    await pass(5200);
    screen.getByText('Winner details pending');
    await pass(60_000);
    await press('Close');
    // The draw still comes without a winner in later answers, which must not open it again.
    await pass(6000);
    expect(isOpen()).toBe(false);
  });

  test('runs from its beginning on a phone whose clock is behind', async () => {
    // By the phone the draw starts over eight minutes from now. That is taken for a slow clock,
    // whereas the table below keeps a start a whole day ahead closed.
    answers['/matches'] = { matches: [drawn({ reveal_started_at: at(500_000), winner })] };
    await openChallenge();
    screen.getByText('Fan 0');
    await pass(60_200);
    await press('Close');
    expect(isOpen()).toBe(false);
  });

  // The last column counts the refreshes of the user. A start 80 seconds back is past the 75 at
  // which a reveal closes, so nothing opens, but the user is refreshed once; the other rows ask
  // for none.
  test.each([
    ['nobody has won', -10_000, { status: 'draw_done_no_winner' }, 0],
    ['nobody could win', -10_000, { draw_status: 'no_eligible_winner' }, 0],
    ['nothing is left to watch', -80_000, { winner }, 1],
    ['the phone’s clock is a day behind', 24 * HOUR, { winner }, 0],
    ['it is long ago', -660_000, { winner }, 0],
  ])('stays closed when %s', async (_, start, fields, refreshes) => {
    answers['/matches'] = { matches: [drawn({ reveal_started_at: at(start), ...fields })] };
    await openChallenge();
    await pass(4000);
    expect(isOpen()).toBe(false);
    expect(mockRefreshUser).toHaveBeenCalledTimes(refreshes);
  });
});

test('the final draw tells its winner after its reveal, also when the device can read no notes', async () => {
  // This test stands outside the group above and has to clear the store itself.
  useSeenReveals.setState({ keys: new Set() });
  jest.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('locked'));
  const draw = { id: 3, reveal_is_available: true, reveal_started_at: at(-20_000) };
  answers['/final-draw'] = { ...draw, status: 'running' };
  await openChallenge();
  screen.getByText('LIVE FINAL TICKET DRAW');

  // Takes the place of the running draw while its reveal is open. The completion lies 60 seconds
  // after the start, which the 40 seconds below reach.
  answers['/final-draw'] = {
    ...draw,
    status: 'completed',
    completed_at: at(40_000),
    winner_display_name: 'Noor J***',
    winner_ticket_number: 'T-0042',
  };
  await pass(40_000);
  screen.getByText('Winning ticket: T-0042');
  await press('Close');
  await pass(4000);
  expect(screen.queryByText('GRAND FINAL')).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'Final draw' })));
  screen.getByText('Noor J***');
});

test('matches are there before anybody has planned a final draw', async () => {
  // The reply is no object at all. Matches come by a path of their own and must not wait for it.
  answers['/final-draw'] = () => ({ data: '' });
  await openChallenge();
  screen.getByText('Match 1');
});

test('what fails later takes nothing away, and what never came says so', async () => {
  answers['/my-predictions'] = () => ({ status: 500 });
  await openChallenge();
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'My Picks' })));
  screen.getByText('Could not load Football Challenge.');
  // This prediction brings its match along, so its team can be shown without looking it up among
  // the loaded matches.
  answers['/my-predictions'] = { predictions: [{ id: 1, match: { team_a: 'Iraq' } }] };
  await press('Retry');
  await pass(100);
  screen.getByText('Iraq');
  // From now on both paths would fail. What has been shown before has to remain on both tabs.
  answers['/my-predictions'] = () => ({ status: 500 });
  answers['/matches'] = () => ({ data: '<html>' });
  await pass(6000);
  screen.getByText('Iraq');
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'Matches' })));
  screen.getByText('Match 1');
});
