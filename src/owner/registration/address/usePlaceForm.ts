import { useText } from '@/i18n/LocaleProvider';
import { useHeldForm } from '@/kit/useForm';

import { useDraft } from '../drafts';
import type { Registration } from '../registration';
import { checkPlace, NO_PLACE, type PlaceValues } from './placeForm';

/** Where a business is, as it is filled in. */
export function usePlaceForm(business: Registration | null) {
  const text = useText();
  const { position, province, city, address } = business?.place ?? NO_PLACE;
  const stored = { position, province, city, address };
  const { values, change, settle } = useDraft<PlaceValues>(business?.id, 'address', stored);
  return { ...useHeldForm(values, change, checkPlace(text)), settle };
}
