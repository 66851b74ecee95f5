/*
 * Asks for four lists and turns them into the cards that MenusRails draws. The customer's own two
 * depend on the user key, the other two on the content language, and all are listened to only
 * while the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { useUserKey } from '@/core/session/userKey';
import { homeQueries } from '@/directory/home/homeData';
import { useContentLanguage } from '@/i18n/LocaleProvider';

import { personalRails } from './personalRails';
import { toDiscountCards, toOrderAgainCards, toSpecialCards, toUsualItemCards } from './railCards';

export type RailCards = ReturnType<typeof useRailCards>;

/** Until they are known, the customer's own rails are skeletons; a guest has none. */
export function useRailCards() {
  const subscribed = useIsFocused();
  const language = useContentLanguage();
  const userKey = useUserKey();
  // A disabled query, as a guest has, isn't `isLoading`, so its rail gets an empty list and is
  // left out instead of staying a skeleton.
  const usual = useQuery({ ...personalRails.usualItems(userKey), subscribed });
  const recent = useQuery({ ...personalRails.orderAgain(userKey), subscribed });
  const special = useQuery({ ...homeQueries.specialBusinesses(language), subscribed });
  const discounts = useQuery({ ...homeQueries.discountBusinesses(language), subscribed });

  // Worked out first, since the order-again and special cards borrow pictures from it. Until it
  // has loaded they find none here and get them on a later render.
  const usualItems = toUsualItemCards(usual.data ?? [], language);
  return {
    usualItems: usual.isLoading ? undefined : usualItems,
    orderAgain: recent.isLoading
      ? undefined
      : toOrderAgainCards(recent.data ?? [], language, usualItems),
    special: toSpecialCards(special.data ?? [], language, usualItems),
    discounts: toDiscountCards(discounts.data ?? [], language),
  };
}
