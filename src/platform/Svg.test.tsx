/*
 * Checks that `RemoteSvg` draws a fetched SVG, and draws none when a successful answer holds an
 * HTML page.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Svg } from 'react-native-svg';

import { RemoteSvg } from './Svg';

const PAGE = '<!doctype html><html><head><meta charset="utf-8"></head><body>Sign in</body></html>';

test.each([
  ['<svg viewBox="0 0 1 1"><path d="M0 0h1"/></svg>', 1],
  [PAGE, 0],
])('an icon that comes as %p', async (answer, drawings) => {
  globalThis.fetch = jest.fn(async () => ({ ok: true, text: async () => answer })) as never;
  // The addresses differ because the first answer stays cached by its address and would serve the
  // second case too.
  render(<RemoteSvg address={`https://icons.example/${drawings}`} size={20} />);
  await act(() => new Promise(setImmediate));
  expect(screen.UNSAFE_queryAllByType(Svg)).toHaveLength(drawings);
});
