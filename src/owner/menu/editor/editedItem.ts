import type { Unsaved } from '@/core/forms/unsaved';

import type { OwnCategory, OwnItem } from '../records/ownMenu';
import type { ItemDraft } from './itemDraft';

/** An item to change, and where it was listed; neither for a new one. */
export interface EditedItem {
  item?: OwnItem;
  category?: OwnCategory;
  /** What was filled in before the app ended. */
  unsaved?: Unsaved<ItemDraft>;
  /** A new one that went out then. It can have arrived since the menu was loaded. */
  wasSent?: boolean;
}
