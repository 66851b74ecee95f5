/*
 * Joins the stored information of a business, its draft and the form handling into one object for
 * the screen. The draft supplies the values and takes the changes, and useHeldForm gets both
 * together with the check.
 */
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { useHeldForm } from '@/kit/useForm';
import { showToast } from '@/platform/toast';

import { useBusinessDraft } from '../drafts';
import type { Registration } from '../registration';
import { checkInformation, storedInformation, type InformationValues } from './informationForm';

/** What a business says of itself, as it is typed. */
export function useInformationForm(business: Registration | null) {
  const text = useText();
  const { user } = useAuth();
  const stored = storedInformation(business?.information);
  const draft = useBusinessDraft(business?.id, 'information', stored);
  const form = useHeldForm(draft.values, draft.change, checkInformation(text));
  return {
    ...draft,
    ...form,
    // Stands after the two spreads, so that it replaces the submit of useHeldForm. Without a user
    // name nothing is submitted, and a toast tells why.
    submit(send: (values: InformationValues) => void) {
      if (user?.name) return form.submit(send);
      const title = text('registerBusinessForm.placeInfo.loginRequired');
      showToast({ kind: 'error', title, duration: 3000 });
    },
  };
}
