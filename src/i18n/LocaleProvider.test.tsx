/*
 * Checks which language the app starts in, what a switch changes and how texts are looked up, with
 * the real provider around a hook. The key-value store is shared by the tests, so each one writes
 * the language it needs first and the entry is removed afterwards.
 */
import { act, renderHook } from '@testing-library/react-native';

import { keyValueStore } from '@/platform/keyValueStore';

import { i18n, textIn } from './i18n';
import { LocaleProvider, useLocale, useText } from './LocaleProvider';

// The device's "ckb" is normalized to "ku", which the cases without a stored language expect.
jest.mock('@/platform/deviceLanguages', () => ({ firstDeviceLanguage: () => 'ckb' }));

const renderLocale = () =>
  renderHook(() => ({ ...useLocale(), text: useText() }), { wrapper: LocaleProvider });

afterEach(() => keyValueStore.remove('locale'));

// An empty entry counts as none, because `||` passes it over in favour of the device's language.
test.each([
  ['ar', 'ar'],
  ['', 'ku'],
  [null, 'ku'],
])('with %p stored on a Kurdish phone, the app starts in %p', async (stored, language) => {
  if (stored !== null) await keyValueStore.set('locale', stored);
  const { result } = renderLocale();
  expect(result.current.localeReady).toBe(false);
  // Nothing is done in here, but awaiting it lets the reading and the loading of the dictionary
  // finish.
  await act(async () => {});
  expect(result.current).toMatchObject({ locale: language, localeReady: true });
  expect(i18n.locale).toBe(language);
});

test('a switch made while the stored language is read wins', async () => {
  await keyValueStore.set('locale', 'en');
  const { result } = renderLocale();
  // The stored "en" is still being read at this point. The switch is noted at once, so the start
  // language is not applied when it arrives.
  await act(() => result.current.changeLocale('ckb'));
  expect(result.current.locale).toBe('ku');
  expect(await keyValueStore.get('locale')).toBe('ku');
});

test('what is said after a switch is in the new language', async () => {
  await keyValueStore.set('locale', 'en');
  const { result } = renderLocale();
  await act(async () => {});
  // `text` is kept from before the switch on purpose: it looks up the language when called, yet
  // the hook hands out another function afterwards.
  const { text, changeLocale } = result.current;
  expect(text('common.ok')).toBe(textIn('en')('common.ok'));
  await act(() => changeLocale('ar'));
  expect(text('common.ok')).toBe(textIn('ar')('common.ok'));
  expect(result.current.text).not.toBe(text);
});

test('texts follow the language, and fall back', async () => {
  await keyValueStore.set('locale', 'ar');
  const { result } = renderLocale();
  await act(async () => {});
  const { text } = result.current;
  // No small Latin letter or open brace may come before the number, so the text is neither English
  // nor left unfilled.
  expect(text('wallet.referralReward', undefined, { points: '1,000' })).toMatch(/^[^a-z{]*1,000/);
  // Holds as long as Arabic has no text of its own for this key.
  expect(text('addresses.statusPending')).toBe(i18n.t('addresses.statusPending', { locale: 'en' }));
  expect(text('menuPage.rejectionReason', 'Reason')).not.toBe('Reason');
  expect(textIn('en')('menuPage.rejectionReason', 'Reason')).toBe('Reason');
  expect(i18n.t('some.key')).toBe('[missing "ar.some.key" translation]');
});
