import { useQueryClient } from '@tanstack/react-query';

import { answerOf } from '@/core/api/answerOf';
import { tellFailure } from '@/core/api/failureReason';
import { refusedFields } from '@/core/api/refusalMessage';
import { useServerChange } from '@/core/api/useServerChange';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { usePanelNavigation } from '../../panel/usePanelNavigation';
import { saveStep } from '../registrationApi';
import { useUploadShare } from '../useUploadShare';
import type { StepProps } from './step';

interface Options<Values> {
  step: number;
  /** What is sent of it. */
  write: (values: Values) => object | Promise<object>;
  failed: MessageKey;
  /** The app has the business as it is now. */
  onSaved: (values: Values) => void;
  /** Told what the server finds wrong, by the names of the fields. */
  onRefused?: (reasons: Record<string, string>) => void;
}

/** Saves a step and leads on; until then it is busy. A failure leaves everything as it was. */
export function useStepSave<Values>(
  { registration, nextStep, reload }: StepProps,
  { step, write, failed, onSaved, onRefused }: Options<Values>,
) {
  const text = useText();
  const navigation = usePanelNavigation();
  const queryClient = useQueryClient();
  const { onProgress, progress } = useUploadShare();
  const { run, busy } = useServerChange({
    of: ['business', 'registration'],
    async send(by, values: Values) {
      onProgress(0);
      const reached = registration?.step ?? 0;
      const saved = await saveStep(by, step, await write(values), { reached, onProgress });
      const known = saved ?? (await reload());
      if (known === null) throw new Error('The server has no such registration');
      return known;
    },
    onDone(known, values) {
      nextStep(known);
      if (known) onSaved(values);
    },
    async onFailed(error) {
      console.warn('Error saving a step:', error.message);
      const isPast = answerOf(error)?.status === 409;
      // It waits for its review already, or is no more.
      if (isPast) void queryClient.invalidateQueries({ queryKey: ['owner'] });
      // Approved meanwhile, it stands among the businesses. An empty form would tell of a loss.
      if (isPast && registration && (await reload()) === null) {
        return navigation.navigate('Dashboard');
      }
      showToast({ kind: 'error', duration: 3000, ...tellFailure(text, error, failed) });
      onRefused?.(refusedFields(error));
    },
  });
  return { save: run, sending: { busy, progress } };
}
