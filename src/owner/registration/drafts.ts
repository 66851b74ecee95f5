import { moveDraft, useDraft } from '@/core/forms/drafts';
import type { Id } from '@/core/records/serverRecord';

/** What is filled in for a business, form by form. It stays until the server has it. */
export const useBusinessDraft = <Values extends object>(
  business: Id | undefined,
  form: string,
  stored: Values,
) => useDraft(nameOf(business, form), stored);

/** The first form is begun before there is a business, which it then belongs to. */
export const adoptFirstDraft = (userKey: string | null, business: Id) =>
  moveDraft(userKey, nameOf(undefined, 'information'), nameOf(business, 'information'));

const nameOf = (business: Id | undefined, form: string) => `${business ?? 'new'}/${form}`;
