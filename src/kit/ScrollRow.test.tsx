/*
 * Feeds a ScrollRow made-up measurements and checks the offset it asks for, in both directions and
 * with a chip at the edge, where centring has to stop.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { LanguageContext } from './language';
import { ScrollRow } from './ScrollRow';

/** Ten chips of 100 points: Android measures them, and scrolls, from the left in every language. */
test.each([
  ['ltr', 5, 370],
  ['rtl', 5, 270],
  ['ltr', 0, 0],
  ['rtl', 0, 640],
] as const)('%s: chip %p stands in the middle at %p', (direction, shown, x) => {
  render(
    <LanguageContext value={{ language: 'ar', direction }}>
      <ScrollRow shown={shown} gap={0} inset={0}>
        {Array.from({ length: 10 }, (_, i) => (
          <Text key={i}>{`chip ${i}`}</Text>
        ))}
      </ScrollRow>
    </LanguageContext>,
  );
  const row = screen.UNSAFE_getByType(ScrollView);
  const measured = (left: number, width: number) => ({
    nativeEvent: { layout: { x: left, y: 0, width, height: 40 } },
  });
  for (let i = 0; i < 10; i++) {
    const left = direction === 'rtl' ? 900 - i * 100 : i * 100;
    fireEvent(screen.getByText(`chip ${i}`).parent!, 'layout', measured(left, 100));
  }
  // Chips come first and the row's width last: until content and view are both known, the row
  // doesn't scroll.
  fireEvent(row, 'contentSizeChange', 1000, 40);
  fireEvent(row, 'layout', measured(0, 360));
  // Chip 5 has its middle at 550, less half the view is 370; from the right that is 640 - 370 =
  // 270. Chip 0 would need -130, which is held at 0.
  expect(row.instance.scrollTo).toHaveBeenLastCalledWith({ x, animated: false });
});
