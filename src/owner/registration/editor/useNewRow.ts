import { useEffect, useEffectEvent, useState } from 'react';

import type { Id } from '@/core/records/serverRecord';

import { useBusinessDraft } from '../drafts';
import type { Registration } from '../registration';
import { findAdded, type Lists } from '../registrationApi';

interface NewRow<Values, List extends keyof Lists> {
  /** Names the form. */
  form: string;
  empty: Values;
  list: List;
  /** Whether a row is what was sent. */
  isIt: (row: Lists[List][number], sent: Values) => boolean;
}

/**
 * The form for another row in one of a business's lists. The app can end after the row went out: at
 * the next start, the list shows whether it has arrived, and then it isn't filled in again.
 */
export function useNewRow<Values extends object, List extends keyof Lists>(
  business: Registration,
  { form, empty, list, isIt }: NewRow<Values, List>,
) {
  const draft = useBusinessDraft(business.id, form, empty);
  const [isAdded, setIsAdded] = useState(false);
  /** The ids in the list when the draft went out as it is. */
  const before = useBusinessDraft<{ ids: string[] | null }>(business.id, `${form}: before`, {
    ids: null,
  });
  const { ids } = before.values;
  const rows: readonly Lists[List][number][] = business[list];
  const hasArrived =
    !!ids && rows.some((row) => !ids.includes(String(row.id)) && isIt(row, draft.values));

  function clear(sent: Partial<Values>) {
    before.change({ ids: null });
    draft.settle(sent);
  }
  const settleArrived = useEffectEvent(() => hasArrived && clear(draft.values));
  useEffect(() => void settleArrived(), [hasArrived]);

  return {
    values: draft.values,
    /** The last one was added, and nothing is typed yet: a late tap on the button means that one. */
    isAdded,
    change(changes: Partial<Values>) {
      setIsAdded(false);
      if (ids) before.change({ ids: null });
      draft.change(changes);
    },
    settle(sent: Partial<Values>) {
      setIsAdded(true);
      clear(sent);
    },
    /** For the request that adds the row: finds it when no answer comes. */
    find: (sent: Values) =>
      findAdded(business.id, list, {
        isIt: (row) => isIt(row, sent),
        onBefore: (known: readonly { id?: Id }[]) =>
          before.change({ ids: known.map(({ id }) => String(id)) }),
      }),
  };
}
