import { useText } from '@/i18n/LocaleProvider';
import { useHeldForm } from '@/kit/useForm';

import { useBusinessDraft } from '../drafts';
import type { Registration, StoredPlace } from '../registration';
import { checkPlace, storedPlace, type PlaceValues } from './placeForm';

/** Where a business is, as it is filled in. */
export function usePlaceForm(business: Registration | null) {
  const text = useText();
  const stored = storedPlace(business?.place);
  const draft = useBusinessDraft(business?.id, 'address', stored);
  return {
    ...draft,
    ...useHeldForm(draft.values, draft.change, checkPlace(text)),
    /** A city belongs to its province, so neither is sent without the other. */
    putOver(now: StoredPlace): PlaceValues {
      const { province, city } = draft.values;
      const isElsewhere = ['province', 'city'].some((field) =>
        draft.changed.includes(field as keyof PlaceValues),
      );
      return { ...draft.putOver(storedPlace(now)), ...(isElsewhere && { province, city }) };
    },
  };
}
