/*
 * Narrows and orders the merged businesses for the map and the list. `listChoices` derives from
 * them which categories and filters can be offered, an `ExploreChoice` holds what the customer
 * picked, `filterBusinesses` applies it, and `sortByDistance` puts the outcome in order and adds
 * the estimates. The functions leave the arrays they are given unchanged, so one merged list can
 * serve them all.
 */
import { perRecord } from '@/core/records/perRecord';
import type { TravelEstimate } from '@/core/records/travelEstimate';
import { createFinder } from '@/directory/search/multilingualSearch';
import type { MessageKey } from '@/i18n/i18n';
import type { Position } from '@/platform/position';

import { getDistanceInfo } from '../travelEstimate';
import {
  getExploreTexts,
  keyOfCategory,
  type CategoryRef,
  type ExploreBusiness,
} from './exploreBusiness';

export const ALL = 'all';

/** A category that businesses on the map have. */
export interface ExploreCategory extends CategoryRef {
  /** Names it among the others. */
  key: string;
}

/** The categories of these businesses, by name. */
export function listCategories(businesses: readonly ExploreBusiness[]): ExploreCategory[] {
  const found = new Map<string, ExploreCategory>();
  for (const ref of businesses.flatMap(({ categories }) => categories)) {
    // The same key under which the categories of a business were joined, so a category shared by
    // many businesses is listed once.
    const key = keyOfCategory(ref);
    const name = ref.name || ref.slug;
    // A ref with neither name nor slug can't be shown. It is passed over without taking the key,
    // so that a later ref with the same id and a name can still fill it.
    if (name && !found.has(key)) found.set(key, { ...ref, key, name });
  }
  return [...found.values()].sort((one, other) => one.name.localeCompare(other.name));
}

export type ExploreFilterId = typeof ALL | 'free_delivery' | 'open_now' | 'offers';

interface ExploreFilter {
  id: ExploreFilterId;
  label: MessageKey;
  icon: string;
  /** Only offered while a business fits. */
  rare?: boolean;
  /**
   * Also decides for rare filters whether they are offered at all.
   */
  fits: (business: ExploreBusiness) => boolean;
}

/**
 * The filters are offered in this order. Each `ExploreFilterId` needs an entry here, because
 * `filterBusinesses` looks it up without a fallback.
 */
const FILTERS: ExploreFilter[] = [
  { id: ALL, label: 'explore.all', icon: 'solar:map-point-wave-linear', fits: () => true },
  {
    id: 'free_delivery',
    label: 'explore.freeDelivery',
    icon: 'solar:scooter-linear',
    fits: ({ hasMenu }) => hasMenu,
  },
  {
    id: 'open_now',
    label: 'explore.openNow',
    icon: 'solar:clock-circle-linear',
    rare: true,
    fits: ({ isOpen }) => isOpen,
  },
  {
    id: 'offers',
    label: 'explore.offers',
    icon: 'solar:tag-price-linear',
    rare: true,
    fits: ({ hasOffer }) => hasOffer,
  },
];

/**
 * With no open business among them, for example, "open now" is left out, while the filters that
 * aren't rare remain even if nothing fits.
 */
export const listFilters = (businesses: readonly ExploreBusiness[]) =>
  FILTERS.filter(({ rare, fits }) => !rare || businesses.some(fits));

/** By what these businesses can be narrowed down. */
export const listChoices = perRecord((businesses: readonly ExploreBusiness[]) => ({
  categories: listCategories(businesses),
  filters: listFilters(businesses),
}));

export interface ExploreChoice {
  /** Nothing for all. */
  category?: ExploreCategory;
  filter: ExploreFilterId;
  search: string;
}

/**
 * A business has to pass all three: category, filter and search. An empty search finds every
 * business.
 */
export function filterBusinesses(
  businesses: readonly ExploreBusiness[],
  { category, filter, search }: ExploreChoice,
) {
  // Two finders for one search: this one looks into the texts of the business and its city and
  // address, the other into the category records that list it. A word for a category thus finds
  // all businesses in it, whatever their names.
  const isFound = createFinder(search, getExploreTexts);
  const isNamed = createFinder(search);
  const { fits } = FILTERS.find(({ id }) => id === filter)!;
  return businesses.filter(
    (business) =>
      (!category || businessMatchesCategory(business, category)) &&
      fits(business) &&
      (isFound(business) || business.listedIn.some(isNamed)),
  );
}

const fold = (text: string) => text.trim().toLowerCase();

/** Lists name one category by its id here, and by its name or slug there. */
export function businessMatchesCategory(business: ExploreBusiness, category: ExploreCategory) {
  // Empty names are dropped, or two categories that both lack a slug would match through the empty
  // string.
  const names = [category.name, category.slug].filter(Boolean).map(fold);
  // The key of a category is its id if it has one, so comparing the id with the key is enough. The
  // names are tried as well, for refs that came without an id.
  return business.categories.some(
    ({ id, name, slug }) =>
      (!!id && id === category.key) || [name, slug].some((one) => names.includes(fold(one))),
  );
}

export interface NearbyBusiness {
  business: ExploreBusiness;
  /** Nothing while one of the two places isn't known. */
  estimate?: TravelEstimate;
}

/** The chosen business first, then the nearest ones. Those without a place keep their order. */
export const sortByDistance = (
  businesses: readonly ExploreBusiness[],
  user?: Position,
  selectedKey?: string,
): NearbyBusiness[] =>
  businesses
    .map((business) => ({ business, estimate: getDistanceInfo(user, business.position) }))
    .sort(
      (one, other) =>
        Number(other.business.key === selectedKey) - Number(one.business.key === selectedKey) ||
        compareDistances(one.estimate?.distanceKm, other.estimate?.distanceKm),
    );

/**
 * A missing distance counts as infinitely far and goes to the end. The check for equality comes
 * first because Infinity minus Infinity is NaN, which is no answer for a sort; with 0, the stable
 * sort leaves such businesses in their order.
 */
function compareDistances(one = Infinity, other = Infinity) {
  return one === other ? 0 : one - other;
}
