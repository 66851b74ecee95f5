/*
 * Drives SmartProductImage through a mocked FadingPicture whose handlers the test calls by hand,
 * so loading and failing happen on demand. The icon count tells whether the placeholder stands.
 * The order matters, as the component remembers loaded addresses in a set outside its instances.
 */
import { act, render, screen } from '@testing-library/react-native';

import type { FadingPictureProps } from '@/platform/FadingPicture';

import { SmartProductImage } from './SmartProductImage';

const mockPicture = jest.fn<null, [FadingPictureProps]>(() => null);
jest.mock('@/platform/FadingPicture', () => ({
  FadingPicture: (props: FadingPictureProps) => mockPicture(props),
}));
jest.mock('@/kit/Icon', () => ({ Icon: 'Icon' }));

const icons = () => screen.root.findAll(({ type }) => type === ('Icon' as never));
const picture = () => mockPicture.mock.lastCall![0];

test('an icon stands in for a picture that fails, also for one that was there before', () => {
  const { rerender, unmount } = render(<SmartProductImage uri="https://a.test/1.png" />);
  expect(icons()).toHaveLength(1);
  act(() => picture().onLoad!({ source: { width: 1, height: 1 } }));
  expect(icons()).toHaveLength(0);

  rerender(<SmartProductImage uri="https://a.test/2.png" />);
  act(() => picture().onError!());
  expect(icons()).toHaveLength(1);
  unmount();

  // A new instance, yet without an icon: the first picture's address was remembered when it
  // loaded.
  render(<SmartProductImage uri="https://a.test/1.png" />);
  expect(icons()).toHaveLength(0);
  act(() => picture().onError!());
  expect(icons()).toHaveLength(1);
});
