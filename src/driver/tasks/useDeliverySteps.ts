import { useQueryClient } from '@tanstack/react-query';

import { answerOf } from '@/core/api/answerOf';
import { failureReason } from '@/core/api/failureReason';
import { useServerChange } from '@/core/api/useServerChange';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import type { DeliveryStep } from './deliverySteps';
import { showDriverAlert } from '../driverAlert';
import { reportStep } from './reportStep';
import { deliveryTasksKey } from './useDeliveryTasks';

interface Report {
  step: DeliveryStep;
  /** Said in place of the server's own words. */
  success?: string;
  /** Said below them. */
  hint?: string;
  onSuccess?: () => void;
}

/** Reports steps of deliveries. One that is on its way can't be reported again. */
export function useDeliverySteps() {
  const text = useText();
  const client = useQueryClient();
  const queryKey = deliveryTasksKey(useUserKey());

  // They say what comes next, whether a step was taken whose answer got lost, and why one was
  // refused. Those that are on their way know nothing of it.
  async function reload() {
    await client.cancelQueries({ queryKey });
    await client.invalidateQueries({ queryKey });
  }

  const { run, running } = useServerChange({
    of: ['delivery step'],
    part: ({ step }: Report) => step.key,
    send: (by, { step }) => reportStep(by, step),
    onDone(message, { success, hint, onSuccess }) {
      showToast({
        kind: 'success',
        title: success || message || text('delivery.statusUpdated'),
        text: hint,
      });
      onSuccess?.();
      // At once, or it would cancel what the next tab begins to load.
      return reload();
    },
    onFailed(error) {
      showDriverAlert(
        text,
        answerOf(error)
          ? failureReason(text, error) || 'Action failed'
          : text('common.mayHaveArrived'),
      );
      return reload();
    },
  });

  return {
    report: (wanted: Report) => run(wanted),
    /** The keys of the steps that are on their way. */
    running: running.map(({ step }) => step.key),
  };
}
