import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { MarkupProps } from './Svg';

/**
 * Draws an SVG text that the app made itself, in one colour. As the ground of a box, which the browser
 * reads once for all boxes of a kind: a list has hundreds. Elements of their own, also pictures, cost
 * several times as much when they are made, and at each frame in which the list moves.
 */
export const SvgMarkup = ({ markup, size, color = '#000', style }: MarkupProps) => (
  <View style={[{ width: size, height: size }, groundOf(markup, color), style]} />
);

const grounds = new Map<string, ViewStyle>();

function groundOf(markup: string, color: string) {
  const key = color + markup;
  let ground = grounds.get(key);
  if (!ground) {
    const svg = encodeURIComponent(markup.replaceAll('currentColor', color));
    const backgroundImage = `url("data:image/svg+xml,${svg}")`;
    ground = StyleSheet.create({ box: { ...FITTING, backgroundImage } as ViewStyle }).box;
    grounds.set(key, ground);
  }
  return ground;
}

const FITTING = {
  // The press is on what is below: a browser drops the click when what is under the mouse goes.
  pointerEvents: 'none',
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
  backgroundSize: 'contain',
};

/** Draws an SVG from the web, as a picture, so that nothing in it can run. */
export function RemoteSvg({ address, size }: { address: string; size: number }) {
  return <img src={address} alt="" width={size} height={size} />;
}
