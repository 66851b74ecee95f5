import { useState } from 'react';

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

/** The form for another row in one of a business's lists. */
export function useNewRow<Values extends object, List extends keyof Lists>(
  { id }: Registration,
  { form, empty, list, isIt }: NewRow<Values, List>,
) {
  const draft = useBusinessDraft(id, form, empty);
  const [hasAdded, setHasAdded] = useState(false);
  return {
    ...draft,
    /** The last one was added, and nothing is typed yet: a late tap on the button means that one. */
    isAdded: hasAdded && !draft.changed.length,
    settle(sent: Values) {
      setHasAdded(true);
      draft.settle(sent);
    },
    /** For the request that adds the row: finds it when no answer comes. */
    find: (sent: Values) => findAdded(id, list, (row) => isIt(row, sent)),
  };
}
