/*
 * Turns a height and a weight into a size: the body mass index picks a band, a heavy weight can
 * raise the size of that band, and corrections for height and build then move it along the size
 * order.
 */
import type { WearerType } from './fitTerms';
import { getSizeByIndex, sizeOrderIndex } from './sizeOrder';

interface Frame {
  wearerType?: WearerType;
  bodyShape?: string;
  /** In centimetres. */
  height: number;
  /** In kilograms. */
  weight: number;
}

/** The size that a height and a weight suggest, when nothing else is known of a body. */
export function getFrameEstimatedTarget({ wearerType, bodyShape, height, weight }: Frame) {
  // Without a positive height and weight the index is 0, which falls into the lowest band, 'S'.
  const bmi = height > 0 && weight > 0 ? weight / (height / 100) ** 2 : 0;
  const men = wearerType === 'Men';
  // The last band reaches to Infinity, so a finite index finds one.
  const band = (men ? MEN : OTHERS).find(({ bmiBelow }) => bmi < bmiBelow)!;
  // A man of 185 cm and 84 kg has an index of about 24.5, which means 'M', but 84 is at least 82
  // and makes it 'L'.
  let index = sizeOrderIndex(weight >= band.heavyFrom ? band.heavySize : band.size);
  if (height >= 188 && bmi >= 25) index += 1;
  if (height < 165 && bmi < 35) index -= 1;
  if (men && bodyShape === 'Slim' && bmi < 30) index -= 1;
  return { target: getSizeByIndex(index), bmi };
}

const band = (bmiBelow: number, size: string, heavyFrom = Infinity, heavySize = size) => ({
  bmiBelow,
  size,
  heavyFrom,
  heavySize,
});

const MEN = [
  band(18.5, 'S'),
  band(25, 'M', 82, 'L'),
  band(30, 'L', 92, 'XL'),
  band(35, 'XL', 100, '2XL'),
  band(Infinity, '2XL', 122, '3XL'),
];

const OTHERS = [
  band(18.5, 'S'),
  band(25, 'M'),
  band(30, 'L'),
  band(35, 'XL', 92, '2XL'),
  band(Infinity, '2XL', 112, '3XL'),
];
