import { useQuery } from '@tanstack/react-query';

import type { RootParams } from '@/core/navigation/routes';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { subcategoriesQuery } from '../categories/subcategories';

/**
 * What the category of a list is called. A push message that leads to it names it as well; but others
 * can send messages too, and write there what they like, so that the server's own name takes its place.
 */
export function useCategoryTitle({
  category,
  categoryId = '',
  categoryName,
  categorySlug,
}: RootParams['CategoryBusinesses']) {
  const text = useText();
  const { locale } = useLocale();
  const [id] = String(categoryId).split(',');
  const { data, isPending } = useQuery({
    ...subcategoriesQuery(id!, locale),
    enabled: !category && !!id,
  });
  const { name } = category ?? data?.main ?? {};
  return (
    name?.[locale] || (isPending && (categoryName || categorySlug)) || text('menus.businessesTitle')
  );
}
