import { useState } from 'react';

import { CategoryAgeGate } from '@/core/chrome/CategoryAgeGate';

/**
 * Opens things, but asks for the age before those that are for people over 21, each time. Whatever
 * uses it draws that question, `ageGate`.
 */
export function useAgeGate<Item>(
  isRestricted: (item: Item) => boolean,
  open: (item: Item) => void,
) {
  const [pending, setPending] = useState<Item | null>(null);
  const ageGate = (
    <CategoryAgeGate
      open={!!pending}
      onCancel={() => setPending(null)}
      onConfirm={() => {
        setPending(null);
        if (pending) open(pending);
      }}
    />
  );
  return {
    openWithAge: (item: Item) => (isRestricted(item) ? setPending(item) : open(item)),
    ageGate,
  };
}
