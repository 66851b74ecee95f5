/*
 * Checks the countdown of ComboClosedModal against a faked clock.
 */
import { screen } from '@testing-library/react-native';

import { readMenuItem } from '@/catalogue/items/readMenuItem';

import { showScreen } from '../../../testing/showScreen';
import { ComboClosedModal } from './ComboClosedModal';

test('a closed combo counts down to its hour in Baghdad, in whatever form the server writes it', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-05T11:00:00Z') });
  // Without a zone, 15:30 is Baghdad's time, three hours ahead of UTC, so both forms mean 12:30
  // UTC, 90 minutes after the faked now.
  for (const available_again_at of ['2026-03-05 15:30:00', '2026-03-05T12:30:00Z']) {
    const item = readMenuItem({ id: 1, name: 'Family feast', available_again_at });
    await showScreen('Main', () => <ComboClosedModal item={item} onClose={() => undefined} />);
    expect(screen.getByText('01:30:00')).toBeTruthy();
    screen.unmount();
  }
});
