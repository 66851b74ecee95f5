import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';

import type { OwnMenu } from '../records/ownMenu';
import type { EditedItem } from './editedItem';
import { ItemEditor } from './ItemEditor';

interface Props {
  /** Null while nothing is edited. */
  edited: EditedItem | null;
  businessId: string;
  menu: OwnMenu;
  /** Clothes have sizes and colours. */
  isFashion: boolean;
  onClose: () => void;
  /** The answer can come when the form is closed already, and another one open. */
  onSaved: (edited: EditedItem) => void;
}

/** The form of an item, over the list that it came from. */
export function MenuItemForm({ edited, onSaved, ...form }: Props) {
  const text = useText();
  const { isFashion, onClose } = form;
  const title = edited?.item
    ? text(isFashion ? 'menuManagement.editProduct' : 'menuManagement.editItem')
    : text(isFashion ? 'menuManagement.addProduct' : 'menuManagement.addItem');
  return (
    <FullSheet open={!!edited} onClose={onClose} label={title}>
      {edited ? (
        <ItemEditor title={title} edited={edited} onSaved={() => onSaved(edited)} {...form} />
      ) : null}
    </FullSheet>
  );
}
