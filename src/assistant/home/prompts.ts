/*
 * Builds the list of prompts for an empty chat: one that depends on the time of day, then a fixed
 * set. The keys are also the names of the texts that the cards look up.
 */
import { getMealPeriod } from '../conversation/mealPeriods';

export interface AssistantPrompt {
  key: PromptKey;
  icon: string;
  tone: 'purple' | 'yellow';
  isNew?: boolean;
  /**
   * Sent along with the question; prompts without it are asked by their text alone.
   */
  quickAction?: string;
}

/**
 * Taken from getMealPeriod, so a meal prompt added there doesn't compile here until MEAL_ICONS has
 * its icon.
 */
type MealKey = ReturnType<typeof getMealPeriod>['prompt'];
type PromptKey =
  | MealKey
  | 'marketDeals'
  | 'foodDeals'
  | 'trackOrder'
  | 'reorderLast'
  | 'recipeHelp'
  | 'zezPoints'
  | 'popularBusinesses'
  | 'completeOrder';

const MEAL_ICONS: Record<MealKey, string> = {
  mealBreakfast: 'solar:cup-hot-linear',
  mealLunch: 'solar:chef-hat-linear',
  mealDinner: 'solar:moon-linear',
  mealLateNight: 'solar:donut-bitten-linear',
};

/**
 * Shown in this order, after the meal.
 */
const PROMPTS: AssistantPrompt[] = [
  {
    key: 'marketDeals',
    icon: 'solar:tag-price-linear',
    tone: 'purple',
    quickAction: 'market_deals',
  },
  { key: 'foodDeals', icon: 'solar:sale-linear', tone: 'yellow', quickAction: 'food_deals' },
  { key: 'trackOrder', icon: 'solar:delivery-linear', tone: 'purple', isNew: true },
  { key: 'reorderLast', icon: 'solar:restart-linear', tone: 'purple', isNew: true },
  { key: 'recipeHelp', icon: 'solar:fire-linear', tone: 'purple' },
  { key: 'zezPoints', icon: 'solar:wallet-linear', tone: 'yellow', isNew: true },
  {
    key: 'popularBusinesses',
    icon: 'solar:shop-2-linear',
    tone: 'purple',
    quickAction: 'popular_businesses',
  },
  {
    key: 'completeOrder',
    icon: 'solar:stars-linear',
    tone: 'yellow',
    quickAction: 'complete_order',
  },
];

/** What an empty chat offers: first the meal of this hour. */
export function listPrompts(): AssistantPrompt[] {
  // Read once, so that key and icon belong to the same meal.
  const key = getMealPeriod().prompt;
  return [{ key, icon: MEAL_ICONS[key], tone: 'yellow' }, ...PROMPTS];
}
