import { readId, readWord } from '@/core/api/values';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

/** Somebody who works for a business. */
export interface StaffMember {
  id?: Id;
  name: string;
  /** The service that this person gives. */
  service_id?: Id;
  /** Nobody can book this person at the moment. */
  is_off: boolean;
}

export const readStaffMember = (member: ServerRecord): StaffMember => ({
  id: readId(member.id),
  name: readWord(member.name),
  service_id: readId(member.service_category_id),
  is_off: member.status === 'disable',
});
