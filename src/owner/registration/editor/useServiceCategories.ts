import { useQuery } from '@tanstack/react-query';

import { useUserKey } from '@/core/session/userKey';

import type { CategoryName } from '../categories/categoryName';
import type { Registration } from '../registration';
import { fetchCategories } from '../registrationApi';

/**
 * The categories that a service can stand under: those that the server names for the business, else
 * those that the business itself has, else those of its services, else all of them.
 */
export function useServiceCategories(business: Registration) {
  const userKey = useUserKey();
  const own = ownCategories(business);
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['owner', 'service-categories', userKey, business.id],
    queryFn: async (): Promise<CategoryName[]> => {
      const named = await fetchCategories(business.id);
      return named.length || own.length ? named : fetchCategories();
    },
    // They are chosen in the tab beside this one.
    staleTime: 0,
  });
  return { categories: data?.length ? data : own, isFetching, refetch };
}

function ownCategories({ categories, prices }: Registration): CategoryName[] {
  if (categories.length) return categories;
  const ofServices = prices.flatMap(({ category }) => category ?? []);
  return [...new Map(ofServices.map((category) => [String(category.id), category])).values()];
}
