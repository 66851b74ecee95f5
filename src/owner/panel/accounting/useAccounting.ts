import { useQuery } from '@tanstack/react-query';

import { bodyOf } from '@/core/api/getJson';
import { BackendError, type BackendResponse } from '@/core/api/http';
import { isRecord } from '@/core/api/values';
import { useUserKey } from '@/core/session/userKey';

import {
  getBusinessAccountingSettlementDetails,
  getBusinessAccountingSettlements,
  getBusinessAccountingStatement,
  getBusinessAccountingSummary,
} from '../businessPanelApi';
import {
  readSettlementDetails,
  readSettlements,
  readStatement,
  readSummary,
  type Settlement,
} from './accountingRecords';

/** The owner's account: all three parts of it, or none, so that its figures belong together. */
export function useAccounting() {
  const userKey = useUserKey();
  return useQuery({
    queryKey: ['owner', 'accounting', userKey],
    async queryFn() {
      const [summary, settlements, statement] = await Promise.all([
        getBusinessAccountingSummary(),
        getBusinessAccountingSettlements({ per_page: 10 }),
        getBusinessAccountingStatement({ per_page: 20, type: 'all' }),
      ]);
      const account = readSummary(partOf(summary));
      return {
        account,
        settlements: readSettlements(partOf(settlements), account.currency),
        statement: readStatement(partOf(statement), account.currency),
      };
    },
    // It changes about once a week: each visit to the panel asks once, and the owner can pull for news.
    staleTime: Infinity,
    refetchOnMount: 'always',
  });
}

/** A busy server can answer with a mere message. That is no account without any sales. */
function partOf(response: BackendResponse) {
  const body = bodyOf(response);
  const isMessage = isRecord(body) && !!body.message && !Object.values(body).some(isFilled);
  if (isMessage) throw new BackendError('A message in place of an account');
  return body;
}

const isFilled = (value: unknown) => typeof value === 'object' && value !== null;

export type Accounting = NonNullable<ReturnType<typeof useAccounting>['data']>;

/** The payouts and the orders of one settlement. */
export function useSettlementDetails({ id, currency }: Settlement) {
  const userKey = useUserKey();
  return useQuery({
    queryKey: ['owner', 'settlement', userKey, id],
    queryFn: async () =>
      readSettlementDetails(bodyOf(await getBusinessAccountingSettlementDetails(id)), currency),
  });
}
