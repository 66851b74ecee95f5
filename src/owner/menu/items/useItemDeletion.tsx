import { useState } from 'react';

import { showAlert } from '@/core/chrome/showAlert';
import { watchUser } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import type { OwnItem } from '../records/ownMenu';
import { useItemChanges } from '../useOwnMenu';
import { DeleteItemConfirmModal } from './DeleteItemConfirmModal';

/** Deletes items after a question. `question` stands on the screen that asks. */
export function useItemDeletion(businessId: string) {
  const text = useText();
  const { locale } = useLocale();
  const { remove } = useItemChanges(businessId);
  const [doomed, setDoomed] = useState<OwnItem | null>(null);
  const [running, setRunning] = useState<OwnItem[]>([]);

  async function confirm(item: OwnItem) {
    if (running.includes(item)) return;
    const hasChangedHands = watchUser();
    setRunning((before) => [...before, item]);
    const isDeleted = await remove(item.id!).then(
      () => true,
      () => false,
    );
    setRunning((before) => before.filter((one) => one !== item));
    if (hasChangedHands()) return;
    if (!isDeleted) return showAlert(text, 'menuManagement.errorDeleting');
    // The question may be about another one by now.
    setDoomed((now) => (now === item ? null : now));
  }

  const question = (
    <DeleteItemConfirmModal
      visible={!!doomed}
      itemName={doomed?.name[locale] ?? ''}
      loading={!!doomed && running.includes(doomed)}
      onConfirm={() => doomed && void confirm(doomed)}
      onCancel={() => setDoomed(null)}
    />
  );
  return { ask: setDoomed, question };
}
