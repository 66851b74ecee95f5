/*
 * Plays single drags on a `SlidingDrawer` and tells by its callbacks what came of them. `drag`
 * renders a fresh drawer, hands the touch to the frame's responder handlers in the order React
 * Native would, and returns one word for the table below to compare.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text, View } from 'react-native';

import type { Direction } from '@/platform/direction';

import { LanguageContext } from './language';
import { SlidingDrawer } from './SlidingDrawer';

/**
 * From right to left, the edge that counts lies at this x.
 */
const WIDTH = Dimensions.get('window').width;

/** What a drag across the screen does, with the time that it takes in milliseconds. */
function drag({ from, to, ms, open = false, direction = 'ltr' as Direction }: Drag) {
  const [onOpen, onClose] = [jest.fn(), jest.fn()];
  render(
    <LanguageContext value={{ language: 'en', direction }}>
      <SlidingDrawer
        open={open}
        onOpen={onOpen}
        onClose={onClose}
        label="Panel"
        drawer={<Text>Reviews</Text>}
      >
        <View testID="screen" />
      </SlidingDrawer>
    </LanguageContext>,
  );
  // The first `View` in the tree is the drawer's frame, which carries the handlers.
  const frame = screen.UNSAFE_getAllByType(View)[0]!;
  const at = (pageX: number, timestamp: number) => ({
    // React Native sets it only once a view has the touch.
    currentTarget: null,
    nativeEvent: { pageX, pageY: 300, timestamp },
  });
  const { props } = frame;
  // Has to come first: it notes the place and time from which the move and the release are
  // measured.
  props.onStartShouldSetResponderCapture(at(from, 1000));
  // A drag that the frame doesn't claim gets no grant or release, and so ends as 'stays'.
  if (props.onMoveShouldSetResponderCapture(at(to, 1000 + ms))) {
    fireEvent(frame, 'responderGrant');
    fireEvent(frame, 'responderRelease', at(to, 1000 + ms));
  }
  return onOpen.mock.calls.length ? 'opens' : onClose.mock.calls.length ? 'closes' : 'stays';
}

interface Drag {
  from: number;
  to: number;
  ms: number;
  open?: boolean;
  direction?: Direction;
}

// The drawer is 260 wide. From 5 to 200 is 195, three quarters of it, so it opens even when slow.
// From 5 to 90 is a third: too little at 85 / 2000 points a millisecond, but a flick at 85 / 150,
// about 0.57. The flick back runs at -0.4.
test.each<[string, Drag, string]>([
  ['half the way', { from: 5, to: 200, ms: 2000 }, 'opens'],
  ['less than that', { from: 5, to: 90, ms: 2000 }, 'stays'],
  ['a flick', { from: 5, to: 90, ms: 150 }, 'opens'],
  ['from the middle of the screen', { from: 100, to: 390, ms: 150 }, 'stays'],
  ['a flick back', { from: 300, to: 240, ms: 150, open: true }, 'closes'],
  [
    'from the right, where Arabic begins',
    { from: WIDTH - 5, to: WIDTH - 200, ms: 2000, direction: 'rtl' },
    'opens',
  ],
  ['from the left in Arabic', { from: 5, to: 200, ms: 150, direction: 'rtl' }, 'stays'],
])('a drag of %s', (_name, way, outcome) => expect(drag(way)).toBe(outcome));
