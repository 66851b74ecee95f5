/*
 * Renders a Rail of numbered cards in both reading directions and checks which cards exist as the
 * row moves. No real layout takes place, so scrollTo reports sizes and offset by hand, and drawn
 * reads the numbers back from the cards' texts. The expected places hold only while the constants
 * agree with the width that draw passes and with Rail's default gap and inset.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';

import { LanguageContext } from './language';
import { Rail } from './Rail';

const VIEW = 360;
/**
 * A card of 120 and Rail's default gap of 12.
 */
const STEP = 132;
const INSET = 16;

type RailProps = ComponentProps<typeof Rail<number>>;

const numbers = (count: number) => Array.from({ length: count }, (_, i) => i);

const draw = (direction: 'ltr' | 'rtl', props?: Partial<RailProps>) => (
  <LanguageContext value={{ language: direction === 'rtl' ? 'ar' : 'en', direction }}>
    <Rail
      items={numbers(40)}
      keyOf={String}
      renderItem={(item) => <Text>{`card ${item}`}</Text>}
      itemWidth={STEP - 12}
      {...props}
    />
  </LanguageContext>
);

/** Plays what Android tells of a row of `count` cards: it counts from the left in every language. */
function scrollTo(distance: number, direction: 'ltr' | 'rtl', count = 40) {
  // No gap follows the last card: 40 cards make 32 + 5280 - 12 = 5300.
  const content = 2 * INSET + count * STEP - 12;
  const row = screen.UNSAFE_getByType(ScrollView);
  fireEvent(row, 'contentSizeChange', content, 100);
  fireEvent(row, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: VIEW, height: 100 } } });
  // Counted from the left, the start of a right-to-left row is its greatest offset: distance 0
  // becomes 5300 - 360 = 4940.
  fireEvent.scroll(row, {
    nativeEvent: {
      contentOffset: { x: direction === 'rtl' ? content - VIEW - distance : distance, y: 0 },
      contentSize: { width: content, height: 100 },
      layoutMeasurement: { width: VIEW, height: 100 },
    },
  });
}

/**
 * Throws when no card is found, so a blank row fails too.
 */
const drawn = () =>
  screen.getAllByText(/^card/).map((card) => Number(String(card.props.children).slice(5)));

test.each(['ltr', 'rtl'] as const)(
  '%s: each card is there when its place comes into view',
  (direction) => {
    render(draw(direction));
    expect(drawn()).toEqual(expect.arrayContaining([0, 1, 2]));
    expect(drawn().length).toBeLessThan(10);

    const end = 2 * INSET + 40 * STEP - 12 - VIEW;
    for (let distance = 0; distance <= end; distance += 100) {
      scrollTo(distance, direction);
      // At distance 100, card 0 starts at -84 and still shows, card 3 starts at 312, and card 4 at
      // 444 is out of view.
      const inView = numbers(40).filter((i) => {
        const start = INSET + i * STEP - distance;
        return start < VIEW && start + STEP > 0;
      });
      expect(drawn()).toEqual(expect.arrayContaining(inView));
    }
    // The loop's last stop is 4900, so the true end, 4940, is visited here.
    scrollTo(end, direction);
    expect(drawn()).toContain(39);
    expect(drawn()).not.toContain(0);
  },
);

test('a row that became shorter still shows its cards', () => {
  render(draw('ltr'));
  scrollTo(4700, 'ltr');
  // The direction and so the key stay the same, which keeps the scrolled state: the row must cap
  // its old place by the new count without a scroll event.
  screen.rerender(draw('ltr', { items: numbers(3) }));
  expect(drawn()).toEqual([0, 1, 2]);
});

test.each([
  ['ltr', 10 * STEP],
  ['rtl', 2 * INSET + 40 * STEP - 12 - VIEW - 10 * STEP],
] as const)('%s: a row can begin further on', (direction, x) => {
  render(draw(direction, { initialIndex: 10 }));
  expect(drawn()).toEqual(expect.arrayContaining([10, 11, 12]));
  scrollTo(10 * STEP, direction);
  const { scrollTo: asked } = screen.UNSAFE_getByType(ScrollView).instance;
  expect(asked).toHaveBeenLastCalledWith({ x, animated: false });
});
