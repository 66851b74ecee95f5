import { act, render } from '@testing-library/react-native';

import { Icon } from './Icon';

const mockRemote = jest.fn();
const mockPackaged = jest.fn();
jest.mock('@/platform/Svg', () => ({
  RemoteSvg: (props: object) => mockRemote(props),
  SvgMarkup: (props: object) => mockPackaged(props),
}));
jest.mock('./icons/packagedIcons', () => ({
  packagedIcons: {
    'ion:information-circle-outline': 'circle',
    'ion:logo-whatsapp': 'whatsapp',
    'solar:star-bold': 'star',
  },
}));
jest.mock('./icons/furtherIcons', () => ({ furtherIcons: { 'solar:tram-bold': 'tram' } }));

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    { icon: 'solar:star-bold', width: 24, height: 16 },
    { markup: 'star', size: 24 },
  ],
  [
    { icon: 'logos:whatsapp-icon', height: 14 },
    { markup: 'whatsapp', size: 14 },
  ],
  [{ icon: 'home' }, { markup: 'circle', size: 20 }],
  [{ icon: '../user:delete?x=1' }, { markup: 'circle', size: 20 }],
  [
    { icon: 7, color: '$white' },
    { markup: 'circle', size: 20, color: '#ffffff' },
  ],
])('%p is drawn by the app', (props, drawn) => {
  render(<Icon {...props} />);
  expect(mockPackaged).toHaveBeenCalledWith(expect.objectContaining(drawn));
  expect(mockRemote).not.toHaveBeenCalled();
});

test('the icons of later screens are loaded with the first of them', async () => {
  render(<Icon icon="solar:tram-bold" />);
  expect(mockPackaged).not.toHaveBeenCalled();
  await act(async () => undefined);
  expect(mockPackaged).toHaveBeenCalledWith(expect.objectContaining({ markup: 'tram' }));
  expect(mockRemote).not.toHaveBeenCalled();
});

test('any other icon is fetched in its colour', async () => {
  render(<Icon icon="mdi:bus" color="$white" />);
  await act(async () => undefined);
  expect(mockRemote).toHaveBeenCalledWith(
    expect.objectContaining({ address: expect.stringMatching(/\/mdi:bus\.svg\?color=%23ffffff$/) }),
  );
});
