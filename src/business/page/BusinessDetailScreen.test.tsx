/*
 * Drives the business page as a user would, by pressing and typing on the rendered screen, while
 * requests get prepared answers and the session, dialogs and toasts are mocked. openPage renders
 * the screen and hands back a function that lists the changes sent so far; press, asked and told
 * then act on the page and read the last dialog or toast. The signed-in user is shared by the
 * tests and has to be set before the page opens.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { showDialog } from '@/platform/dialogs';
import { showToast } from '@/platform/toast';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import BusinessDetailScreen from './BusinessDetailScreen';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The variable is read at each useAuth call, so a new value holds from
 * the next render.
 */
let mockUser: object | null;
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: mockUser }) }));
jest.mock('@/platform/dialogs');
jest.mock('@/platform/toast');

const SHOP = { id: 7, name: 'Kani', followers_count: 0, mobile: '0750 000 0007', user_id: 3 };

type Answer = Parameters<typeof answerRequests>[0];

/** Gives what was sent to change something. */
async function openPage(answer: Answer = () => ({}), business: Answer = () => ({ data: SHOP })) {
  const requests = answerRequests((request) => {
    const { method, url } = request;
    // Matched by address before the method is looked at, so this lookup gets its own answer
    // whatever method it uses.
    if (url.endsWith('/main/business-id')) return business(request);
    if (url.endsWith('/follow-status')) return { data: { following: false } };
    return method === 'GET' ? { data: { data: [] } } : answer(request);
  });
  await showScreen('BusinessDetail', () => <BusinessDetailScreen />, { id: '7' });
  // Lets answers that are still under way settle before a test looks at the page.
  await act(async () => undefined);
  // A function, not a list, so that a test can ask after its presses. Lookups ending in "-id"
  // change nothing and are left out.
  return () => requests.filter(({ method, url }) => method !== 'GET' && !url.endsWith('-id'));
}

/**
 * The same words can stand in several places; the first one is pressed.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getAllByText(name)[0]!));
const asked = () => jest.mocked(showDialog).mock.lastCall?.[0].title;
const told = () => jest.mocked(showToast).mock.lastCall?.[0].title;

beforeEach(() => {
  jest.clearAllMocks();
  mockUser = { id: 1 };
});

test.each([
  ['Review submitted successfully', `  ${'a'.repeat(2000)}\n`, { status: 201 }],
  ['Comment must be at most 2000 characters', 'a'.repeat(2001), {}],
  ['You have already submitted a review for this business', 'Good', { status: 409 }],
  ['Unable to submit review. Please try again.', 'Good', { status: 422 }],
])('a review without stars ends with "%s"', async (outcome, comment, answer) => {
  // Surrounding space doesn't count: the first comment is 2000 letters once trimmed and is sent,
  // while 2001 letters are stopped before any request. The 409 and 422 cases are sent, but keep
  // the text in the form.
  const sent = await openPage(() => answer);
  await press('Write a review');
  fireEvent.changeText(screen.getByLabelText('Comment'), comment);
  await press('Submit review');
  expect(told()).toBe(outcome);
  const isShort = comment.trim().length <= 2000;
  expect(sent()).toMatchObject(
    isShort ? [{ body: { rating: null, comment: comment.trim() } }] : [],
  );
  // Only what has arrived is taken out of the form.
  const left = screen.queryByLabelText('Comment');
  expect(left?.props.value).toBe(outcome.startsWith('Review') ? undefined : comment);
});

test('a page that can’t be loaded can be tried again; one that doesn’t exist can’t', async () => {
  // The page is given a wrapper that reads this variable at each request, so the new answer takes
  // effect on the retry.
  let answer: Answer = refuseConnection;
  await openPage(undefined, (request) => answer(request));
  screen.getByText('Could not load this business');
  answer = () => ({ status: 404 });
  await press('Retry');
  screen.getByText('Page Not Found');
});

test('a guest is asked to sign in for whatever needs a name', async () => {
  mockUser = null;
  const sent = await openPage();
  for (const [button, question] of [
    ['Favorite', 'Log in to save businesses'],
    ['Contact', 'Please login first to view contact information'],
    ['Write a review', 'Please login to write a review'],
  ] as const) {
    await press(button);
    expect(asked()).toBe(question);
  }
  // Nothing was sent, and the number stayed hidden.
  expect([sent(), screen.queryByText('0750 000 0007')]).toEqual([[], null]);
});

test('a business that only writes can be contacted as well', async () => {
  // No phone number here: WhatsApp alone has to bring up the button.
  await openPage(undefined, () => ({ data: { id: 7, name: 'Kani', whatsapp: '0750 000 0007' } }));
  screen.getByText('Contact');
});

test.each([
  ['whose answer gets lost', refuseConnection],
  ['that the server takes for a second one', () => ({ status: 409 })],
])('a follow %s counts when it has arrived', async (_, answer) => {
  let isFollowing = false;
  answerRequests(({ method, url }) => {
    if (url.endsWith('/main/business-id')) return { data: SHOP };
    if (url.endsWith('/follow-status')) return { data: { following: isFollowing } };
    if (method === 'GET') return { data: { data: [] } };
    // Set before the answer goes out: the server has taken the follow although the reply is lost
    // or a 409. Asking for the status afterwards then gives true.
    isFollowing = true;
    return answer();
  });
  await showScreen('BusinessDetail', () => <BusinessDetailScreen />, { id: '7' });
  await act(async () => undefined);
  await press('Favorite');
  screen.getByText('Remove');
  expect(showDialog).not.toHaveBeenCalled();
});

test('who follows a business is counted at once; who can’t is told, and who owns it manages it', async () => {
  mockUser = { user_id: 2 };
  // Taken one per press: a refusal, a session that no longer holds, then success.
  const answers = [{ status: 403 }, { status: 401 }, {}];
  const sent = await openPage(() => answers.shift()!);
  await press('Favorite');
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ text: 'Could not update favorite' }),
  );
  await press('Favorite');
  expect(asked()).toBe('Log in to save businesses');
  await press('Favorite');
  screen.getByText('Remove');
  // "/businesses/7/follow" is 20 characters long, so only the end of each address is compared.
  expect(sent().map(({ url }) => url.slice(-20))).toEqual(Array(3).fill('/businesses/7/follow'));
  expect(screen.queryByText('Business Management')).toBeNull();

  // The owner's id is the number 3 in SHOP and text here; the two must still match.
  mockUser = { id: '3' };
  await openPage();
  screen.getByText('Business Management');
});
