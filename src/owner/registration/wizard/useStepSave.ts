import { useQueryClient } from '@tanstack/react-query';

import { answerOf } from '@/core/api/answerOf';
import { failureReason } from '@/core/api/failureReason';
import { refusedFields } from '@/core/api/refusalMessage';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { usePanelNavigation } from '../../panel/usePanelNavigation';
import { saveStep } from '../registrationApi';
import { useUpload } from '../useUpload';
import type { StepProps } from './step';

/** Saves a step and leads on; until then it is busy. A failure leaves everything as it was. */
export function useStepSave(
  { registration, nextStep, reload }: StepProps,
  step: number,
  failure: MessageKey,
) {
  const text = useText();
  const navigation = usePanelNavigation();
  const queryClient = useQueryClient();
  const { run, busy, progress } = useUpload('registration');

  const save = (
    body: object | (() => Promise<object>),
    onSaved: () => void,
    /** Told what the server finds wrong, by the names of the fields. */
    onRefused?: (reasons: Record<string, string>) => void,
  ) =>
    run(async (onProgress, by) => {
      const sent = typeof body === 'function' ? await body() : body;
      try {
        const reached = registration?.step ?? 0;
        const saved = await saveStep(by, step, sent, { reached, onProgress });
        if (saved) onSaved();
        const isKnown = await nextStep(saved);
        if (!saved && isKnown) onSaved();
      } catch (error) {
        console.warn('Error saving a step:', (error as Error).message);
        if (by.hasLeft()) return;
        const isPast = answerOf(error)?.status === 409;
        // It waits for its review already, or is no more.
        if (isPast) void queryClient.invalidateQueries({ queryKey: ['owner'] });
        // Approved meanwhile, it stands among the businesses. An empty form would tell of a loss.
        if (isPast && registration && (await reload()) === null) {
          return navigation.navigate('Dashboard');
        }
        const reason = failureReason(text, error) || undefined;
        showToast({ kind: 'error', title: text(failure), text: reason, duration: 3000 });
        onRefused?.(refusedFields(error));
      }
    });

  return { save, foot: { busy, progress } };
}
