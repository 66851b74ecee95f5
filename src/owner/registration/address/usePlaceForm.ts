import { useText } from '@/i18n/LocaleProvider';
import { useHeldForm } from '@/kit/useForm';

import { useBusinessDraft } from '../drafts';
import type { Registration } from '../registration';
import { checkPlace, storedPlace } from './placeForm';

/** Where a business is, as it is filled in. */
export function usePlaceForm(business: Registration | null) {
  const text = useText();
  const stored = storedPlace(business?.place);
  const { versions, ...draft } = useBusinessDraft(business?.id, 'address', stored);
  return {
    ...draft,
    ...useHeldForm(draft.values, draft.change, checkPlace(text)),
    versions: (now: Registration) => versions(storedPlace(now.place)),
  };
}
