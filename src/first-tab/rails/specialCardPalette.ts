/*
 * Holds the colours of a special business's card, by the style it names. One palette serves
 * RailCard as its `colors` and the crown on the picture with the rest, which is why it extends
 * CardColors.
 */
import { ZEZ_COLORS } from '@/kit/theme';

import type { CardColors } from './RailCard';

export interface SpecialCardPalette extends CardColors {
  badge: string;
  badgeBorder: string;
  crown: string;
}

const { purple, deepPurple, yellow } = ZEZ_COLORS;

/**
 * Shared by the palettes with a pale footer; `vip` has a dark one and sets its own name, crown and
 * badge.
 */
const LIGHT = { name: deepPurple, crown: deepPurple, badge: yellow };

/**
 * The keys are lower case, as `toSpecialCards` makes the styles: "VIP" arrives as "vip". An
 * unknown or absent style gets `LUXURY`.
 */
const PALETTES: Record<string, SpecialCardPalette> = {
  vip: {
    border: 'rgba(254, 211, 4, 0.74)',
    badge: purple,
    badgeBorder: 'rgba(254, 211, 4, 0.88)',
    crown: yellow,
    footer: 'rgba(25, 18, 58, 0.78)',
    name: '#FFFFFF',
    meta: 'rgba(255, 245, 205, 0.92)',
  },
  gold: {
    ...LIGHT,
    border: 'rgba(254, 211, 4, 0.74)',
    badgeBorder: 'rgba(255, 255, 255, 0.78)',
    footer: 'rgba(255, 255, 255, 0.92)',
    meta: 'rgba(43, 22, 77, 0.66)',
  },
  glass: {
    ...LIGHT,
    border: 'rgba(98, 82, 163, 0.28)',
    badgeBorder: 'rgba(98, 82, 163, 0.28)',
    footer: 'rgba(255, 255, 255, 0.92)',
    meta: 'rgba(43, 22, 77, 0.62)',
  },
};

const LUXURY: SpecialCardPalette = {
  ...LIGHT,
  border: 'rgba(254, 211, 4, 0.32)',
  badgeBorder: 'rgba(255, 255, 255, 0.54)',
  footer: 'rgba(255, 255, 255, 0.9)',
  meta: 'rgba(43, 22, 77, 0.64)',
};

/** The colours that a special business has chosen for its card. */
export const getHomeSpecialCardPalette = (cardStyle = '') => PALETTES[cardStyle] ?? LUXURY;
