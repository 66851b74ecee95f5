import type { BusinessProfile } from '@/business/record/businessProfile';
import { readBusinessProfile } from '@/business/record/readBusinessProfile';
import { firstText, isRecord, readEach, valueAt } from '@/core/api/values';
import { readLocalized } from '@/core/records/readLocalized';
import type { ReadRecord, ServerRecord } from '@/core/records/serverRecord';

/** A business as its owner sees it. */
export interface OwnBusiness extends BusinessProfile, ReadRecord {
  state: BusinessState;
  /** Why Ziruzi refused it; "" when it gave no reason. */
  rejection_reason: string;
  // The dashboard counts by these. A business can be several of them at once, or none.
  is_active: boolean;
  is_pending: boolean;
  is_rejected: boolean;
}

/** "waiting" is for Ziruzi's approval. Only an approved business has a menu and gets orders. */
export type BusinessState = 'approved' | 'waiting' | 'rejected' | 'inactive';

export function readOwnBusiness(business: ServerRecord): OwnBusiness {
  const accept = business.accept ?? null;
  const status = readCode(business.status);
  const approval = readCode(business.approval_status) || readCode(business.admin_status);
  const rejection_reason = firstText(business.rejection_reason);
  const is_rejected = !!rejection_reason || approval === 'rejected';
  const undecided = accept === null || Number(accept) === 0 || approval === 'pending';
  const profile = readBusinessProfile(business);
  return {
    ...profile,
    source: business,
    name: readLocalized(
      (language) => profile.name[language] || firstText(business.title, business.business_name),
    ),
    state:
      business.status === 'inactive'
        ? 'inactive'
        : accept === 1
          ? 'approved'
          : is_rejected
            ? 'rejected'
            : 'waiting',
    rejection_reason,
    is_active: status === 'active' && (accept === null || Number(accept) === 1),
    is_pending: Number(business.end) === 1 && !rejection_reason && undecided,
    is_rejected,
  };
}

/** The server sends a list, bare or wrapped, or a single business, or nothing at all. */
export function readOwnBusinesses(reply: unknown): OwnBusiness[] {
  const content = contentOf(reply);
  if (!content) return [];
  const list = ['', 'data', 'items'].map((path) => valueAt(content, path)).find(Array.isArray);
  if (list) return readEach(list, readOwnBusiness).filter(({ id }) => id);
  const single = readSingleBusiness(reply);
  return single ? [single] : [];
}

/** Null when the reply holds none. */
export function readSingleBusiness(reply: unknown): OwnBusiness | null {
  const content = contentOf(reply);
  const business = isRecord(content) ? readOwnBusiness(content) : null;
  return business?.id ? business : null;
}

/** What a reply is about: its `data`, or the reply itself where it has none. */
export const contentOf = (reply: unknown) =>
  isRecord(reply) && 'data' in reply ? reply.data : reply;

const readCode = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase();
