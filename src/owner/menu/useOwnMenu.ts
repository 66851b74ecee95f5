import { useMutation, useMutationState, useQuery, useQueryClient } from '@tanstack/react-query';

import { clearMenuOverviewCache } from '@/catalogue/menus/menuOverviews';
import { answerOf } from '@/core/api/answerOf';
import { sourceOf } from '@/core/api/records';
import { showMessage } from '@/core/chrome/showAlert';
import { restoreDrafts } from '@/core/forms/drafts';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useUserKey, watchUser } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { findOwnItem, loadOwnMenu } from './loadOwnMenu';
import { changeMenuItem, deleteMenuItem, getHiddenMenuItems } from './ownMenuApi';
import {
  isItem,
  putMenuCategoriesItem,
  removeMenuCategoriesItem,
  updateMenuCategoriesItem,
} from './records/menuChanges';
import type { OwnItem, OwnMenu, OwnSettings } from './records/ownMenu';
import { readOwnItems } from './records/readOwnMenu';
import { withReason } from './withReason';

type UserKey = string | null;

const menuKey = (userKey: UserKey, businessId: string) => ['owner', 'menu', userKey, businessId];
const hiddenKey = (userKey: UserKey, businessId: string) => [
  'owner',
  'hidden-items',
  userKey,
  businessId,
];

/** The whole menu of a business. It is asked for when it is opened, and after what changes it. */
export function useOwnMenu(businessId: string) {
  return useQuery({
    queryKey: menuKey(useUserKey(), businessId),
    queryFn: async ({ signal, client, queryKey }) => {
      await restoreDrafts();
      return loadOwnMenu(businessId, signal, client.getQueryData<OwnMenu>(queryKey));
    },
    staleTime: Infinity,
    refetchOnMount: 'always',
    // To compare thousands of items with those before takes longer than to draw the few in view.
    structuralSharing: false,
  });
}

/** What is hidden from customers, as the server lists it. */
export const useHiddenItems = (businessId: string) =>
  useQuery({
    queryKey: hiddenKey(useUserKey(), businessId),
    queryFn: async ({ signal }) => readOwnItems(await getHiddenMenuItems(businessId, signal)),
    staleTime: Infinity,
    refetchOnMount: 'always',
  });

interface Visibility {
  item: OwnItem;
  hidden: boolean;
}

/** The items that are being hidden (true) or shown again, by their ids: customers may not know yet. */
export function useItemsOnTheWay(businessId: string) {
  const changes = useMutationState({
    filters: { mutationKey: visibilityKey(businessId), status: 'pending' },
    select: ({ state }) => state.variables as Visibility,
  });
  return new Map(changes.map(({ item, hidden }) => [String(item.id), hidden]));
}

const visibilityKey = (businessId: string) => ['owner', 'visibility', businessId];

/**
 * What an owner does to single items. It shows at once, with a word that it's on its way, and is
 * taken back when it fails.
 */
export function useItemChanges(businessId: string) {
  const text = useText();
  const { locale } = useLocale();
  const client = useQueryClient();
  const userKey = useUserKey();

  function changeMenu(change: (menu: OwnMenu['categories']) => OwnMenu['categories']) {
    client.setQueryData<OwnMenu>(menuKey(userKey, businessId), (menu) => {
      if (!menu) return menu;
      const categories = change(menu.categories);
      return categories === menu.categories ? menu : { ...menu, categories };
    });
    // The owner may look at the menu as a customer next.
    clearMenuOverviewCache(businessId);
  }

  const changeHidden = (change: (items: OwnItem[]) => OwnItem[]) =>
    client.setQueryData<OwnItem[]>(
      hiddenKey(userKey, businessId),
      (items) => items && change(items),
    );

  const show = (item: OwnItem, is_hidden: boolean) => {
    changeMenu((menu) =>
      updateMenuCategoriesItem(menu, item.id!, (one) => ({ ...one, is_hidden })),
    );
    changeHidden((items) => {
      const others = items.filter((one) => !isItem(one, item.id!));
      return is_hidden ? [{ ...item, is_hidden }, ...others] : others;
    });
  };

  const reload = () => {
    for (const keyOf of [menuKey, hiddenKey]) {
      void client.invalidateQueries({ queryKey: keyOf(userKey, businessId) });
    }
  };

  const visibility = useMutation({
    mutationKey: visibilityKey(businessId),
    // In the order in which they were tapped.
    scope: { id: `owner-menu-${businessId}` },
    mutationFn: async ({ item, hidden }: Visibility) => {
      // The server wants the price along, which can be another one by now.
      const now = (await findOwnItem(businessId, item)) ?? item;
      const { category_id, price } = sourceOf(now);
      await changeMenuItem(item.id!, { category_id, price, is_hidden: hidden });
      return now;
    },
    onMutate({ item, hidden }) {
      show(item, hidden);
      return watchUser();
    },
    // The menu may have been loaded again meanwhile, without the change.
    onSuccess(now, { item, hidden }) {
      show(item, hidden);
      if (now.price !== item.price) reload();
    },
    onError(error, { item, hidden }, hasChangedHands) {
      show(item, !hidden);
      // Without an answer, it may have been done all the same.
      if (!answerOf(error)) reload();
      if (hasChangedHands?.()) return;
      // The owner can look at something else by now.
      const name = item.name[locale] || text('menuManagement.product');
      showMessage(text, withReason(text, text('menuManagement.errorSaving'), error), name);
    },
  });

  async function remove(itemId: Id) {
    await deleteMenuItem(itemId);
    changeMenu((menu) => removeMenuCategoriesItem(menu, itemId));
    changeHidden((items) => items.filter((item) => !isItem(item, itemId)));
  }

  return { setHidden: visibility.mutate, remove };
}

/** For after a save: what was saved shows at once, and then as the server has it. */
export function useSavedMenu(businessId: string) {
  const client = useQueryClient();
  const userKey = useUserKey();
  const queryKey = menuKey(userKey, businessId);
  const change = (update: (menu: OwnMenu) => OwnMenu) =>
    client.setQueryData<OwnMenu>(queryKey, (menu) => menu && update(menu));

  async function reload() {
    clearMenuOverviewCache(businessId);
    await client.invalidateQueries({ queryKey });
  }

  return {
    reload,
    keepItem(saved: ServerRecord) {
      change((menu) => {
        const items = menu.categories.flatMap((category) => category.items);
        const before = sourceOf(items.find((item) => isItem(item, String(saved.id))));
        // The price after a discount is the server's to tell.
        const [item] = readOwnItems([{ ...before, final_price: null, ...saved }]);
        if (!item) return menu;
        return { ...menu, categories: putMenuCategoriesItem(menu.categories, item) };
      });
    },
    keepSettings(changes: Partial<OwnSettings>, own_banner?: string | null) {
      change((menu) => ({
        ...menu,
        currency: changes.currency ?? menu.currency,
        ...(own_banner !== undefined &&
          own_banner !== menu.own_banner && { own_banner, banner: own_banner }),
        settings: menu.settings && { ...menu.settings, ...changes },
      }));
    },
  };
}
