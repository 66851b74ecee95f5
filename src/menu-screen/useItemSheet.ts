import {
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { menuItemQuery } from '@/catalogue/menus/menuItemQuery';
import { sourceOf } from '@/core/api/values';
import type { RootParams } from '@/core/navigation/routes';
import type { MenuItem } from '@/core/records/menuItem';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

type Params = RootParams['BusinessMenu'];

const CLOSED = { item: null as MenuItem | null, isOpen: false, isLink: false };

/** Which item the sheet shows, and what the server tells about it. */
export function useItemSheet(businessId: string) {
  const text = useText();
  const [shown, setShown] = useState(CLOSED);
  const { item, isOpen, isLink } = shown;
  const itemId = normalizePositiveId(item?.id);
  const details = useQuery({
    ...menuItemQuery(businessId, itemId),
    enabled: isOpen && !!itemId,
  });

  // The item stays while the sheet slides away.
  const closeItemSheet = () => setShown((before) => ({ ...before, isOpen: false }));

  useItemLink(businessId, (linked) => setShown({ item: linked, isOpen: true, isLink: true }));
  // Behind a link there may be nothing but an id, so without its record there is nothing to show.
  const isLost = isOpen && isLink && details.isLoadingError;
  const sayItIsLost = useEffectEvent(() =>
    showDialog({
      title: '',
      text: text('menuPage.itemDetailsUnavailable'),
      buttons: [{ text: text('common.ok'), onPress: closeItemSheet }],
    }),
  );
  useEffect(() => {
    if (isLost) sayItIsLost();
  }, [isLost]);

  return {
    openItemSheet: (pressed: MenuItem) => setShown({ item: pressed, isOpen: true, isLink: false }),
    closeItemSheet,
    sheet: {
      open: isOpen && !isLost,
      item: item && readMenuItem({ ...sourceOf(item), ...details.data }),
      // What is known stays, also when it couldn't be brought up to date.
      details: details.data ? ('success' as const) : details.status,
      onRetry: () => void details.refetch(),
    },
  };
}

/** The assistant leads to one item. Each tap of it counts once, also on the same item. */
function useItemLink(businessId: string, onOpen: (item: MenuItem) => void) {
  const navigation = useNavigation<NavigationProp<RootParams, 'BusinessMenu'>>();
  const { params } = useRoute<RouteProp<RootParams, 'BusinessMenu'>>();
  const last = useRef('');

  const follow = useEffectEvent((link: Params) => {
    const id = link.initialItemId ?? link.aiInitialItemId;
    const key = [id, link.aiDeepLinkToken].join(':');
    if (!id || key === last.current) return;
    last.current = key;
    onOpen(readLinkedItem(link.initialItem, id, businessId));
    navigation.setParams({
      initialItemId: undefined,
      aiInitialItemId: undefined,
      initialItem: undefined,
      aiDeepLinkToken: undefined,
      fromAssistant: undefined,
    });
  });
  useEffect(() => follow(params), [params]);
}

/** What is known of the item before its record is there. */
function readLinkedItem(known: ServerRecord | undefined, id: Id, businessId: string) {
  const item = readMenuItem(known ?? {});
  return readMenuItem({
    ...known,
    id: item.id ?? id,
    business_id: item.business_id ?? businessId,
  });
}
