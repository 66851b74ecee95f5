import { useState } from 'react';

import { useOneAtATime } from '@/kit/useOneAtATime';

import type { useCartActions } from '../cart/useCartActions';
import type { AssistantItemPreview, SearchScope } from '../protocol/records';

interface Preview {
  item: AssistantItemPreview;
  scope: SearchScope | null;
  /** It stays while its sheet slides away. */
  isOpen: boolean;
}

/** The item of an answer that is looked at in full. It closes as soon as it is in the cart. */
export function useItemPreview(cart: ReturnType<typeof useCartActions>) {
  const [preview, setPreview] = useState<Preview | null>(null);
  const close = () => setPreview((before) => before && { ...before, isOpen: false });
  // A quick second tap would ask twice, and add twice.
  const { run: addItem } = useOneAtATime(async (item: AssistantItemPreview) => {
    if ((await cart.addItem(item)) === 'added') close();
  });
  return {
    preview,
    close,
    previewItem: (item: AssistantItemPreview, scope: SearchScope | null) =>
      setPreview({ item, scope, isOpen: true }),
    addItem,
    openItem(item: AssistantItemPreview) {
      close();
      cart.openItem(item);
    },
  };
}
