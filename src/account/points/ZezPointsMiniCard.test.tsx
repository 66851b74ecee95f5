/*
 * Checks where a press on the card goes and what the card shows without a known balance. The
 * points hook, the share function and the navigation are mocks, while the tier comes from the real
 * `tierStanding`, so 13,620 points draw a gold card.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { LocaleProvider } from '@/i18n/LocaleProvider';
import { settings } from '@/platform/settings';
import { shareText } from '@/platform/share';

import { REFERRAL_BONUS, tierStanding } from './tiers';
import { ZezPointsMiniCard } from './ZezPointsMiniCard';
import { useZezPoints } from './ZezPointsProvider';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/platform/share');
jest.mock('./ZezPointsProvider');

async function showCard(referralCode: string, balance = 'known') {
  jest.mocked(useZezPoints).mockReturnValue({
    balance,
    points: 13620,
    ...tierStanding(13620),
    referralCode,
    referralCount: 2,
    REFERRAL_BONUS,
  } as never);
  render(<ZezPointsMiniCard />, { wrapper: LocaleProvider });
  // Lets promises that began with the mount settle inside `act`.
  await act(async () => undefined);
}

test('the pill shares the code; the rest of the card opens the wallet', async () => {
  await showCard('ZEZ-7K2M');
  fireEvent.press(screen.getByText('ZEZ-7K2M'));
  const [message] = jest.mocked(shareText).mock.calls[0]!;
  expect(message).toContain('code: ZEZ-7K2M on');
  expect(message).toMatch(new RegExp(`: ${settings.webSite}/app$`));
  expect(mockNavigate).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('13,620'));
  expect(mockNavigate).toHaveBeenCalledWith('Wallet');
});

test('without a code the pill does nothing at all', async () => {
  await showCard('');
  // Forgets earlier calls, so that the checks below count only this press.
  jest.clearAllMocks();
  fireEvent.press(screen.getByText('ZEZ-XXXX'));
  expect(shareText).not.toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
});

// The mock still holds 13,620 points, so a card that ignored `balance` would show them and fail.
test.each(['loading', 'missing'])('a %s balance is not taken for 0 points', async (balance) => {
  await showCard('', balance);
  expect(screen.queryByText(/Gold|13,620|^0$/)).toBeNull();
  expect(screen.queryAllByText('–')).toHaveLength(balance === 'missing' ? 1 : 0);
});
