import { useBusinessDraft } from '../drafts';
import type { Registration } from '../registration';

/** The ids of the categories that a business stands under, as they are chosen. */
export function useChosenCategories(business: Registration | null) {
  const { versions, ...draft } = useBusinessDraft(
    business?.id,
    'categories',
    storedCategories(business),
  );
  return { ...draft, versions: (now: Registration) => versions(storedCategories(now)) };
}

const storedCategories = (business: Registration | null) => ({
  categories: business?.categories.map(({ id }) => id) ?? [],
});
