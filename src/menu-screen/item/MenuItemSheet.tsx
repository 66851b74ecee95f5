import { useState } from 'react';

import { stripEmoji } from '@/catalogue/items/itemNames';
import { useLocale } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
import { MemoryProvider } from '@/kit/keptState';
import { ZEZ_COLORS } from '@/kit/theme';

import { useSizeFinder } from '../sizes/useSizeFinder';
import { ItemSheetContent } from './ItemSheetContent';
import type { MenuItemSheetProps } from './itemSheetProps';
import { ItemSkeleton } from './ItemSkeleton';

/** One item of a menu, with all that can be chosen for it. */
export function MenuItemDetailSheet(props: MenuItemSheetProps) {
  const { open, item, isFashion, onClose } = props;
  const { locale } = useLocale();
  const name = stripEmoji(item?.name[locale]);
  // The measures of whoever looks for a size stay from one item to the next.
  const finder = useSizeFinder(isFashion ? item : null, open, props);
  // A combo takes several steps. One that was left half-way, such as by the phone's back button, goes
  // on from there.
  const [begunCombos] = useState(() => new Map<string, unknown>());
  const content = item && name && (
    <ItemSheetContent key={item.id} {...props} item={item} finder={finder} />
  );
  return (
    <FullSheet
      open={open && !!item}
      onClose={onClose}
      label={name}
      background={ZEZ_COLORS.card}
      topColor={ZEZ_COLORS.purple}
    >
      {!content ? (
        <ItemSkeleton {...props} />
      ) : item.is_combo ? (
        <MemoryProvider value={begunCombos}>{content}</MemoryProvider>
      ) : (
        content
      )}
    </FullSheet>
  );
}
