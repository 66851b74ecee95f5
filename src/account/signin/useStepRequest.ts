import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

/**
 * A request that a step makes, one at a time. The callbacks that are given to its `mutate` are
 * dropped when the step was left meanwhile, so a late answer can't move the form on. Nothing of it
 * is kept after the step: it can hold a password.
 */
export function useStepRequest<Answer, Values>(request: (values: Values) => Promise<Answer>) {
  const mutation = useMutation({ mutationFn: request, networkMode: 'always', gcTime: 0 });
  const { isPending, submittedAt } = mutation;

  // A slow phone takes a second tap before it has drawn the button as busy, or its step as done.
  const running = useRef(false);
  useEffect(() => {
    if (!isPending) running.current = false;
  }, [isPending, submittedAt]);

  const mutate: typeof mutation.mutate = (...args) => {
    if (running.current) return;
    running.current = true;
    mutation.mutate(...args);
  };
  return { ...mutation, mutate };
}
