/*
 * Checks which presses count when taps follow each other quickly or something new appears under
 * the finger. Each test sends taps with made-up times and places through `tap`, and counts the
 * calls of one shared `onPress`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { noteCover } from '@/platform/cover';

import { Button } from './Button';
import { Screen } from './Screen';
import { Text } from './Text';
import { Touchable } from './Touchable';

const onPress = jest.fn();
// 'before' has a handler of its own, so tapping it sets the scene without being counted.
beforeEach(() => {
  onPress.mockClear();
  render(
    <>
      <Touchable label="before" series="plus" onPress={() => undefined} />
      <Button text="Sending" busy onPress={onPress} />
      <Touchable label="after" onPress={onPress} />
      <Touchable label="stepper" series="plus" onPress={onPress} />
    </>,
  );
});

/**
 * Runs on from test to test, so a first tap 5000 later is clear of the taps before it.
 */
let now = 0;
/** A finger on something as wide as a hundred points. */
function tap(label: string, { after = 0, x = 50, left = 0 }, event = 'press') {
  now += after;
  fireEvent(screen.queryByLabelText(label) ?? screen.getByText(label), event, {
    nativeEvent: { pageX: x, pageY: 20, timestamp: now },
    currentTarget: {
      getBoundingClientRect: () => ({ left, right: left + 100, top: 0, bottom: 44 }),
    },
  });
}

// The first tap is at x 50. An element from 55 on lies beside it: a tap at 60 may be the same
// finger that slid, one at 80 is meant.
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

test("what can't be taken back waits until no tap has come there for a while", () => {
  const draw = (name: string) => (
    <Screen>
      <Text>A moment</Text>
      <Button final key={name} text={name} onPress={onPress} />
    </Screen>
  );
  const { rerender } = render(draw('Picked up'));
  tap('Picked up', { after: 5000 });
  // The new key mounts another button in the same place, instead of renaming the first.
  rerender(draw('Delivered'));
  tap('Delivered', { after: 1050 });
  // A touch on mere text starts the wait anew: the next tap comes 2100 after the first on
  // 'Delivered', yet does nothing.
  tap('A moment', { after: 1050 }, 'touchEnd');
  tap('Delivered', { after: 1050 });
  expect(onPress).toHaveBeenCalledTimes(1);
  tap('Delivered', { after: 1600 });
  // From here on it is the same one, such as for another try.
  tap('Delivered', { after: 100 });
  expect(onPress).toHaveBeenCalledTimes(3);
});

test('who taps on and on while something appears takes nothing of it', () => {
  jest.useFakeTimers();
  tap('before', { after: 5000 });
  // The cover is timed by the faked clock, the taps by their own timestamps, so each can move
  // alone.
  noteCover();
  jest.advanceTimersByTime(100);
  tap('after', { after: 400 });
  jest.advanceTimersByTime(400);
  // By now the cover is 500 ms old. It is the ignored tap 400 before that still holds this one
  // back, as the last one passes with the faked clock unmoved.
  tap('after', { after: 400 });
  expect(onPress).not.toHaveBeenCalled();
  tap('after', { after: 600 });
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a finger on its way to what a sheet now covers presses nothing; a screen reader does', () => {
  noteCover();
  tap('after', { after: 5000 });
  expect(onPress).not.toHaveBeenCalled();
  // This press carries no place or time, as a finger's would, and counts at once.
  fireEvent.press(screen.getByLabelText('after'), { nativeEvent: { target: 1 } });
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('who taps on while a button is busy presses neither it nor what comes in its place', () => {
  tap('before', { after: 5000 });
  // 'after' is tapped 1500 after 'before', but only 300 after the last tap on the busy button,
  // which therefore has to feel taps that it ignores.
  for (let taps = 0; taps < 4; taps++) tap('Sending', { after: 300 });
  tap('after', { after: 300 });
  expect(onPress).not.toHaveBeenCalled();
});
