import { useText } from '@/i18n/LocaleProvider';
import { useHeldForm } from '@/kit/useForm';

import { useBusinessDraft } from '../drafts';
import type { Registration } from '../registration';
import { checkPlace, storedPlace } from './placeForm';

/** Where a business is, as it is filled in. */
export function usePlaceForm(business: Registration | null) {
  const text = useText();
  const stored = storedPlace(business?.place);
  const { values, change, settle, versions } = useBusinessDraft(business?.id, 'address', stored);
  return {
    ...useHeldForm(values, change, checkPlace(text)),
    settle,
    versions: (now: Registration) => versions(storedPlace(now.place)),
  };
}
