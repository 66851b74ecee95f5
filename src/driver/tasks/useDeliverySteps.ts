import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';

import { BackendError } from '@/core/api/http';
import { firstText, valueAt } from '@/core/api/records';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import type { DeliveryStep } from './deliverySteps';
import { showDriverAlert } from '../driverAlert';
import { reportStep } from './tasksApi';
import { deliveryTasksKey } from './useDeliveryTasks';

interface Report {
  step: DeliveryStep;
  /** Said in place of the server's own words. */
  success?: string;
  onSuccess?: () => void;
}

const mutationKey = ['delivery-step'];

/** Reports steps of deliveries. One that is on its way can't be reported again. */
export function useDeliverySteps() {
  const text = useText();
  const client = useQueryClient();
  const queryKey = deliveryTasksKey(useUserKey());

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: ({ step }: Report) => reportStep(step),
    async onSuccess(message, { success, onSuccess }) {
      showToast({
        kind: 'success',
        title: success || message || text('delivery.statusUpdated'),
      });
      onSuccess?.();
      // Lists that are on their way know nothing of this step. The button stays busy until new ones
      // say what comes next.
      await client.cancelQueries({ queryKey });
      await client.invalidateQueries({ queryKey });
    },
    onError: (error) =>
      showDriverAlert(text, describeFailure(error) || text('delivery.couldNotUpdateOrder')),
  });

  return {
    report(wanted: Report) {
      // Asked here and not of the last drawing: a slow phone takes a second tap before the next one.
      const isRunning = client.isMutating({
        mutationKey,
        predicate: (mutation) => keyOf(mutation) === wanted.step.key,
      });
      if (!isRunning) mutate(wanted);
    },
    /** The keys of the steps that are on their way. */
    running: useMutationState({
      filters: { mutationKey, status: 'pending' },
      select: keyOf,
    }),
  };
}

const keyOf = ({ state }: { state: { variables?: unknown } }) =>
  (state.variables as Report).step.key;

/** The server's own words, or the network's. */
function describeFailure(error: Error) {
  if (!(error instanceof BackendError)) return error.message;
  if (error.response) return firstText(valueAt(error.refusal, 'message')) || 'Action failed';
  return error.code && error.message;
}
