/*
 * Plays one run of quick taps across a change of step and counts how many reach `onPress`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { StepButton } from './StepButton';

test('who goes on tapping while a step is reported does not take the next one', () => {
  const onPress = jest.fn();
  // The text as key mounts a new button for the next step, so nothing kept inside the old one can
  // hold back the taps.
  const draw = (text: string, busy: boolean) => (
    <View>
      <StepButton key={text} text={text} busy={busy} onPress={onPress} />
    </View>
  );
  const tap = (text: string, timestamp: number) =>
    fireEvent.press(screen.getByText(text), {
      nativeEvent: { pageX: 50, pageY: 20, timestamp },
      currentTarget: {
        getBoundingClientRect: () => ({ left: 0, right: 100, top: 0, bottom: 64 }),
      },
    });

  const { rerender } = render(draw('Picked up', false));
  tap('Picked up', 5000);
  rerender(draw('Picked up', true));
  for (const time of [5600, 6200, 6800]) tap('Picked up', time);
  rerender(draw('Delivered', false));
  // These still belong to the run, 600 ms apart; the tap at 9550 comes after a pause of 1550 ms
  // and counts.
  for (const time of [7400, 8000]) tap('Delivered', time);
  expect(onPress).toHaveBeenCalledTimes(1);
  tap('Delivered', 9550);
  expect(onPress).toHaveBeenCalledTimes(2);
});
