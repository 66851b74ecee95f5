import { fireEvent, render, screen } from '@testing-library/react-native';

import { noteCover } from '@/platform/cover';

import { Touchable } from './Touchable';

const onPress = jest.fn();
beforeEach(() => {
  onPress.mockClear();
  render(
    <>
      <Touchable label="before" series="plus" onPress={() => undefined} />
      <Touchable label="after" onPress={onPress} />
      <Touchable label="stepper" series="plus" onPress={onPress} />
    </>,
  );
});

let now = 0;
/** A finger on something as wide as a hundred points. */
function tap(label: string, { after = 0, x = 50, left = 0 }) {
  now += after;
  fireEvent.press(screen.getByLabelText(label), {
    nativeEvent: { pageX: x, pageY: 20, timestamp: now },
    currentTarget: {
      getBoundingClientRect: () => ({ left, right: left + 100, top: 0, bottom: 44 }),
    },
  });
}

test.each([
  ['what came under the finger', 'after', { after: 300 }, 0],
  ['the same place, later', 'after', { after: 600 }, 1],
  ['what came beside the finger, which slid', 'after', { after: 300, left: 55, x: 60 }, 0],
  ['what stands beside it', 'after', { after: 300, left: 55, x: 80 }, 1],
  ['what goes on with it', 'stepper', { after: 100 }, 1],
])('the second tap on %s', (_where, label, second, times) => {
  tap('before', { after: 5000 });
  tap(label, second);
  expect(onPress).toHaveBeenCalledTimes(times);
});

test('the fourth of four quick taps, when the others came too early for what they met', () => {
  tap('before', { after: 5000 });
  noteCover();
  tap('after', { after: 250 });
  tap('after', { after: 250 });
  jest.spyOn(Date, 'now').mockReturnValue(Infinity);
  tap('after', { after: 250 });
  expect(onPress).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test('a finger on its way to what a sheet now covers presses nothing; a screen reader does', () => {
  noteCover();
  tap('after', { after: 5000 });
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('after'), { nativeEvent: { target: 1 } });
  expect(onPress).toHaveBeenCalledTimes(1);
});
