import { useQuery, useQueryClient } from '@tanstack/react-query';

import { clearMenuOverviewCache } from '@/catalogue/menus/menuOverviews';
import { answerOf } from '@/core/api/answerOf';
import { sourceOf } from '@/core/api/values';
import { useServerChange } from '@/core/api/useServerChange';
import { showFailure, showMessage } from '@/core/chrome/showAlert';
import { restoreDrafts } from '@/core/forms/drafts';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { inTurnOf } from './itemTurns';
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

const menuKey = (userKey: UserKey, businessId: Id) => ['owner', 'menu', userKey, businessId];
const hiddenKey = (userKey: UserKey, businessId: Id) => [
  'owner',
  'hidden-items',
  userKey,
  businessId,
];

/** The whole menu of a business. It is asked for when it is opened, and after what changes it. */
export function useOwnMenu(businessId: Id) {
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
export const useHiddenItems = (businessId: Id) =>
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

/**
 * What an owner does to single items. It shows at once, with a word that it's on its way, and is
 * taken back when it fails.
 */
export function useItemChanges(businessId: Id) {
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

  /** Without an answer, it may have been done all the same. */
  const reloadInDoubt = (error: Error) => (answerOf(error) ? undefined : reload());

  const visibility = useServerChange({
    of: ['visibility of items', businessId],
    part: ({ item }: Visibility) => String(item.id),
    send: (by, { item, hidden }: Visibility) =>
      inTurnOf(item.id!, async () => {
        // The server wants the price along, which can be another one by now.
        const now = await findOwnItem(businessId, item);
        const { category_id, price } = sourceOf(now);
        await changeMenuItem(by, item.id!, { category_id, price, is_hidden: hidden });
        return now;
      }),
    // The menu may have been loaded again meanwhile, without the change.
    onDone(now, { item, hidden }) {
      show(item, hidden);
      if (now.price !== item.price) reload();
    },
    onFailed(error, { item, hidden }) {
      show(item, !hidden);
      reloadInDoubt(error);
      // The owner can look at something else by now.
      const name = item.name[locale] || text('menuManagement.product');
      showMessage(text, withReason(text, error, 'menuManagement.errorSaving'), name);
    },
  });
  const onTheWay: ItemsOnTheWay = new Map(
    visibility.running.map(({ item, hidden }) => [String(item.id), hidden]),
  );

  const deletion = useServerChange({
    of: ['deleted items', businessId],
    part: String,
    send: deleteMenuItem,
    onDone(_answer, itemId: Id) {
      changeMenu((menu) => removeMenuCategoriesItem(menu, itemId));
      changeHidden((items) => items.filter((item) => !isItem(item, itemId)));
    },
    onFailed(error) {
      reloadInDoubt(error);
      showFailure(text, error, 'menuManagement.errorDeleting');
    },
  });

  return {
    onTheWay,
    setHidden(item: OwnItem, hidden: boolean) {
      if (onTheWay.has(String(item.id))) return;
      show(item, hidden);
      visibility.run({ item, hidden });
    },
    remove: deletion.run,
    /** The ids of those that are being deleted. */
    deleting: deletion.running,
  };
}

/**
 * The items that are being hidden (true) or shown again, by their ids. Until that is answered,
 * customers see them as before.
 */
export type ItemsOnTheWay = ReadonlyMap<string, boolean>;

/** For after a save: what was saved shows at once, and then as the server has it. */
export function useSavedMenu(businessId: Id) {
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
