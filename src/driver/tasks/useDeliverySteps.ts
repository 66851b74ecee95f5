import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';

import { failureReason } from '@/core/api/failureReason';
import { BackendError } from '@/core/api/http';
import { useUserKey, watchUser } from '@/core/session/userKey';
import type { TextLookup } from '@/i18n/i18n';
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
  onSuccess?: () => void;
}

const mutationKey = ['delivery-step'];

/** Reports steps of deliveries. One that is on its way can't be reported again. */
export function useDeliverySteps() {
  const text = useText();
  const client = useQueryClient();
  const queryKey = deliveryTasksKey(useUserKey());

  // Lists that are on their way know nothing of a step.
  async function reload() {
    await client.cancelQueries({ queryKey });
    await client.invalidateQueries({ queryKey });
  }

  const { mutate } = useMutation({
    mutationKey,
    onMutate: () => watchUser(),
    mutationFn: ({ step }: Report) => reportStep(step),
    async onSuccess(message, { success, onSuccess }, hasChangedHands) {
      if (hasChangedHands()) return;
      showToast({
        kind: 'success',
        title: success || message || text('delivery.statusUpdated'),
      });
      onSuccess?.();
      // The button stays busy until they say what comes next.
      await reload();
    },
    async onError(error, _report, hasChangedHands) {
      if (hasChangedHands?.()) return;
      showDriverAlert(text, describeFailure(text, error) || text('delivery.couldNotUpdateOrder'));
      // They know whether a step was taken whose answer got lost, and why one was refused.
      await reload();
    },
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

function describeFailure(text: TextLookup, error: Error) {
  const isAnswered = error instanceof BackendError && error.response;
  return failureReason(text, error) || (isAnswered ? 'Action failed' : '');
}
