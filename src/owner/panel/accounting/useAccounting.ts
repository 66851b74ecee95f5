import { useQuery } from '@tanstack/react-query';

import { bodyOf } from '@/core/api/getJson';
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
      const account = readSummary(bodyOf(summary));
      return {
        account,
        settlements: readSettlements(bodyOf(settlements), account.currency),
        statement: readStatement(bodyOf(statement), account.currency),
      };
    },
    // It changes about once a week: each visit to the panel asks once, and the owner can pull for news.
    staleTime: Infinity,
    refetchOnMount: 'always',
  });
}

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
