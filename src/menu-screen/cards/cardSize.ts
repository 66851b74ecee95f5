import { PixelRatio } from 'react-native';

export const PRODUCT_GRID_COLUMNS = 3;
export const PRODUCT_GRID_GAP = 10;

/** How much lower each column begins where the cards are staggered. */
export const PATTERNED_COLUMN_OFFSETS = [0, 22, 44];

/** Below each card. */
export const CARD_DISTANCE = 14;

/** With letters as large as they are meant; people set them larger on their phones. */
const TEXT_HEIGHT = 100;

export type CardSize = ReturnType<typeof getCardSize>;

/** Every card of a grid has this size, so that a list knows where each one stands. */
export function getCardSize(windowWidth: number, inset: number) {
  const gaps = (PRODUCT_GRID_COLUMNS - 1) * PRODUCT_GRID_GAP;
  const width = (windowWidth - 2 * inset - gaps) / PRODUCT_GRID_COLUMNS;
  const imageHeight = Math.round(width / 0.78);
  return { width, imageHeight, height: imageHeight + TEXT_HEIGHT * PixelRatio.getFontScale() };
}
