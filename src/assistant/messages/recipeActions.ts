import type { MessageKey, TextLookup } from '@/i18n/i18n';

import type { RecipeAction } from '../protocol/records';

export const recipeActionLabel = ({ label, group }: RecipeAction, text: TextLookup) =>
  label || text(`aiAssistant.recipeGroups.${group}` as MessageKey, group);

/** What the server understands, in English whatever the language is. */
export const recipeActionFollowupText = ({ group }: RecipeAction) =>
  group === 'all' ? 'all ingredients' : group.replace('_', ' ');
