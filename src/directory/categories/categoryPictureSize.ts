/*
 * Chooses the frame for a category's picture: its width, its height and how far it hangs below the
 * card. The lookup walks a fixed table from the top, and the first row with a word that occurs in
 * one of the category's names decides. A category that fits no row gets the usual frame. Callers
 * share the returned object, so it must not be changed.
 */
import type { BusinessCategory } from '@/core/records/business';

import { homeCategoryHasAlias } from './homeCategories';

interface PictureSize {
  width: number;
  height: number;
  /** How far it reaches past the foot of its card. */
  bottom: number;
}

const USUAL: PictureSize = { width: 132, height: 96, bottom: 10 };

/** The pictures fill their frames to different degrees, so their frames differ. First match counts. */
const SIZES: [aliases: string[], PictureSize][] = [
  [['mart', 'market', 'grocery', 'restaurant', 'food'], { width: 132, height: 96, bottom: 12 }],
  [['clothing', 'fashion', 'clothes'], { width: 126, height: 92, bottom: 12 }],
  [['pet'], { width: 122, height: 94, bottom: 12 }],
  [
    ['nuts', 'sweet', 'ajil', 'آجیل', 'ئاجیل', 'diet', 'healthy'],
    { width: 116, height: 88, bottom: 10 },
  ],
  [['cafe', 'coffee', 'کافی', 'کافێ', 'قهوه', 'قهوة'], { width: 140, height: 102, bottom: 20 }],
  [['cosmetic', 'beauty', 'makeup', 'آرایش', 'ئارایش'], { width: 150, height: 110, bottom: 24 }],
  [
    ['pharma', 'drugstore', 'medicine', 'دواخانه', 'دەرمانخانە', 'صيدلية', 'صيدليه'],
    { width: 132, height: 96, bottom: 16 },
  ],
  [['smoke', 'smoking', 'سیگار', 'سجائر', 'دخان'], { width: 130, height: 96, bottom: 19 }],
];

/**
 * The order of the rows matters: a category whose names hold both "food" and "pet" gets 132 by 96
 * from the first row, not 122 by 94.
 */
export const getHomeCategoryImageBoost = (category: BusinessCategory) =>
  SIZES.find(([aliases]) => homeCategoryHasAlias(category, aliases))?.[1] ?? USUAL;
