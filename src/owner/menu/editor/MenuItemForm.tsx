import type { Id } from '@/core/records/serverRecord';
import { FullSheet } from '@/kit/FullSheet';
import { useText } from '@/i18n/LocaleProvider';

import type { OwnMenu } from '../records/ownMenu';
import { takesVariants } from './filledItem';
import { ItemEditor } from './ItemEditor';
import type { ItemForms } from './useItemForms';

interface Props {
  forms: ItemForms;
  businessId: Id;
  menu: OwnMenu;
  /** The shop sells clothes. */
  isFashion: boolean;
}

/** The form of an item, over the list that it came from. Whoever leaves it finds all of it again. */
export function MenuItemForm({ forms, ...form }: Props) {
  const text = useText();
  const { edited, close } = forms;
  const isFashion = form.isFashion && takesVariants(edited?.item);
  const title = edited?.item
    ? text(isFashion ? 'menuManagement.editProduct' : 'menuManagement.editItem')
    : text(isFashion ? 'menuManagement.addProduct' : 'menuManagement.addItem');
  return (
    <FullSheet open={!!edited} onClose={close} label={title}>
      {edited ? (
        <ItemEditor {...form} title={title} isFashion={isFashion} edited={edited} forms={forms} />
      ) : null}
    </FullSheet>
  );
}
