import { act, render, screen } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';

import { answerRequests, neverAnswer } from '../../testing/answerRequests';
import { AppContent } from './AppContent';

jest.mock('./MainTabs', () => ({ MainTabs: () => <MockText>First tab</MockText> }));
// All that lies behind the first tab would take minutes to compile.
jest.mock('./laterScreens', () => ({
  resumeCarts: async () => undefined,
  OrderFeedbackPrompt: () => null,
}));
/**
 * Jest lifts the mocks above the imports, and lets their factories use outer variables only if the
 * names begin with "mock".
 */
let mockEndVideo: () => void;
jest.mock('@/platform/Video', () => ({
  Video: ({ onEnd }: { onEnd: () => void }) => {
    mockEndVideo = onEnd;
    return null;
  },
}));

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const intro = () => screen.queryByText(/^v\d/);

beforeEach(() => jest.useFakeTimers());

test('the intro covers the first tab until the home data is there, for four seconds at most', async () => {
  answerRequests(neverAnswer);
  render(<AppContent />);
  // It is seen before the rest has even begun.
  expect([intro(), screen.queryByText('First tab')]).toEqual([expect.anything(), null]);
  // Lets the frame and its timer pass, after which the app is mounted below the intro.
  await wait(50);
  await wait(750);
  expect(screen.getByText('First tab')).toBeTruthy();
  // The video's end alone doesn't lift the intro: the app has to be ready too.
  act(() => mockEndVideo());
  await wait(3100);
  expect(intro()).toBeTruthy();
  await wait(200);
  expect(intro()).toBeNull();
});
