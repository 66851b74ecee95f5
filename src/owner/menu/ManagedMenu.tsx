/*
 * Shows the menu of one business behind a row of tabs, and holds what the tabs share: the chosen
 * tab, the view of the items list, the item forms and the question about a deletion. Until the
 * menu has loaded, skeletons or a load failure take its whole place. Requests to edit or to unhide
 * go through `edit` and `show`, which can open a form above the items tab. The form and the
 * question are drawn outside the tabs, so a change of tab does not unmount them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { FailureNote } from '@/kit/FailureNote';
import { GivesWay } from '@/kit/GivesWay';
import { LoadFailure } from '@/kit/LoadFailure';
import { ScrollRow } from '@/kit/ScrollRow';

import { OwnerOrdersTab } from '../orders/OwnerOrdersTab';
import type { OwnBusiness } from '../ownBusiness';
import { MenuItemForm } from './editor/MenuItemForm';
import { useItemForms } from './editor/useItemForms';
import { HiddenItemsList } from './items/HiddenItemsList';
import { ItemsTab, type ItemsView } from './items/ItemsTab';
import { RowSkeletons } from './items/RowSkeletons';
import { useItemDeletion } from './items/useItemDeletion';
import { MenuPreviewList } from './preview/MenuPreviewList';
import { isFashionBusiness } from './records/businessGroup';
import type { OwnItem } from './records/ownMenu';
import { MenuSettingsForm } from './settings/MenuSettingsForm';
import { useItemChanges, useOwnMenu } from './useOwnMenu';

/**
 * The chips stand in this order. `as const` keeps keys and labels as literal types, from which
 * `Tab` is derived. A new entry also needs its own branch in the JSX below, or its tab stays
 * empty.
 */
const TABS = [
  { key: 'preview', icon: 'solar:eye-linear', label: 'menuManagement.tabPreview' },
  { key: 'items', icon: 'solar:bag-4-linear', label: 'menuManagement.tabItems' },
  { key: 'hidden', icon: 'solar:eye-closed-linear', label: 'menuManagement.tabHidden' },
  { key: 'orders', icon: 'solar:bag-check-linear', label: 'menuManagement.tabOrders' },
  { key: 'settings', icon: 'solar:settings-linear', label: 'menuManagement.tabSettings' },
] as const;
type Tab = (typeof TABS)[number]['key'];

interface Props {
  businessId: Id;
  business: OwnBusiness;
}

/** The menu of one business, in tabs. */
export function ManagedMenu({ businessId, business }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { data: menu, isError, isFetching, refetch } = useOwnMenu(businessId);
  // One set of changes serves both deleting and hiding, and its `onTheWay` goes to the items tab
  // and the hidden list alike.
  const changes = useItemChanges(businessId);
  const { onTheWay, setHidden } = changes;
  const { ask, question } = useItemDeletion(changes);
  const [tab, setTab] = useState<Tab>('preview');
  // A look at another tab takes nobody back to where they began.
  const [view, setView] = useState<ItemsView>({ typed: '' });
  const forms = useItemForms(businessId);
  // `void` drops the promise, so the handlers return nothing; how the refetch went shows through
  // `isError` and `isFetching`.
  const reload = () => void refetch();

  /** An item that is opened elsewhere is found in the list when its form closes. */
  function edit(item?: OwnItem) {
    // Called without an item, as by `onAddItem`, this opens the form with none to edit.
    setTab('items');
    forms.open(item);
  }

  /** An item that lacks some of its variants is shown by its form, once they are there. */
  const show = (item: OwnItem) => (forms.isAwaited(item) ? edit(item) : setHidden(item, false));

  // The test is on the data and not on `isError`: a menu that has loaded stays on screen when a
  // refresh fails, with a `FailureNote` above the tab. The hooks stand above this return, since
  // React needs the same calls at each render.
  if (!menu) {
    return isError ? (
      <LoadFailure title={text('menuManagement.loadError')} onRetry={reload} />
    ) : (
      <RowSkeletons />
    );
  }
  // Worked out once and handed to both the preview and the form, so that the two agree. It reads
  // the loaded menu, so it must come after the return above.
  const isFashion = isFashionBusiness(business, menu);
  return (
    <View style={{ flex: 1, gap: 12 }}>
      <GivesWay role="radiogroup" aria-label={text('menuManagement.title')}>
        <ScrollRow shown={TABS.findIndex(({ key }) => key === tab)}>
          {TABS.map(({ key, icon, label }) => (
            <Chip
              key={key}
              icon={icon}
              text={text(label)}
              selected={key === tab}
              onPress={() => setTab(key)}
            />
          ))}
        </ScrollRow>
      </GivesWay>
      {isError ? (
        <View style={{ paddingHorizontal: 16 }}>
          <FailureNote text={text('menuManagement.refreshError')} onRetry={reload} />
        </View>
      ) : null}
      {tab === 'preview' ? (
        <MenuPreviewList
          menu={menu}
          business={business}
          isFashion={isFashion}
          refreshing={isFetching}
          onRefresh={reload}
          onEditItem={edit}
          onAddItem={() => edit()}
        />
      ) : null}
      {tab === 'items' ? (
        <ItemsTab
          menu={menu}
          view={view}
          onView={setView}
          onTheWay={onTheWay}
          onAdd={() => forms.open()}
          onEdit={forms.open}
          onDelete={ask}
          onToggleHidden={(item) => (item.is_hidden ? show(item) : setHidden(item, true))}
        />
      ) : null}
      {tab === 'hidden' ? (
        <HiddenItemsList
          businessId={businessId}
          currency={menu.currency}
          onTheWay={onTheWay}
          onUnhide={show}
          onDelete={ask}
        />
      ) : null}
      {tab === 'orders' ? (
        <OwnerOrdersTab businessId={businessId} businessName={business.name[locale]} />
      ) : null}
      {tab === 'settings' ? (
        <MenuSettingsForm businessId={businessId} menu={menu} onRetry={reload} />
      ) : null}
      <MenuItemForm forms={forms} businessId={businessId} menu={menu} isFashion={isFashion} />
      {question}
    </View>
  );
}
