/*
 * Keeps in one state object which size sheet is open, for whom a size is sought, the answers
 * given, the guide's settings and the last recommendation. Callers get all of it together with the
 * functions that change it. Each change is merged into the state before it, so several in a row do
 * not undo one another. A recommendation is worked out when asked for, from the answers held at
 * that moment.
 */
import { useState } from 'react';

import { detectWearerType } from '@/catalogue/sizes/detectWearerType';
import { getBodyShapeOptions, type WearerType } from '@/catalogue/sizes/fitTerms';
import type { GuideChart } from '@/catalogue/sizes/sizeGuide';
import {
  recommendFashionSize,
  type FitInputs,
  type SizeRecommendation,
} from '@/catalogue/sizes/sizeRecommendation';
import type { MenuItem } from '@/core/records/menuItem';

import type { GuideUnit } from './formatGuideRange';

export type SizeFinder = ReturnType<typeof useSizeFinder>;

/** What the fit finder and the size guide show and were told, for the sheet of an item. */
export function useSizeFinder(
  item: MenuItem | null | undefined,
  isItemOpen: boolean,
  shop?: Parameters<typeof detectWearerType>[1],
) {
  const [state, setState] = useState(START);
  const change = (changes: Partial<State>) => setState((before) => ({ ...before, ...changes }));

  // Another item begins anew, though the measures of whoever looks for a size stay what they are.
  // The same item goes on when its full record arrives.
  const shownItem = item && isItemOpen ? String(item.id) : null;
  // Setting state while rendering makes React render again at once, before the former item's
  // values reach the screen. The change stores `shownItem`, so the two are equal the next time;
  // otherwise this would loop.
  if (shownItem !== state.shownItem) {
    // When the item closes there is nothing to spread, so the sheet shuts while wearer and result
    // stay. Opening the same item again still starts anew, since `shownItem` was null in between.
    const start = item && isItemOpen && { result: null, ...asWorn(detectWearerType(item, shop)) };
    change({ shownItem, shownSheet: null, ...start });
  }

  return {
    ...state,
    showFitFinder: () => change({ shownSheet: 'fitFinder' }),
    showSizeGuide: () => change({ shownSheet: 'sizeGuide' }),
    closeSheet: () => change({ shownSheet: null }),
    chooseWearer: (wearer: WearerType) => change(asWorn(wearer)),
    chooseBodyShape: (bodyShape: string) => change({ bodyShape }),
    enter: (input: Partial<FitInputs>) =>
      setState((before) => ({ ...before, inputs: { ...before.inputs, ...input } })),
    changeGuide: (guide: Partial<State['guide']>) =>
      setState((before) => ({ ...before, guide: { ...before.guide, ...guide } })),
    // Reads from `before`, so an answer entered just ahead of it counts.
    recommend: (sizes: readonly string[]) =>
      setState((before) => ({ ...before, result: recommendFor(before, sizes) })),
  };
}

interface State {
  shownItem: string | null;
  shownSheet: 'fitFinder' | 'sizeGuide' | null;
  wearer: WearerType;
  bodyShape: string;
  inputs: FitInputs;
  result: SizeRecommendation | null;
  guide: { unit: GuideUnit; chart: GuideChart; fitType: string; stretch: string };
}

const START: State = {
  shownItem: null,
  shownSheet: null,
  wearer: 'Women',
  bodyShape: 'Hourglass',
  inputs: { fit: 'Regular', stretch: 'Medium' },
  result: null,
  guide: { unit: 'cm', chart: 'Body Chart', fitType: 'Regular', stretch: 'Medium' },
};

/**
 * A new wearer brings their own first shape, as the former shape may not be among theirs.
 */
const asWorn = (wearer: WearerType) => ({ wearer, bodyShape: getBodyShapeOptions(wearer)[0]! });

const recommendFor = ({ inputs, wearer: wearerType, bodyShape }: State, sizes: readonly string[]) =>
  recommendFashionSize({ ...inputs, wearerType, bodyShape }, sizes);
