/*
 * Hands the documents to PhotosStep, which lists, sends and saves them. After a refusal the
 * request also carries reset_rejection ahead of the photos, and the button gets another text.
 */
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { isAsRefused } from '../refusals';
import { PhotosStep } from './PhotosStep';
import type { StepProps } from './step';

/** Step 8, the last one. After a refusal it sends the registration again, and that takes days. */
export function Docs(step: StepProps) {
  const text = useText();
  const { user } = useAuth();
  // Either source is enough for a resend. The question about an untouched registration needs the
  // registration's own flag, since isAsRefused works on that object.
  const rejected =
    step.registration?.is_rejected || user?.status?.business_registration === 'rejected';
  return (
    <PhotosStep
      {...step}
      name="docs"
      parts={rejected ? [['reset_rejection', 'true']] : []}
      next={rejected ? text('registerBusinessForm.buttons.sendAgain') : undefined}
      isUntouched={!!step.registration?.is_rejected && isAsRefused(step.registration)}
      onSaved={() =>
        showToast({ kind: 'success', title: text('registerBusinessForm.docs.toastSaved') })
      }
    />
  );
}
