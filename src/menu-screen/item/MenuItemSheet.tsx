import { stripEmoji } from '@/catalogue/items/itemNames';
import { useLocale } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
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
  return (
    <FullSheet
      open={open && !!item}
      onClose={onClose}
      label={name}
      background={ZEZ_COLORS.card}
      topColor={ZEZ_COLORS.purple}
    >
      {item && name ? (
        <ItemSheetContent key={item.id} {...props} item={item} finder={finder} />
      ) : (
        <ItemSkeleton {...props} />
      )}
    </FullSheet>
  );
}
