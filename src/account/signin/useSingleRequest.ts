import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

/**
 * A request that the user starts with a tap, one at a time. The callbacks that are given to its
 * `mutate` are dropped when the component has gone meanwhile, so a late answer can't move a form on.
 * Nothing of it is kept after that: it can hold a password.
 */
export function useSingleRequest<Answer, Values>(request: (values: Values) => Promise<Answer>) {
  const mutation = useMutation({ mutationFn: request, gcTime: 0 });
  const { isPending, submittedAt } = mutation;

  // A slow phone takes a second tap before it has drawn the button as busy, or the form as done.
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
