import { useState } from 'react';

import { useLocale } from '@/i18n/LocaleProvider';

import type { OwnItem } from '../records/ownMenu';
import type { useItemChanges } from '../useOwnMenu';
import { DeleteItemConfirmModal } from './DeleteItemConfirmModal';

/** Deletes items after a question. `question` stands on the screen that asks. */
export function useItemDeletion({ remove, deleting }: ReturnType<typeof useItemChanges>) {
  const { locale } = useLocale();
  const [doomed, setDoomed] = useState<OwnItem | null>(null);

  const question = (
    <DeleteItemConfirmModal
      visible={!!doomed}
      itemName={doomed?.name[locale] ?? ''}
      loading={!!doomed && deleting.includes(doomed.id!)}
      onConfirm={() => {
        // The question may be about another one by the time of the answer.
        if (doomed) remove(doomed.id!, () => setDoomed((now) => (now === doomed ? null : now)));
      }}
      onCancel={() => setDoomed(null)}
    />
  );
  return { ask: setDoomed, question };
}
