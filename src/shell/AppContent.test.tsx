import { act, render, screen } from '@testing-library/react-native';
import { loadAsync } from 'expo-font';
import { Text as MockText } from 'react-native';

import { answerRequests, neverAnswer } from '../../testing/answerRequests';
import { AppContent } from './AppContent';

jest.mock('expo-font', () => ({ loadAsync: jest.fn(async () => undefined) }));
jest.mock('./MainTabs', () => ({ MainTabs: () => <MockText>First tab</MockText> }));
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
  await wait(800);
  expect(screen.getByText('First tab')).toBeTruthy();
  act(() => mockEndVideo());
  await wait(3100);
  expect(intro()).toBeTruthy();
  await wait(200);
  expect(intro()).toBeNull();
});

test('the app draws without a font that fails to load', async () => {
  jest.mocked(loadAsync).mockRejectedValueOnce(new Error('no such file'));
  jest.spyOn(console, 'warn').mockImplementation();
  answerRequests(() => ({ data: {} }));
  render(<AppContent />);
  await wait(100);
  expect(screen.getByText('First tab')).toBeTruthy();
});
