/*
 * Draws a body shape as an SVG figure in a rounded frame: a circle for the head, the path that
 * getBodyShapePath gives for the shape, and a curved line at the feet. Whether it is active
 * decides the frame's ground and the drawing's colours together, so the figure stays visible on
 * either.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { config, ZEZ_COLORS } from '@/kit/theme';
import { SvgMarkup } from '@/platform/Svg';

import { getBodyShapePath } from './bodyShapePath';

interface Props {
  shape: string;
  active: boolean;
}

export const BodyShapeSilhouette = memo(function BodyShapeSilhouette({ shape, active }: Props) {
  return (
    <View style={[styles.frame, active && styles.active]}>
      <SvgMarkup markup={drawSilhouette(shape, active)} size={HEIGHT} />
    </View>
  );
});

/**
 * The side of the square drawing. Its 96 units are shown at 82, about 0.85 each, so an outline of
 * 1.7 comes out near 1.45.
 */
const HEIGHT = 82;

/**
 * The gradient's name holds both shape and state, since the two states have different colours: "A
 * b" while active gives shapeGradientAbActive.
 */
function drawSilhouette(shape: string, active: boolean) {
  // In a browser, all drawings of a page share their identifiers.
  const gradient = `shapeGradient${shape.replace(/\W/g, '')}${active ? 'Active' : 'Idle'}`;
  const [from, to] = active
    ? ['stop-color="#FFFFFF" stop-opacity="0.98"', 'stop-color="#D1D5DB" stop-opacity="0.92"']
    : ['stop-color="#111827" stop-opacity="0.94"', 'stop-color="#4B5563" stop-opacity="0.95"'];
  const outline = active
    ? 'stroke="#FFFFFF" stroke-width="1.7"'
    : 'stroke="#111827" stroke-width="1.2"';
  const ground = active ? 'rgba(255,255,255,0.35)' : '#D1D5DB';
  // The canvas is 80 by 96, in the middle of the square that drawings get.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-8 0 96 96">
<defs><linearGradient id="${gradient}" gradientUnits="userSpaceOnUse" x1="20" y1="14" x2="62" y2="92"><stop offset="0" ${from}/><stop offset="1" ${to}/></linearGradient></defs>
<circle cx="40" cy="10.5" r="7.5" fill="url(#${gradient})"/>
<path d="${getBodyShapePath(shape)}" fill="url(#${gradient})" ${outline} stroke-linejoin="round"/>
<path d="M28 90 C34 94 46 94 52 90" fill="none" stroke="${ground}" stroke-width="2.2" stroke-linecap="round"/>
</svg>`;
}

const styles = StyleSheet.create({
  frame: {
    paddingVertical: 6,
    alignItems: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  active: { backgroundColor: ZEZ_COLORS.purple },
});
