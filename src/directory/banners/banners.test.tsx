/*
 * Shows the banners within a navigator made for tests, presses them as a user would, and checks
 * where each press ends: at the system's link opener, at the caller's handler or on another
 * screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { showScreen } from '../../../testing/showScreen';
import { readSlides } from '../home/homeRecords';
import { BannerSlider } from './BannerSlider';
import { FeatureBanner } from './FeatureBanner';
import { PalvoBanner } from './PalvoBanner';

jest.mock('@/platform/prefetchPicture', () => ({ prefetchPicture: async () => true }));

test('only a web address opens outside of the app', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // `httpd:run` begins like a web address, so a check of the first four letters alone would let it
  // through.
  const links = ['https://a.example/offer', 'httpd:run', '/menus', 'javascript:alert(1)', null];
  for (const link of links) {
    const slides = readSlides([{ id: 1, image: 'a.png', link }]);
    await showScreen('Main', () => <BannerSlider slides={slides} />);
    // A slide without a link draws no button, so the query must accept finding none.
    for (const button of screen.queryAllByRole('button')) fireEvent.press(button);
    screen.unmount();
  }
  // Comparing all calls also catches an address opened twice.
  expect(openURL.mock.calls).toEqual([['https://a.example/offer']]);
});

test('the banners lead to the market, and tell which feature was pressed', async () => {
  const onPress = jest.fn();
  await showScreen('Main', () => (
    <>
      <FeatureBanner onPress={onPress} />
      <PalvoBanner />
    </>
  ));
  fireEvent.press(screen.getByText('Order Management'));
  expect(onPress).toHaveBeenCalledWith('orderManagement');
  fireEvent.press(screen.getByText('Open Market'));
  expect(screen.getByText('At BusinessMenu {"businessId":182}')).toBeTruthy();
});
