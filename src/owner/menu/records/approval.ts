import { sourceOf } from '@/core/api/values';
import type { ReadRecord } from '@/core/records/serverRecord';

export type ApprovalState = 'approved' | 'pending' | 'rejected';

/** Whether a business may have a menu. What Ziruzi has accepted counts before anything else. */
export function getBusinessApprovalState(business: ReadRecord): ApprovalState {
  const { accept = null, rejection_reason, ...record } = sourceOf(business);
  const status = String(record.status ?? '').toLowerCase();
  if (accept === 1 || accept === '1') return 'approved';
  if (accept === 0 || accept === '0' || rejection_reason || status === 'rejected') {
    return 'rejected';
  }
  if (accept === null || ['pending', 'inactive'].includes(status)) return 'pending';
  return 'approved';
}
