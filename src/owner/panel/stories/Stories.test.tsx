/*
 * Renders the stories of a business against faked server answers and presses its buttons as an
 * owner would. The first test follows one picked video through a refused replacement, a failed
 * upload and a successful one; the second starts from a list that fails to load. The helpers set
 * what the device's picker returns, and the recorded requests show how many uploads were really
 * sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { PickedMedia } from '@/platform/pickedMedia';
import { pickMedia } from '@/platform/pickMedia';

import { answerRequests } from '../../../../testing/answerRequests';
import { showScreen } from '../../../../testing/showScreen';
import { Stories } from './Stories';
import { useStoryActions } from './useStories';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 4 } }) }));
jest.mock('@/platform/pickMedia');
// A picked video is drawn with a player even while it is stopped, so the player has to be replaced
// here.
jest.mock('@/platform/Video', () => ({ Video: () => null }));

async function pick(media: Partial<PickedMedia>) {
  const picked = { uri: 'file:///x', type: '', mediaType: 'video' as const, ...media };
  jest.mocked(pickMedia).mockResolvedValue([picked]);
  await press('Upload story media');
}

/**
 * The name needs to match only at its start, since the upload box also contains a hint. The async
 * act lets the promises that a press sets off settle before the next check.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${name}`) })));

test('a video of more than a minute, or one that fails to go up, leaves the picked one', async () => {
  // The answering function reads this at each request, so setting it to 201 later lets the next
  // upload succeed.
  let status = 500;
  const sent = answerRequests(({ method }) =>
    method === 'POST' ? { status, data: {} } : { data: { data: [] } },
  );
  const uploads = () => sent.filter(({ method }) => method === 'POST').length;
  await showScreen('Main', () => <Stories businessId="7" actions={useStoryActions()} />);

  await press('Create Story');
  expect(screen.getByText('Please select an image or video')).toBeTruthy();
  expect(uploads()).toBe(0);

  await pick({ fileName: 'minute.mp4', durationMs: 60_000 });
  expect(screen.queryByText('Please select an image or video')).toBeNull();
  // Exactly 60,000 ms was accepted above; 60,500 ms is refused and must leave minute.mp4 in place.
  await pick({ fileName: 'longer.mp4', durationMs: 60_500 });
  expect(screen.getByText('Video stories can be up to 60 seconds.')).toBeTruthy();

  await press('Create Story');
  expect(screen.getByText('minute.mp4')).toBeTruthy();
  status = 201;
  await press('Create Story');
  expect(screen.queryByText('minute.mp4')).toBeNull();
  // One upload failed and one succeeded. The press without media sent nothing.
  expect(uploads()).toBe(2);
});

test('where the list of stories fails there are none, and a new one can be published', async () => {
  const sent = answerRequests(({ method }) => ({
    status: method === 'POST' ? 201 : 500,
    data: {},
  }));
  await showScreen('Main', () => <Stories businessId="8" actions={useStoryActions()} />);
  await screen.findByText('No stories available');
  await pick({ fileName: 'new.mp4' });
  await press('Create Story');
  expect(screen.queryByText('new.mp4')).toBeNull();
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
