import { useBusinessDraft } from '../drafts';
import type { Registration } from '../registration';

/** The ids of the categories that a business stands under, as they are chosen. */
export const useChosenCategories = (business: Registration | null) =>
  useBusinessDraft(business?.id, 'categories', {
    categories: business?.categories.map(({ id }) => id) ?? [],
  });
