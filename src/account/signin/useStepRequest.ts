import { useMutation } from '@tanstack/react-query';

/**
 * A request that a step makes. The callbacks that are given to its `mutate` are dropped when the
 * step was left meanwhile, so a late answer can't move the form on. Nothing of it is kept after
 * the step: it can hold a password.
 */
export const useStepRequest = <Answer, Values>(request: (values: Values) => Promise<Answer>) =>
  useMutation({ mutationFn: request, networkMode: 'always', gcTime: 0 });
