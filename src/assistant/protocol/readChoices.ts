import { isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import { textIn, type MessageKey } from '@/i18n/i18n';

import { textAt, toRecord } from './fields';
import type { ChipLabel, ClarificationOption, RecipeAction, SuggestedAction } from './records';

const INTENTS = ['market', 'restaurant', 'cafe', 'all'];

/** What the server leaves to the app to offer. */
const USUAL_OPTIONS = ['market', 'restaurant', 'all'].map((intent) => ({ intent }));

/** The ways to understand a question. An empty list stays empty; only a missing one is made up for. */
export function readClarificationOptions(options: unknown): ClarificationOption[] {
  const found = new Map<string, ClarificationOption>();
  for (const record of Array.isArray(options) ? options.filter(isRecord) : USUAL_OPTIONS) {
    const option = readOption(record);
    if (option && !found.has(option.key)) found.set(option.key, option);
  }
  return [...found.values()];
}

function readOption(record: ServerRecord): ClarificationOption | null {
  const intent = textAt(record, 'intent', 'value').toLowerCase();
  const quickAction = textAt(record, 'quick_action', 'quickAction');
  const told = textAt(record, 'canonical_query', 'canonicalQuery', 'search_query', 'searchQuery');
  const query = told || textAt(record, 'query');
  if (!INTENTS.includes(intent) && !quickAction && !query) return null;
  const productQuery = told || (intent ? '' : query);
  const label = readChipLabel(record, optionKey(intent, quickAction, query), ['label', 'title']);
  return {
    ...label,
    key: JSON.stringify([intent, quickAction, query, productQuery, label.labelKey]),
    productQuery,
    intent: intent || undefined,
    quickAction: quickAction || undefined,
  };
}

const BY_QUICK_ACTION = new Map<string, MessageKey>([
  ['market_deals', 'aiAssistant.quickActions.marketDeals'],
  ['food_deals', 'aiAssistant.quickActions.foodDeals'],
]);
const BY_QUERY = new Map<string, MessageKey>([
  ['burger', 'aiAssistant.intentFastFood'],
  ['kebab', 'aiAssistant.intentKebabGrill'],
  ['breakfast', 'aiAssistant.intentBreakfast'],
  ['snack', 'aiAssistant.intentCafeSnack'],
  ['dinner', 'aiAssistant.intentLightDinner'],
  ['food', 'aiAssistant.intentNoBudget'],
]);
const BY_INTENT = new Map<string, MessageKey>([
  ['market', 'aiAssistant.intentMarket'],
  ['restaurant', 'aiAssistant.intentRestaurant'],
  ['cafe', 'aiAssistant.intentCafeSnack'],
]);

const optionKey = (intent: string, quickAction: string, query: string) =>
  BY_QUICK_ACTION.get(quickAction) ??
  BY_QUERY.get(query) ??
  BY_INTENT.get(intent) ??
  'aiAssistant.intentAll';

const BY_TYPE = new Map<string, MessageKey>([
  ['restaurant_drinks_same_business', 'aiAssistant.showRestaurantDrinks'],
  ['restaurant_sides_same_business', 'aiAssistant.showRestaurantSides'],
  ['suggest_complements', 'aiAssistant.suggestComplements'],
]);
const RECIPE_SELECTION = 'recipe_ingredient_selection';

/** What could be asked next. To open the cart there is a button anyway. */
export const readSuggestedActions = (actions: unknown): SuggestedAction[] =>
  toActions(actions).flatMap(({ record, type, quickAction }) => {
    if (type === RECIPE_SELECTION || type === 'open_cart' || !(type || quickAction)) return [];
    return {
      // What the app calls an action goes before what the server does.
      ...readChipLabel(record, BY_TYPE.get(type) ?? 'aiAssistant.reviewOrder', []),
      intent: textAt(record, 'intent') || undefined,
      quickAction: quickAction || type,
    };
  });

const toActions = (actions: unknown) =>
  (Array.isArray(actions) ? actions.filter(isRecord) : []).map((record) => ({
    record,
    type: textAt(record, 'type'),
    quickAction: textAt(record, 'quick_action', 'quickAction'),
  }));

/** The parts of a recipe that can be looked for: those that the server names, else the usual ones. */
export function readRecipeActions(actions: unknown, meta: unknown): RecipeAction[] {
  const named = toActions(actions).filter(({ type }) => type === RECIPE_SELECTION);
  if (named.length) {
    return named.map(({ record }) => ({
      group: textAt(record, 'ingredient_group', 'ingredientGroup', 'group'),
      label: textAt(record, 'label', 'title', 'name'),
    }));
  }
  const { awaiting_recipe_ingredient_selection: isAwaiting, recipe_name } = toRecord(meta);
  if (isAwaiting !== true) return [];
  const groups = RECIPES.get(String(recipe_name).trim()) ?? RECIPES.get('dolma')!;
  return groups.map((group) => ({ group, label: '' }));
}

const RECIPES = new Map([
  ['dolma', ['all', 'wrappers', 'rice_filling', 'meat', 'herbs_spices', 'sauce_oil']],
  ['fried_chicken', ['all', 'chicken', 'spices', 'coating', 'oil']],
  ['qoozi', ['all', 'meat', 'rice_filling', 'spices', 'sauce_oil']],
  ['ghormeh_sabzi', ['all', 'meat', 'beans_herbs', 'sauce_oil', 'spices']],
]);

/**
 * The server can name a text of the app's. Where the app has no such text, the server's own words
 * serve, and without any the usual ones.
 */
function readChipLabel(record: ServerRecord, usual: MessageKey, names: string[]): ChipLabel {
  const asked = textAt(record, 'label_key', 'labelKey') as MessageKey;
  if (asked && textIn('en')(asked)) return { label: textAt(record, ...names), labelKey: asked };
  return { label: textAt(record, ...names, ...(asked ? ['label'] : [])), labelKey: usual };
}
