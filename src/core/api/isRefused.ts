import { isExplicitFalse } from '@/core/records/explicitFlags';

import { valueAt } from './values';

/** A server can say no with any status, and then its answer holds nothing that was asked for. */
export const isRefused = (status: number, answer: unknown) =>
  status < 200 || status >= 300 || isExplicitFalse(valueAt(answer, 'success'));
